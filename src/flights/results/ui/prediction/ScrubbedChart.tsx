/*
 * Draws a price history and lets a finger or the steps of a slider pick the day whose price is
 * captioned. `selected` is the index of that day and outlasts the touch, while `fingerX` exists
 * only during a drag and places the vertical line. The frame measures itself, and the measured
 * width turns a touch position into a fraction of the chart.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceCurve } from '@/ui/charts/PriceCurve';
import { findNearestIndex, placesOf } from '@/ui/charts/placesOf';
import { browserTouches, followFinger, pointSlider } from '@/ui/charts/pointSlider';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { PricePoint } from '../../model/PricePrediction';

interface Props {
	history: readonly PricePoint[];
}

/**
 * A price chart as large as its parent allows. It shows the price of the day under the finger, at
 * first that of the last day.
 */
export function ScrubbedChart({ history }: Props) {
	const styles = getStyles(useTheme());
	// Both are 0 until the first layout has been measured.
	const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const [selected, select] = useState<number>();
	const [fingerX, setFingerX] = useState<number>();

	// Until a day is picked, this is the last one. For an empty history it is -1, so `point` is
	// undefined and nothing is drawn. The hooks have to stay above that early return.
	const index = selected ?? history.length - 1;
	const point = history[index];
	if (!point) return null;
	const date = DateFormatter.priceHistoryFormat(point.time * 1000);
	// A stored price of 12345 is passed on as 123.45.
	const price = convertPrice(point.price / 100, {}, currency_rate, currency_code);

	// Keeps `selected`, so after a drag the line gives way to a dot on the chosen day, and the
	// caption stays.
	const letGo = () => setFingerX(undefined);
	const touches = followFinger({
		onDrag(touchX) {
			// A drag may leave the frame. At a width of 300, a touch at 340 counts as 300 and one
			// at -20 as 0, which keeps `x / width` between 0 and 1.
			const x = Math.min(Math.max(touchX, 0), width);
			const times = history.map(({ time }) => time * 1000);
			setFingerX(x);
			select(findNearestIndex(times, x / width));
		},
		onRelease: letGo,
		onCancel: letGo,
	});
	// A step sets `selected` without `fingerX`, so the dot moves at once and no line appears.
	const slider = pointSlider({
		count: history.length,
		index,
		text: `${date}: ${price}`,
		onStep: select,
	});
	return (
		<View
			aria-label={LocalizedStrings.flights.priceHistory}
			onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
			style={[styles.frame, browserTouches]}
			{...touches}
			{...slider}
		>
			{/* Touch positions are relative to the touched view, so the views inside must ignore
			    touches. */}
			<View style={styles.untouchable}>
				{fingerX !== undefined && <View style={[styles.scrubLine, { left: fingerX - 1 }]} />}
				<PriceChart
					height={height}
					marked={selected !== undefined && fingerX === undefined ? point : undefined}
					points={history}
					width={width}
				/>
				<View style={styles.caption}>
					<Text style={styles.price}>{price}</Text>
					<Text style={styles.date}>{date}</Text>
				</View>
			</View>
		</View>
	);
}

interface PriceChartProps {
	points: readonly PricePoint[];
	width: number;
	height: number;
	/** The point marked with a dot. */
	marked?: PricePoint;
}

/** The chart ranges from the lowest to the highest price. */
function PriceChart({ points, width, height, marked }: PriceChartProps) {
	// Needs at least one point, since the minimum of nothing is Infinity. `ScrubbedChart` has
	// returned before this for an empty history.
	const lowest = Math.min(...points.map(({ price }) => price));
	const places = placesOf(points, { width, height, top: 22, bottom: 36, lowest });
	// `marked` is found by identity, so it must be an object out of `points`, not a copy with the
	// same values.
	return (
		<PriceCurve
			color={Colors.clearBlueTwo}
			height={height}
			marked={marked && places[points.indexOf(marked)]}
			places={places}
			width={width}
		/>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		frame: {
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			flex: 1,
			maxHeight: 160,
			overflow: 'hidden',
		},
		untouchable: { flex: 1, pointerEvents: 'none' },
		scrubLine: {
			backgroundColor: Colors.lightblueTwo,
			bottom: 0,
			position: 'absolute',
			top: 0,
			width: 2,
		},
		caption: {
			alignItems: 'baseline',
			bottom: Space.s,
			flexDirection: 'row',
			gap: Space.s,
			left: Space.m,
			position: 'absolute',
		},
		price: { ...Typography.heading, color: colors.text },
		date: { ...Typography.body2, color: colors.mutedText },
	}),
);
