/*
 * Checks how `priceBreakdown` splits a total, always for three nights in two rooms, so a nightly
 * price counts six times. Taxes are what remains: 690 - 6 * 100 = 90.
 */
import { type DisplayRate, priceBreakdown } from './priceBreakdown';

// With prices of 100 and 80, the base is 6 * 100 and the discount 6 * 20, which leaves 570 - 480 =
// 90 for taxes.
test.each<[string, DisplayRate, ReturnType<typeof priceBreakdown>]>([
	[
		"a partner's rate",
		{ ridevadir: 100, total: 690 },
		{ nightly: 100, base: 600, discount: 0, taxes: 90, dueNow: 690 },
	],
	[
		'a cheaper one of our own',
		{ ridevadir: 100, tarvolin: 80, total: 570 },
		{ nightly: 100, base: 600, discount: 120, taxes: 90, dueNow: 570 },
	],
	[
		'one that the partner undercuts',
		{ ridevadir: 72, tarvolin: 80, total: 570 },
		{ nightly: 80, base: 480, discount: 0, taxes: 90, dueNow: 570 },
	],
	[
		'one that the partner does not have',
		{ ridevadir: 0, tarvolin: 80, total: 570 },
		{ nightly: 80, base: 480, discount: 0, taxes: 90, dueNow: 570 },
	],
	[
		'one with a fee at the hotel',
		{ ridevadir: 100, total: 715.1, propertyFee: 25.1 },
		{ nightly: 100, base: 600, discount: 0, taxes: 90, dueNow: 690 },
	],
])('three nights in two rooms at %s', (_, rate, breakdown) => {
	expect(priceBreakdown({ nights: 3, rooms: 2, rate })).toEqual(breakdown);
	const { base, discount, taxes, dueNow } = breakdown;
	// Tests the row itself: its parts must add up.
	expect(base - discount + taxes).toBe(dueNow);
});
