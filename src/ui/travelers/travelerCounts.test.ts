/*
 * Checks the limits for travellers: the total, the maximum of one kind and the infants on laps.
 */
import { canAdd, changeCount } from './travelerCounts';

/**
 * In the order of the fields: counts(2, 0, 2) is two adults with two infants on their laps.
 */
const counts = (adults = 1, children = 0, infantsLap = 0, infantsSeat = 0) => ({
	adults,
	children,
	infantsLap,
	infantsSeat,
});

test.each([
	['removing an adult removes an infant on a lap', counts(2, 0, 2), 'adults', -1, counts(1, 0, 1)],
	['each infant on a lap needs an adult', counts(1, 0, 1), 'infantsLap', 1, counts(1, 0, 1)],
	['eight of one kind are the maximum', counts(8), 'adults', 1, counts(8)],
	['a count never falls below zero', counts(1), 'children', -1, counts(1)],
	['one more', counts(1, 2), 'infantsSeat', 1, counts(1, 2, 0, 1)],
] as const)('%s', (_, before, kind, step, after) => {
	expect(changeCount(before, kind, step)).toEqual(after);
});

test('nine travellers are the maximum', () => {
	// Eight leave room for a ninth; at nine, canAdd refuses whatever the kinds.
	expect(canAdd(counts(8))).toBe(true);
	expect(canAdd(counts(8, 1))).toBe(false);
});
