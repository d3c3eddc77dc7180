/** What was earned on one day ("YYYY-MM-DD"), in US dollars. */
export interface IncomeChartRow {
	date: string;
	value: number;
}

/** Where links are shared, in the order of the legend. */
export const sources = ['facebook', 'twitter', 'other'] as const;

export type Source = (typeof sources)[number];

/** How often shared links were opened on one day. */
export type ClicksChartRow = { date: string } & Record<Source, number>;

type Sent<Point> = readonly (Partial<Point> | null)[] | null;

export interface SentCharts {
	income?: Sent<{ date: string; amount: number | null }>;
	/** A place without links may be missing. */
	clicks?: Partial<
		Record<Source, { data?: Sent<{ date: string; count: number | null }> } | null>
	> | null;
}

/** Of days that can be read. */
const pointsOf = <Point extends { date: string }>(sent: Sent<Point> | undefined) =>
	(sent ?? []).filter(
		(point): point is Partial<Point> & { date: string } => typeof point?.date === 'string',
	);

export const incomeRowsOf = ({ income }: SentCharts): IncomeChartRow[] =>
	pointsOf(income).map(({ date, amount }) => ({ date, value: amount ?? 0 }));

export function clicksRowsOf({ clicks }: SentCharts): ClicksChartRow[] {
	const rows = new Map<string, ClicksChartRow>();
	for (const source of sources) {
		for (const { date, count } of pointsOf(clicks?.[source]?.data)) {
			const row = rows.get(date) ?? { date, facebook: 0, twitter: 0, other: 0 };
			rows.set(date, { ...row, [source]: count ?? 0 });
		}
	}
	return [...rows.values()].sort((one, other) => (one.date < other.date ? -1 : 1));
}

export const clicksOf = ({ facebook, twitter, other }: ClicksChartRow) =>
	facebook + twitter + other;

export const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
