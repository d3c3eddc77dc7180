import { fieldsOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';
import { dayjs, toISODate } from '@/core/dates/dayjs';

/** US dollars earned on one day ("YYYY-MM-DD"). */
export interface IncomeChartRow {
	date: string;
	value: number;
}

/** Where links are shared, in the legend's order. */
export const sources = ['facebook', 'twitter', 'other'] as const;

export type Source = (typeof sources)[number];

/** Clicks on shared links on one day. */
export type ClicksChartRow = { date: string } & Record<Source, number>;

/**
 * `income` is a list of days with an `amount`; `clicks` has a list with a `count` for each source.
 */
export interface SentCharts {
	income?: unknown;
	clicks?: unknown;
}

const isDay = (date: string) => toISODate(dayjs(date)) === date;

/** Leaves out entries without a date. */
const pointsOf = (sent: unknown, name: 'amount' | 'count'): IncomeChartRow[] =>
	listOf(sent).flatMap((point) => {
		const fields = fieldsOf(point);
		const date = textOf(fields.date);
		return date && isDay(date) ? [{ date, value: numberOf(fields[name]) ?? 0 }] : [];
	});

export const incomeRowsOf = ({ income }: SentCharts) => pointsOf(income, 'amount');

export function clicksRowsOf({ clicks }: SentCharts): ClicksChartRow[] {
	const rows = new Map<string, ClicksChartRow>();
	for (const source of sources) {
		const { data } = fieldsOf(fieldsOf(clicks)[source]);
		for (const { date, value } of pointsOf(data, 'count')) {
			const row = rows.get(date) ?? { date, facebook: 0, twitter: 0, other: 0 };
			rows.set(date, { ...row, [source]: value });
		}
	}
	return [...rows.values()].sort((one, other) => (one.date < other.date ? -1 : 1));
}

export const clicksOf = ({ facebook, twitter, other }: ClicksChartRow) =>
	facebook + twitter + other;

export const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
