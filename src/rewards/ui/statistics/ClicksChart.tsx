/*
 * Draws the clicks of each day as stacked areas, one for each source, so that the upper edge of
 * the stack is the sum of the sources. The rows yield the axis, the description of a day and the
 * legend's figures. The shared `Chart` receives these and calls `plot` with its scales to have the
 * areas drawn. The picked day arrives as an index and is turned into its row, which both the
 * legend and the dots use.
 */
import { area, type SeriesPoint, stack } from 'd3-shape';
import { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '@/ui/theme/Colors';
import { countClicksTicks, ticksBetween } from '../../model/statistics/axes';
import {
	type ClicksChartRow,
	clicksOf,
	type Source,
	sources,
} from '../../model/statistics/chartRows';
import { Chart, type ChartProps } from './Chart';
import type { Scales } from './Grid';
import { lineColor } from './IncomeChart';
import { LegendEntry } from './LegendEntry';

const { rewards: texts } = LocalizedStrings;

/** The names aren't translated. Areas fade from `top` to `bottom`. */
const looks: Readonly<Record<Source, { name: string; top: string; bottom: string }>> = {
	facebook: { name: 'Facebook', top: '#00589c', bottom: '#003258' },
	twitter: { name: 'X', top: '#0586e9', bottom: '#003763' },
	other: { name: 'Other', top: '#33cab7', bottom: '#1E718E' },
};

/** Clicks on the user's links by day and source. */
export function ClicksChart({ rows, ...chart }: ChartProps & { rows: readonly ClicksChartRow[] }) {
	const totals = rows.map(clicksOf);
	// The 0 covers an empty list, for which `Math.max` alone would return -Infinity.
	const highest = Math.max(0, ...totals);
	const pickedRow = chart.picked === undefined ? undefined : rows[chart.picked];
	// Gives undefined for an index without a row, which the caller replaces with an empty text.
	const describe = (row: ClicksChartRow | undefined) =>
		row &&
		`${DateFormatter.hotelDetailsFormat(row.date)}: ${sources
			.map((source) => `${looks[source].name} ${texts.statsChartNumberOfClicks(row[source])}`)
			.join(', ')}`;
	return (
		<Chart
			{...chart}
			dates={rows.map(({ date }) => date)}
			describe={(index) => describe(rows[index]) ?? ''}
			formatTick={String}
			highest={highest}
			label={texts.statsNumberOfClicks}
			legend={sources.map((source) => (
				<LegendEntry
					color={looks[source].top}
					key={source}
					label={looks[source].name}
					value={pickedRow && texts.statsChartNumberOfClicks(pickedRow[source])}
				/>
			))}
			plot={(scales) => <Areas picked={pickedRow} rows={rows} scales={scales} />}
			ticks={ticksBetween(0, highest, countClicksTicks(totals))}
		/>
	);
}

interface AreasProps {
	rows: readonly ClicksChartRow[];
	/**
	 * Has to be one of the objects in `rows`, not a copy, because the dots find it by identity.
	 */
	picked: ClicksChartRow | undefined;
	scales: Scales;
}

/** One area for each source, the legend's first on top. */
function Areas({ rows, picked, scales: { x, y } }: AreasProps) {
	// The stack grows in the order of its keys, so the reversed list puts the first source on top.
	// The copy is needed because `reverse` would change the shared list, and with it the legend.
	// Each point is a pair of lower and upper edge: with 2 clicks in the lowest layer and 3 in the
	// next, the pairs are [0, 2] and [2, 5]. Its `data` is the row itself.
	const layers = stack<ClicksChartRow, Source>().keys([...sources].reverse())(rows);
	const surface = area<SeriesPoint<ClicksChartRow>>()
		.x(({ data }) => x(data.date))
		.y0(([below]) => y(below))
		.y1(([, above]) => y(above));
	return (
		<>
			{sources.map((source) => (
				<LinearGradient id={`clicks-${source}`} key={source} x1="0" x2="0" y1="0" y2="1">
					<Stop offset="0%" stopColor={looks[source].top} />
					<Stop offset="100%" stopColor={looks[source].bottom} stopOpacity={0.75} />
				</LinearGradient>
			))}
			{layers.map((layer) => (
				<Path d={surface(layer) ?? ''} fill={`url(#clicks-${layer.key})`} key={layer.key} />
			))}
			{layers.flatMap((layer) =>
				layer.map((point) => (
					<Circle
						cx={x(point.data.date)}
						cy={y(point[1])}
						fill={point.data === picked ? Colors.white : lineColor}
						key={`${layer.key} ${point.data.date}`}
						r={3}
						stroke={lineColor}
					/>
				)),
			)}
		</>
	);
}
