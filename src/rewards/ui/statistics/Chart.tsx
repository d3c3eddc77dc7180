import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Line, Text as SvgText } from 'react-native-svg';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { browserTouches, followFinger, pointSlider } from '@/ui/charts/pointSlider';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { timeAxis } from '../../model/statistics/axes';

const yAxisWidth = 35;
const timeAxisHeight = 30;
const legendHeight = 30;
/** Free above the highest and below the lowest value, so that their dots are seen whole. */
const inset = 10;
/** Where the plot begins. */
const left = Space.l + yAxisWidth;

/** Where days and values lie in the drawing. */
export interface Scales {
	x: (date: string) => number;
	y: (value: number) => number;
}

/** What both charts are told. */
export interface ChartProps {
	isWeekly: boolean;
	/** The row of the day that is being looked at. */
	picked: number | undefined;
	onPick: (index: number | undefined) => void;
	/** All days in short, for those who hear the screen. */
	summary: string;
}

interface Props extends ChartProps {
	label: string;
	dates: readonly string[];
	highest: number;
	ticks: readonly number[];
	formatTick: (value: number) => string;
	/** What a row says. */
	describe: (index: number) => string;
	plot: (scales: Scales) => ReactNode;
	legend: ReactNode;
}

/** Values of some days between two axes. A finger or the arrow keys go through the days. */
export function Chart({
	label,
	dates,
	isWeekly,
	highest,
	ticks,
	formatTick,
	picked,
	onPick,
	summary,
	describe,
	plot,
	legend,
}: Props) {
	const styles = getStyles(useTheme());
	const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
	const [fingerX, setFingerX] = useState<number>();
	useHeldTabs(fingerX !== undefined);

	const plotWidth = width - left - Space.l;
	const plotHeight = height - timeAxisHeight - legendHeight;
	const { placeOf, days } = timeAxis(dates, isWeekly);
	const scales: Scales = {
		x: (date) => left + placeOf(date) * plotWidth,
		y: (value) => plotHeight - inset - (value / (highest || 1)) * (plotHeight - 2 * inset),
	};

	const letGo = () => {
		setFingerX(undefined);
		onPick(undefined);
	};
	const touches = followFinger({
		onDrag(touchX) {
			const x = Math.min(Math.max(touchX - left, 0), plotWidth);
			setFingerX(x);
			const index = Math.floor((x / plotWidth) * dates.length);
			// The very edge belongs to no day, but whoever begins there means the last one.
			if (index < dates.length) onPick(index);
			else if (picked === undefined && dates.length > 0) onPick(dates.length - 1);
		},
		onRelease: letGo,
		onCancel: letGo,
	});
	const slider = pointSlider({
		count: dates.length,
		index: picked ?? -1,
		text: picked === undefined ? summary : describe(picked),
		onStep: onPick,
	});
	return (
		<View
			aria-label={label}
			onBlur={() => onPick(undefined)}
			onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
			style={[styles.chart, browserTouches]}
			{...touches}
			{...(dates.length > 0 && slider)}
		>
			{/* Touches are measured from the chart's edge, so nothing inside may catch them. */}
			<View style={styles.untouchable}>
				{dates.length > 0 && plotWidth > 0 && plotHeight > 0 && (
					<Svg height={height - legendHeight} width={width}>
						<Grid
							dates={dates}
							days={days}
							formatTick={formatTick}
							plotHeight={plotHeight}
							scales={scales}
							ticks={ticks}
							width={width}
						/>
						{plot(scales)}
					</Svg>
				)}
				{fingerX !== undefined && (
					<View style={[styles.marker, { left: left + fingerX - 3 }]}>
						<View style={styles.knob} />
						<View style={styles.line} />
					</View>
				)}
				{dates.length > 0 && <View style={styles.legend}>{legend}</View>}
			</View>
		</View>
	);
}

/** A drag on the chart must not turn to the next tab. */
function useHeldTabs(isHeld: boolean) {
	const navigation = useNavigation();
	useEffect(() => {
		if (!isHeld) return;
		navigation.setOptions({ swipeEnabled: false });
		return () => navigation.setOptions({ swipeEnabled: true });
	}, [isHeld, navigation]);
}

interface GridProps {
	scales: Scales;
	dates: readonly string[];
	/** Those that are named. */
	days: readonly string[];
	ticks: readonly number[];
	formatTick: (value: number) => string;
	width: number;
	plotHeight: number;
}

function Grid({ scales: { x, y }, dates, days, ticks, formatTick, width, plotHeight }: GridProps) {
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
				<Line key={date} stroke={line} x1={x(date)} x2={x(date)} y1={inset} y2={y(0)} />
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

/** Amounts in some currencies are long, and the axis is narrow. A digit is hardly wider than half its height. */
const fittingSize = (text: string) => Math.min(10, (left - 8) / (text.length * 0.55));

const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({
		chart: { flex: 1 },
		untouchable: { flex: 1, pointerEvents: 'none' },
		marker: {
			alignItems: 'center',
			bottom: timeAxisHeight + legendHeight + inset,
			position: 'absolute',
			top: 0,
			width: 6,
		},
		knob: { backgroundColor: Colors.lightblueTwo, borderRadius: 3, height: 6, width: 6 },
		line: { backgroundColor: text, flex: 1, opacity: 0.5, width: 1 },
		legend: {
			flexDirection: 'row',
			height: legendHeight,
			justifyContent: 'space-around',
			paddingHorizontal: Space.l,
		},
	}),
);
