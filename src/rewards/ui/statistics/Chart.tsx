import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { browserTouches, followFinger, pointSlider } from '@/ui/charts/pointSlider';
import { Colors } from '@/ui/theme/Colors';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { timeAxis } from '../../model/statistics/axes';
import { Grid, inset, left, type Scales } from './Grid';

const timeAxisHeight = 30;
const legendHeight = 30 * Math.max(1, PixelRatio.getFontScale());

/** Props shared by both charts. */
export interface ChartProps {
	isWeekly: boolean;
	/** Index of the day under the finger. */
	picked: number | undefined;
	onPick: (index: number | undefined) => void;
	/** All values in short, for screen readers. */
	summary: string;
}

interface Props extends ChartProps {
	label: string;
	dates: readonly string[];
	/** 0 by default; lower when there are negative values. */
	lowest?: number;
	highest: number;
	ticks: readonly number[];
	formatTick: (value: number) => string;
	/** The text for a row. */
	describe: (index: number) => string;
	plot: (scales: Scales) => ReactNode;
	legend: ReactNode;
}

/** Plots values by day. Dragging or the arrow keys move from day to day. */
export function Chart({
	label,
	dates,
	isWeekly,
	lowest = 0,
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
		y: (value) =>
			plotHeight - inset - ((value - lowest) / (highest - lowest || 1)) * (plotHeight - 2 * inset),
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
			// The edge itself is beyond the last day, but a touch there means that day.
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
			onBlur={() => onPick(undefined)}
			onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
			style={[styles.chart, browserTouches]}
			{...touches}
			{...(dates.length > 0 && { ...slider, 'aria-label': label })}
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

/** Keeps a drag on the chart from switching to the next tab. */
function useHeldTabs(isHeld: boolean) {
	const navigation = useNavigation();
	useEffect(() => {
		if (!isHeld) return;
		navigation.setOptions({ swipeEnabled: false });
		return () => navigation.setOptions({ swipeEnabled: true });
	}, [isHeld, navigation]);
}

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
