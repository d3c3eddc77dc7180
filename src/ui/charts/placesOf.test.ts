/*
 * Checks where prices land in a chart of 300 by 115, with and without a lowest price and margins.
 */
import { placesOf } from './placesOf';

const points = [
	{ time: 10, price: 100 },
	{ time: 30, price: 50 },
	{ time: 40, price: 60 },
];

test.each([
	[
		'from 0 up',
		points,
		{ top: 15 },
		[
			[0, 15],
			[200, 65],
			[300, 55],
		],
	],
	[
		'from the lowest price up',
		points,
		{ top: 15, lowest: 50 },
		[
			[0, 15],
			[200, 115],
			[300, 95],
		],
	],
	[
		'between margins',
		points,
		{ top: 5, bottom: 10, sides: 30 },
		[
			[30, 5],
			[190, 55],
			[270, 45],
		],
	],
	['of one day', points.slice(0, 1), { top: 15 }, [[0, 15]]],
	['that are all the same', points.slice(0, 1), { top: 15, lowest: 100 }, [[0, 115]]],
])('draws prices %s', (_, prices, chart, places) => {
	// In the first case, time 30 gives x = 20 / 30 * 300 = 200, and price 50 gives y = 115 - 50 /
	// 100 * 100 = 65.
	expect(placesOf(prices, { width: 300, height: 115, ...chart })).toEqual(
		places.map(([x, y]) => ({ x, y })),
	);
});
