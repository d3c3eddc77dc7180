/*
 * Checks the calculations behind the statistics screen: which periods can be chosen, how the
 * backend's charts and links are read, and where the axes get their ticks. The period tests depend
 * on a faked clock, so they share one block that sets and restores it. The others need no setup,
 * as their functions get their whole input as arguments. Many are tables of cases whose expected
 * values follow from clamping, rounding or a fallback for missing data.
 */
import { countClicksTicks, countIncomeTicks, incomeAxis, ticksBetween, timeAxis } from './axes';
import {
	type ChartWindow,
	hasNext,
	hasPrevious,
	lastWeekOf,
	monthAround,
	nextPeriod,
	previousPeriod,
} from './ChartWindow';
import { clicksRowsOf, incomeRowsOf } from './chartRows';
import { readLinks, sortedBy } from './sharedLinks';

/**
 * Builds a week unless told otherwise, so the months below pass false. The name hides the global
 * `window` in this module.
 */
const window = (start: string, end: string, isWeekly = true): ChartWindow => ({
	start,
	end,
	isWeekly,
});

describe('on the evening of May 16', () => {
	// This text has no time zone, so it is read as local time. At 22:30 the UTC date is already
	// May 17 in zones well behind UTC, and "today" must still be May 16 there.
	beforeEach(() => jest.useFakeTimers({ now: new Date('2030-05-16T22:30:00') }));
	// Gives the real clock back, so that the tests after this block don't run on the faked one.
	afterEach(() => jest.useRealTimers());

	// The two flags say whether an older and a newer period exist. The limit in the past lies
	// between two of the rows: a week from February 24 can still go back, and one from February 23
	// can't.
	test.each([
		['this week', window('2030-05-10', '2030-05-16'), true, false],
		['a week that ended yesterday', window('2030-05-09', '2030-05-15'), true, true],
		['the last week that has one before it', window('2030-02-24', '2030-03-02'), true, true],
		['the first week', window('2030-02-23', '2030-03-01'), false, true],
		['a month too early for another', window('2030-03-18', '2030-04-16', false), false, true],
	])('the periods before and after %s', (_, from, isOlder, isNewer) => {
		expect([hasPrevious(from), hasNext(from)]).toEqual([isOlder, isNewer]);
		// Going back and forth returns the same period, even in the rows where `hasPrevious` is
		// false. The shift itself thus doesn't enforce the limit, and callers have to ask first.
		expect(nextPeriod(previousPeriod(from))).toEqual(from);
	});

	test('a month ends with the week, unless it would start too early', () => {
		expect(monthAround(window('2030-05-10', '2030-05-16'))).toEqual(
			window('2030-04-16', '2030-05-16', false),
		);
		// Ending on March 16, a month of this length would start on February 14. It is moved by
		// three days to start on February 17, and keeps its length.
		expect(monthAround(window('2030-03-10', '2030-03-16'))).toEqual(
			window('2030-02-17', '2030-03-19', false),
		);
		expect(lastWeekOf(window('2030-04-16', '2030-05-16', false))).toEqual(
			window('2030-05-09', '2030-05-16'),
		);
	});

	test('the week and the month of a period that reaches into the future end today', () => {
		// The month given here ends on June 3, but its last week is counted back from today, May
		// 16.
		expect(lastWeekOf(window('2030-05-04', '2030-06-03', false))).toEqual(
			window('2030-05-09', '2030-05-16'),
		);
		expect(monthAround(window('2030-05-12', '2030-05-19'))).toEqual(
			window('2030-04-16', '2030-05-16', false),
		);
	});
});

test('reads clicks from all sources, and leaves out entries without a date', () => {
	const clicks = {
		facebook: null,
		other: {
			data: [{ date: '2030-05-09', count: 5 }, null, { date: '2030-05-10', count: null }, {}],
		},
		twitter: { data: [{ date: '2030-05-10', count: 2 }] },
	};
	// Twitter is read before the other sources, so May 10 enters the map first and sorting has to
	// put May 9 before it. The null count for May 10 becomes 0 without clearing the 2 from
	// Twitter.
	expect(clicksRowsOf({ clicks })).toEqual([
		{ date: '2030-05-09', facebook: 0, twitter: 0, other: 5 },
		{ date: '2030-05-10', facebook: 0, twitter: 2, other: 0 },
	]);
	expect(clicksRowsOf({})).toEqual([]);
	expect(incomeRowsOf({ income: [{ date: '2030-05-09', amount: null }, {}] })).toEqual([
		{ date: '2030-05-09', value: 0 },
	]);
});

test.each([
	[[0, 0.4, 1.2], 3],
	[[0, 0, 0], 1],
	[[1, 2, 3, 4, 5, 6, 7, 8], 6],
	[[], 1],
])('the amounts %j need %i ticks', (amounts, count) => {
	// Amounts are rounded up and counted once: 0, 0.4 and 1.2 become 0, 1 and 2, so 3 ticks. Eight
	// different amounts are cut to 6, and an empty list is raised to 1.
	expect(countIncomeTicks(amounts)).toBe(count);
});

test.each([
	[0, 2, 2, [0, 1, 2]],
	[0, 40, 6, [0, 5, 10, 15, 20, 25, 30, 35, 40]],
	[0, 12.95, 4, [0, 5, 10]],
	[0, 0, 1, [0, 1]],
	[0, 0.3, 3, [0, 0.1, 0.2, 0.3]],
	[-12, 9, 4, [-10, -5, 0, 5]],
	[-3, 0, 3, [-3, -2, -1, 0]],
])('from %d to %d, about %i ticks are at round numbers', (lowest, highest, count, ticks) => {
	// A step is 1, 2 or 5 times a power of ten, or the next power. For 12.95 and 4 ticks, 3.24 is
	// wanted, which is too far above 2, so the step is 5. Rounding to cents hides errors such as
	// 0.1 × 3.
	expect(ticksBetween(lowest, highest, count).map((tick) => Number(tick.toFixed(2)))).toEqual(
		ticks,
	);
	// These cases also fit clicks, which are whole and start at 0: a highest total of 40 is cut to
	// 6 ticks, and 0 is raised to 1.
	if (lowest === 0 && Number.isInteger(highest)) {
		expect(countClicksTicks([highest, 0])).toBe(count);
	}
});

test.each([
	[[0, 0], 160, { lowest: 0, highest: 1 / 160, ticks: [0, 1 / 160] }],
	[[0, 10], 0.5, { lowest: 0, highest: 10, ticks: [0, 4, 8] }],
	[[-2, 0], 1, { lowest: -2, highest: 0, ticks: [-2, -1, 0] }],
])('the scale for an income of %j dollars at the rate %d', (values, rate, axis) => {
	// At the rate 0.5, 10 dollars are 5 in the user's currency. Steps of 2 give 0, 2 and 4 there,
	// which are 0, 4 and 8 dollars.
	expect(incomeAxis(values, rate)).toEqual(axis);
});

test('days are evenly spaced across clock changes, and some have labels', () => {
	const days = Array.from({ length: 31 }, (_, index) =>
		new Date(Date.UTC(2030, 2, 1 + index)).toISOString().slice(0, 10),
	);
	const month = timeAxis(days, false);
	// A position is the number of days passed divided by 30, so a day with 23 or 25 local hours
	// would show up here as an uneven gap.
	expect(days.map(month.placeOf)).toEqual(days.map((_, index) => index / 30));
	// Thirty days divided by six ticks make steps of 5, and with both ends that gives seven
	// labels.
	expect(month.days.map((day) => day.slice(8))).toEqual(['01', '06', '11', '16', '21', '26', '31']);
	expect(timeAxis(days.slice(0, 8), true).days).toHaveLength(8);
	expect(timeAxis(days.slice(0, 1), true).placeOf('2030-03-01')).toBe(0);
	expect([timeAxis([], false).days, timeAxis(days.slice(0, 1), false).days]).toEqual([
		[],
		['2030-03-01'],
	]);
});

test('a column is first sorted in descending order, then in ascending order', () => {
	// The earlier order was ascending, but for another column, so it has no effect on the new one.
	const first = sortedBy('earnings', { by: 'numClicks', isAscending: true });
	expect(first.isAscending).toBe(false);
	expect(sortedBy('earnings', first).isAscending).toBe(true);
});

test('links may have numbers and flags as texts, and are left out without an address', () => {
	const link = { url: 'a.example/x', expired: '0' };
	const data = [null, { link: null }, { link, clicks: '3', income: null }];
	// The row also has `dateFrom` and `dateTo` set to undefined, which `toEqual` ignores.
	expect(readLinks({ data, pageNum: '2', numPages: '12' })).toEqual({
		rows: [
			{
				link: { main: '', sub: '', url: 'a.example/x', expired: false },
				clicks: 3,
				income: 0,
				conversion: 0,
			},
		],
		page: 2,
		pageCount: 12,
	});
});
