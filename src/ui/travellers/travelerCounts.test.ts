/*
 * Checks the limits on counting travellers: per kind, in total, and one lap infant per adult. A
 * step that isn't allowed returns equal counts.
 */
import { canAdd, changeCount } from './travelerCounts';

const counts = (adults = 1, children = 0, infantsLap = 0, infantsSeat = 0) => ({
	adults,
	children,
	infantsLap,
	infantsSeat,
});

test.each([
	['an adult takes an infant along', counts(2, 0, 2), 'adults', -1, counts(1, 0, 1)],
	['an infant without a lap stays out', counts(1, 0, 1), 'infantsLap', 1, counts(1, 0, 1)],
	['eight of a kind are the most', counts(8), 'adults', 1, counts(8)],
	['nobody is nobody', counts(1), 'children', -1, counts(1)],
	['one more', counts(1, 2), 'infantsSeat', 1, counts(1, 2, 0, 1)],
] as const)('%s', (_, before, kind, step, after) => {
	expect(changeCount(before, kind, step)).toEqual(after);
});

// The total decides: 8 adults leave one place, while 8 adults and 1 child fill all nine.
test('nine travellers are the maximum', () => {
	expect(canAdd(counts(8))).toBe(true);
	expect(canAdd(counts(8, 1))).toBe(false);
});
