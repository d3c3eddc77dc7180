import { G, Line, Text as SvgText } from 'react-native-svg';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { Fonts, Roles, Space, useTheme } from '@/ui/theme/theme';

const yAxisWidth = 35;
/** The plot's left edge. */
export const left = Space.l + yAxisWidth;
/** Space above the highest and below the lowest value, so that their dots aren't cut off. */
export const inset = 10;

/** Converts days and values to positions in the drawing. */
export interface Scales {
	x: (date: string) => number;
	y: (value: number) => number;
}

interface Props {
	scales: Scales;
	dates: readonly string[];
	/** The days with a label. */
	days: readonly string[];
	ticks: readonly number[];
	formatTick: (value: number) => string;
	width: number;
	plotHeight: number;
}

/** Both axes, with a line for each label. */
export function Grid({
	scales: { x, y },
	dates,
	days,
	ticks,
	formatTick,
	width,
	plotHeight,
}: Props) {
	const { line, mutedText } = Roles[useTheme()];
	const text = { fill: mutedText, fontFamily: Fonts.light };
	return (
		<>
			{ticks.map((tick) => (
				<G key={tick}>
					<Line stroke={line} x1={left} x2={width - Space.l} y1={y(tick)} y2={y(tick)} />
					<SvgText
						{...text}
						fontSize={fittingSize(formatTick(tick))}
						textAnchor="end"
						x={left - 6}
						y={y(tick) + 4}
					>
						{formatTick(tick)}
					</SvgText>
				</G>
			))}
			{dates.map((date) => (
				<Line
					key={date}
					stroke={line}
					x1={x(date)}
					x2={x(date)}
					y1={inset}
					y2={plotHeight - inset}
				/>
			))}
			{days.map((day) => (
				<SvgText
					{...text}
					fontSize={10}
					key={day}
					textAnchor="middle"
					transform={`rotate(-30 ${x(day)} ${plotHeight + 12})`}
					x={x(day)}
					y={plotHeight + 15}
				>
					{DateFormatter.hotelDetailsFormat(day)}
				</SvgText>
			))}
		</>
	);
}

/** Shrinks long amounts to the axis. A digit's width is about half its height. */
const fittingSize = (text: string) => Math.min(10, (left - 8) / (text.length * 0.55));
