import type { PassengerCounts } from '@/core/passengers/Passengers';

const MAX_ROOMS = 9;
/** Adults and children together. */
const MAX_GUESTS = 10;

type Party = { rooms: number; guests: PassengerCounts };
export type PartyMember = 'rooms' | 'adults' | 'children';

export const countOf = ({ rooms, guests }: Party, member: PartyMember) =>
	member === 'rooms' ? rooms : guests[member];

export function limitsOf({ guests }: Party, member: PartyMember) {
	switch (member) {
		case 'rooms':
			return { min: 1, max: MAX_ROOMS };
		case 'adults':
			return { min: 1, max: MAX_GUESTS - guests.children };
		case 'children':
			return { min: 0, max: MAX_GUESTS - guests.adults };
	}
}

/** Adds or removes one. A count above its limit, for example from a link, is reduced to it. */
export function changeParty(party: Party, member: PartyMember, step: -1 | 1): Party {
	const { min, max } = limitsOf(party, member);
	const count = Math.min(max, Math.max(min, countOf(party, member) + step));
	return member === 'rooms'
		? { ...party, rooms: count }
		: { ...party, guests: { ...party.guests, [member]: count } };
}
