/*
 * Runs changeParty through its limits for rooms and guests, one step per case, including counts
 * that start above a limit.
 */
import { Passengers } from '@/core/passengers/Passengers';
import { changeParty, type PartyMember } from './guestLimits';

/**
 * The triples are rooms, adults and children, before and after the step.
 */
type Case = [string, [number, number, number], PartyMember, -1 | 1, [number, number, number]];

test.each<Case>([
	['one more room', [1, 2, 0], 'rooms', 1, [2, 2, 0]],
	['no tenth room', [9, 2, 0], 'rooms', 1, [9, 2, 0]],
	['no eleventh guest', [1, 6, 4], 'adults', 1, [1, 6, 4]],
	['a tenth guest is allowed', [1, 6, 3], 'adults', 1, [1, 7, 3]],
	['one adult has to stay', [1, 1, 2], 'adults', -1, [1, 1, 2]],
	['a count above the limit, reduced', [1, 9, 3], 'adults', -1, [1, 7, 3]],
	['a count above the limit, increased', [1, 9, 3], 'adults', 1, [1, 7, 3]],
])('%s', (_, [rooms, adults, children], member, step, [nextRooms, nextAdults, nextChildren]) => {
	// The infant shows that infants are kept and don't count as guests: 7 adults and 3 children
	// are allowed beside it.
	const party = { rooms, guests: new Passengers(adults, children, 1) };
	expect(changeParty(party, member, step)).toEqual({
		rooms: nextRooms,
		guests: { adults: nextAdults, children: nextChildren, infantsLap: 1, infantsSeat: 0 },
	});
});
