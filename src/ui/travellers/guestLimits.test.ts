/*
 * Checks how one step changes a hotel party, including parties that start above the limits. Rooms
 * stop at nine, and adults and children together at ten.
 */
import { Passengers } from '@/core/passengers/Passengers';
import { changeParty, type PartyMember } from './guestLimits';

/**
 * Title, then rooms, adults and children before, the member and its step, and the same three
 * numbers after.
 */
type Case = [string, [number, number, number], PartyMember, -1 | 1, [number, number, number]];

test.each<Case>([
	['one more room', [1, 2, 0], 'rooms', 1, [2, 2, 0]],
	['no tenth room', [9, 2, 0], 'rooms', 1, [9, 2, 0]],
	['no eleventh guest', [1, 6, 4], 'adults', 1, [1, 6, 4]],
	['a child less makes room for an adult', [1, 6, 3], 'adults', 1, [1, 7, 3]],
	['nobody travels without an adult', [1, 1, 2], 'adults', -1, [1, 1, 2]],
	['too many from elsewhere, lowered', [1, 9, 3], 'adults', -1, [1, 7, 3]],
	['too many from elsewhere, raised', [1, 9, 3], 'adults', 1, [1, 7, 3]],
])('%s', (_, [rooms, adults, children], member, step, [nextRooms, nextAdults, nextChildren]) => {
	// The infant stays and takes no place: 7 adults and 3 children fit beside it.
	const party = { rooms, guests: new Passengers(adults, children, 1) };
	expect(changeParty(party, member, step)).toEqual({
		rooms: nextRooms,
		guests: { adults: nextAdults, children: nextChildren, infantsLap: 1, infantsSeat: 0 },
	});
});
