/*
 * Draws the earnings as a line with a dot for each day. The drawing uses the values as they are in
 * the rows, while prices in texts are converted to the user's currency. The shared `Chart` gets
 * the axis, the texts and a `plot` callback, which it calls with the scales. The picked day is an
 * index into the rows.
 */
import { line } from 'd3-shape';
import { Circle, Path } from 'react-native-svg';
import { useUserCurrencyContext } from '@/contexts/session';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { convertPrice, type PriceFormatOptions } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '@/ui/theme/Colors';
import { incomeAxis } from '../../model/statistics/axes';
import type { IncomeChartRow } from '../../model/statistics/chartRows';
import { Chart, type ChartProps } from './Chart';
import { LegendEntry } from './LegendEntry';

const { rewards: texts } = LocalizedStrings;

/**
 * The clicks chart uses it too, for its dots and their outlines.
 */
export const lineColor = '#2f8fcd';

/** Earnings by day. */
export function IncomeChart({ rows, ...chart }: ChartProps & { rows: readonly IncomeChartRow[] }) {
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// Cents are shown unless the options say otherwise, as the later spread wins. The axis uses
	// this to drop them.
	const price = (amount: number, options?: PriceFormatOptions) =>
		convertPrice(amount, { showCents: true, ...options }, currency_rate, currency_code);
	const values = rows.map(({ value }) => value);
	// Both ends count for the check below, since the axis can reach below zero. From -1200 to 300
	// at a rate of 1, the larger distance is 1200, so the cents are omitted.
	const axis = incomeAxis(values, currency_rate);
	// The axis is narrow, so high amounts omit their cents.
	const isHigh = Math.max(axis.highest, -axis.lowest) * currency_rate > 1000;
	// Undefined when no day is picked or the index has no row, and the legend then shows no value.
	const priceOf = (index: number | undefined) =>
		index !== undefined && rows[index] ? price(rows[index].value) : undefined;
	return (
		<Chart
			{...chart}
			{...axis}
			dates={rows.map(({ date }) => date)}
			describe={(index) =>
				`${DateFormatter.hotelDetailsFormat(rows[index]?.date ?? '')}: ${priceOf(index)}`
			}
			formatTick={(amount) => price(amount, { hideCurrency: true, showCents: !isHigh })}
			label={texts.statsIncomeChart}
			legend={
				<LegendEntry
					color={lineColor}
					label={texts.statsChartIncomeTitle}
					value={priceOf(chart.picked)}
				/>
			}
			plot={({ x, y }) => (
				<>
					<Path
						d={
							line<IncomeChartRow>(
								({ date }) => x(date),
								({ value }) => y(value),
							)(rows) ?? ''
						}
						fill="none"
						stroke={lineColor}
						strokeWidth={2}
					/>
					{rows.map(({ date, value }, index) => (
						<Circle
							cx={x(date)}
							cy={y(value)}
							fill={index === chart.picked ? Colors.white : lineColor}
							key={date}
							r={3}
							stroke={lineColor}
						/>
					))}
				</>
			)}
		/>
	);
}
