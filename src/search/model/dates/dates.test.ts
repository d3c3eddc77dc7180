/*
 * Checks how the date picker behaves: what a tap does to the chosen dates, how days are marked,
 * which calendar rows show, and how prices are requested, read, merged and ranked. Dates are plain
 * "YYYY-MM-DD" text, whose alphabetical order is also their order in time. Today and the current
 * time are passed in as fixed values, so the expected dates don't move with the clock. The weekday
 * test loads its modules anew, because the first day of a week depends on the device's language.
 */
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { Passengers } from '@/core/passengers/Passengers';
import { generateWeeks, rowOfMonth, shownDay, visibleWeeks } from './calendarWeeks';
import { chooseDay, type DateSelection, getDaySelectionType } from './DateSelection';
import {
	type FlexReply,
	flexParamsWithClampedRange,
	getPrices,
	mergePoints,
	processData,
} from './flexPrices';

const { ONE_WAY, ROUND_TRIP } = DatePickerSelectionType;

const oneWay = (fromDate: string): DateSelection => ({ type: ONE_WAY, fromDate });
const roundTrip = (fromDate: string, toDate?: string): DateSelection => ({
	type: ROUND_TRIP,
	fromDate,
	toDate,
});

describe('a tap on March 10', () => {
	const only = { fromDate: '2025-03-10' };
	test.each([
		['replaces a single date', oneWay('2025-03-05'), true, only],
		['begins a range', roundTrip(''), true, only],
		[
			'ends a range',
			roundTrip('2025-03-05'),
			true,
			{ fromDate: '2025-03-05', toDate: '2025-03-10' },
		],
		[
			'begins a range whose end was tapped first',
			roundTrip('2025-03-15'),
			true,
			{ fromDate: '2025-03-10', toDate: '2025-03-15' },
		],
		['ends a flight of one day', roundTrip('2025-03-10'), true, { ...only, toDate: '2025-03-10' }],
		['leaves a hotel without nights open', roundTrip('2025-03-10'), false, only],
		['begins anew after a whole range', roundTrip('2025-03-01', '2025-03-20'), true, only],
	])('%s', (_, selection, isSameDayAllowed, expected) => {
		// toEqual treats a missing toDate like an undefined one, so a row passes whether the key
		// is left out or empty.
		expect(chooseDay('2025-03-10', selection, isSameDayAllowed)).toEqual(expected);
	});
});

test.each([
	['2025-03-05', '2025-03-08', 'none left middle middle right none'],
	['2025-03-05', '2025-03-05', 'none double none none none none'],
	['2025-03-05', undefined, 'none single none none none none'],
])('marks the days from %s to %s', (fromDate, toDate, marks) => {
	// The template writes the leading zero itself, so it only suits days of one digit.
	const days = [4, 5, 6, 7, 8, 9].map((day) => `2025-03-0${day}`);
	const types = days.map((day) => getDaySelectionType(day, { fromDate, toDate }));
	expect(types.join(' ')).toBe(marks);
});

describe('the weeks', () => {
	test.each([
		// The first of March is a Saturday.
		['en-US', 'Sun', '2025-02-23', '2026-01-31'],
		['en-GB', 'Mon', '2025-02-24', '2026-02-01'],
	])(
		'on a device in "%s" begin on %s, and run from %s to %s',
		async (locale, name, first, last) => {
			// A fresh module registry for each row: the locale is set before the date modules are
			// imported, so what they read from the device while loading fits this row and doesn't
			// leak into other tests.
			await jest.isolateModulesAsync(async () => {
				const { simulatedDevice } = await import('@/platform/browser/simulatedDevice');
				simulatedDevice.set({ locale });
				const { DateFormatter } = await import('@/core/dates/DateFormatter');
				const { generateWeeks } = await import('./calendarWeeks');
				const weeks = generateWeeks('2025-03-10');
				expect(DateFormatter.weekdayNames[0]).toBe(name);
				// The last row is the one that holds today plus 324 days, here January 28, 2026,
				// and it is filled up to its end: Saturday the 31st or Sunday the 1st.
				expect([weeks[0]?.[0], weeks.at(-1)?.at(-1)]).toEqual([first, last]);
				const days = weeks.flat();
				// A day that was skipped or repeated at a clock change would show up here as a
				// duplicate or a wrong order.
				expect(new Set(days).size).toBe(weeks.length * 7);
				expect(days).toEqual([...days].sort());
			});
		},
	);

	test('name the month near the top, also between two rows', () => {
		const weeks = generateWeeks('2025-03-10');
		// April 1 is in row 5 when weeks begin on Sunday, so its offset is 200. Exactly there, six
		// rows show and the second one ends on April 12; at 220, seven rows show and the third one
		// ends on April 19.
		const april = rowOfMonth(weeks, '2025-04-20') * 40;
		const shownAt = (offset: number) => shownDay(visibleWeeks(weeks, offset, 40));
		// A browser may stop a hair beside the row, and a phone bounces beyond the first.
		expect([-30, 0, april - 80, april - 0.4, april, april + 20].map(shownAt)).toEqual([
			'2025-03-08',
			'2025-03-08',
			'2025-03-29',
			'2025-04-12',
			'2025-04-12',
			'2025-04-19',
		]);
	});
});

describe('asks for prices around a day', () => {
	// 23:30 in New York: the next day has begun in UTC.
	const now = Date.parse('2025-03-11T03:30:00Z');
	// The expected limits count from March 10, the local day in New York: March 9 is the first
	// valid day and February 2, 2026, 329 days ahead, the last. A trip of seven days must
	// therefore leave by January 26. The tests need a time zone where it is still March 10.
	const ask = (day: string, selection: DateSelection) => {
		const { depart, return: comeBack } = flexParamsWithClampedRange(
			day,
			selection,
			{ from: 'JFK', to: 'LAX' },
			now,
		);
		return [depart, comeBack];
	};

	test.each([
		['one way', '2025-04-01', oneWay('2025-03-20'), ['2025-04-01', undefined]],
		['two days ago', '2025-03-08', oneWay('2025-03-20'), ['2025-03-09', undefined]],
		['in 400 days', '2026-04-14', oneWay('2025-03-20'), ['2026-02-02', undefined]],
		['ways back', '2025-04-01', roundTrip('2025-03-20'), ['2025-03-20', '2025-04-01']],
		['ways back before', '2025-03-12', roundTrip('2025-03-20'), ['2025-03-20', '2025-03-20']],
		['ways back too late', '2026-03-01', roundTrip('2025-03-20'), ['2025-03-20', '2026-02-02']],
		[
			'trips of a week',
			'2025-04-01',
			roundTrip('2025-03-20', '2025-03-27'),
			['2025-04-01', '2025-04-08'],
		],
		[
			'trips of a week too late',
			'2026-02-01',
			roundTrip('2025-03-20', '2025-03-27'),
			['2026-01-26', '2026-02-02'],
		],
	])('%s', (_, day, selection, expected) => {
		expect(ask(day, selection)).toEqual(expected);
	});

	test('for all travellers', () => {
		const passengers = new Passengers(2, 1, 1, 0);
		const search = { from: 'JFK', to: 'italy', passengers };
		expect(flexParamsWithClampedRange('2025-04-01', oneWay('2025-03-20'), search, now)).toEqual({
			from: 'JFK',
			to: 'italy',
			depart: '2025-04-01',
			'counts[adults]': 2,
			'counts[children]': 1,
			'counts[infants_lap]': 1,
			'counts[infants_seat]': 0,
		});
	});
});

test('reads only entries with a price for today or later', () => {
	const reply: FlexReply = {
		depart: [
			[['2025-03-09'], [100_00]],
			[['2025-03-10'], [123_99]],
			[['2025-03-11'], [null]],
			[['2025-03-12'], []],
			JSON.parse('"nothing"'),
			JSON.parse('[null, null]'),
			[['2025-03-13', '2025-03-20'], [200_00]],
		],
	};
	// Dropped are the past day, the null and the absent price, and the two malformed entries.
	// Cents are rounded down, so 12399 becomes 123.
	expect(processData(reply, false, '2025-03-10')).toEqual([
		{ departureDate: '2025-03-10', returnDate: null, price: 123 },
		{ departureDate: '2025-03-13', returnDate: '2025-03-20', price: 200 },
	]);
	// This reply has no list of returns, which yields no points instead of an error.
	expect(processData(reply, true, '2025-03-10')).toEqual([]);
	// Without a return date, the price belongs to no day of the chart.
	const returns = JSON.parse(
		'{"0":[["2025-03-13"],[100]],"2":[["2025-03-13","2025-03-20"],["20000"]]}',
	);
	// The list may also arrive as an object with numbered keys and gaps, and a price as text.
	expect(processData({ return: returns }, true, '2025-03-10')).toEqual([
		{ departureDate: '2025-03-13', returnDate: '2025-03-20', price: 200 },
	]);
});

/**
 * Days start at 10 to keep two digits; up to 21 prices give real dates in both months.
 */
const pricesOf = (...prices: number[]) =>
	prices.map((price, index) => ({
		departureDate: `2025-03-${10 + index}`,
		returnDate: `2025-04-${10 + index}`,
		price,
	}));

test('merging keeps the first price of a day and sorts new days', () => {
	const [first, second, third] = pricesOf(100, 200, 300);
	if (!first || !second || !third) throw new Error('Three points');
	const known = [second, third];
	expect(mergePoints(known, [{ ...second, price: 1 }, first], false)).toEqual([
		first,
		second,
		third,
	]);
	// Checks identity, not just equality: without new days the caller gets the same array back.
	expect(mergePoints(known, [{ ...third, price: 1 }], false)).toBe(known);
});

test.each([
	[
		[50, 40, 30, 20, 10, 60, 70, 80, 90, 100],
		[30, 20, 10],
	],
	[
		[30, 10, 20, 10],
		[10, 10],
	],
	[[5], [5]],
])('of %j the lowest are %j', (prices, low) => {
	// With ten prices the limit is the sorted one at index 2, so 30 and below are low. With four
	// it is index 0, and both tens tie.
	const byDay = Object.entries(getPrices(pricesOf(...prices), true));
	expect(byDay.filter(([, { isLow }]) => isLow).map(([, { price }]) => price)).toEqual(low);
	expect(byDay[0]?.[0]).toBe('2025-04-10');
});
