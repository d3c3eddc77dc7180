/*
 * Checks the daily prices against a fixed clock, with each point written as "day of the month:
 * price".
 */
import { convertPriceHistoryResponse } from './priceHistory';

/**
 * Noon UTC on 10 January, so yesterday is day 9.
 */
const now = Date.UTC(2030, 0, 10, 12);
const HOUR = 3600;

/** An observed price, in dollars, that many hours ago. */
const seen = (hours: number, dollars: number) => ({
	time: now / 1000 - hours * HOUR,
	price: dollars * 100,
});

// In the gap case, day 7 has 123, 99 and 100 after rounding down; the median 100 also fills day 8.
test.each([
	['nothing', [], []],
	['only observations of the last minutes', [seen(0, 90), seen(300 / HOUR, 90), seen(-5, 90)], []],
	['a price from five minutes and a second ago', [seen(301 / HOUR, 90.99)], ['10: 90']],
	[
		'a gap, which keeps the price of the day before',
		[seen(72, 123.45), seen(66, 99.99), seen(64.5, 100.5), seen(26, 110)],
		['7: 100', '8: 100', '9: 110'],
	],
	[
		'an even number of prices',
		[seen(24, 120), seen(25, 95), seen(26, 1000), seen(27, 100)],
		['9: 120'],
	],
	['one day long ago', [seen(72, 100)], ['7: 100', '8: 100', '9: 100']],
])('%s', (_, observations, expected) => {
	const points = convertPriceHistoryResponse(observations, now);
	expect(points.map(({ date, price }) => `${new Date(date).getUTCDate()}: ${price}`)).toEqual(
		expected,
	);
	// The text above shows only the day, so midnight UTC is checked here.
	expect(points.every(({ date }) => date % (24 * HOUR * 1000) === 0)).toBe(true);
});
