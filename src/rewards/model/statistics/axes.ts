const mostTicks = 6;

const between = (value: number, lowest: number, highest: number) =>
	Math.min(Math.max(value, lowest), highest);

/** One tick for each whole dollar reached. */
export const countIncomeTicks = (values: readonly number[]) =>
	between(new Set(values.map(Math.ceil)).size, 1, mostTicks);

export const countClicksTicks = (totals: readonly number[]) =>
	between(Math.max(0, ...totals), 1, mostTicks);

/** Round numbers between `lowest` and `highest`, as close to `count` as possible. */
export function ticksBetween(lowest: number, highest: number, count: number): number[] {
	const span = highest - lowest || 1;
	const wanted = span / count;
	const power = 10 ** Math.floor(Math.log10(wanted));
	const step = power * ([1, 2, 5].find((one) => one * power * Math.SQRT2 >= wanted) ?? 10);
	// Tolerate rounding errors, such as 0.1 × 3 > 0.3.
	const first = Math.ceil(lowest / step - 1e-9);
	const last = Math.floor((lowest + span) / step + 1e-9);
	return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
}

/**
 * The scale of the income chart in US dollars, with ticks at round amounts of the user's currency.
 * Without income it ends at 1 in that currency.
 */
export function incomeAxis(values: readonly number[], currencyRate: number) {
	const lowest = Math.min(0, ...values);
	const highest = Math.max(0, ...values) || (lowest < 0 ? 0 : 1 / currencyRate);
	const ticks = ticksBetween(
		lowest * currencyRate,
		highest * currencyRate,
		countIncomeTicks(values),
	).map((amount) => amount / currencyRate);
	return { lowest, highest, ticks };
}

const DAY = 86_400_000;

/** Days since the epoch. Dates are parsed as UTC, so daylight saving time doesn't matter. */
const dayNumber = (date: string) => Date.parse(date) / DAY;

interface TimeAxis {
	/** Position of a date: 0 for the first day, 1 for the last. */
	placeOf: (date: string) => number;
	/** The days with a label: all of a week, or about six of a month. */
	days: string[];
}

export function timeAxis(dates: readonly string[], isWeekly: boolean): TimeAxis {
	const first = dayNumber(dates[0] ?? '');
	const span = dayNumber(dates.at(-1) ?? '') - first;
	return {
		placeOf: (date) => (dayNumber(date) - first) / (span || 1),
		days:
			isWeekly || dates.length < 2
				? [...dates]
				: ticksBetween(0, span, mostTicks).map((passed) =>
						new Date((first + passed) * DAY).toISOString().slice(0, 10),
					),
	};
}
