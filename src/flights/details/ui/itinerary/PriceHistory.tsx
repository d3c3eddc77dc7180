/*
 * Draws a price curve with the date and price of one day above it. Dragging and slider steps both
 * set the selected index, from which the point, the texts and the marked dot are derived on each
 * render. The finger position is kept apart from it: while a finger is down, a vertical marker
 * follows it, and after release the dot returns at the selected day. The curve waits for the first
 * layout, which supplies the width.
 */
import { curveNatural } from 'd3-shape';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceCurve } from '@/ui/charts/PriceCurve';
import { placesOf } from '@/ui/charts/placesOf';
import { browserTouches, followFinger, pointSlider } from '@/ui/charts/pointSlider';
import { Header } from '@/ui/headers/Header';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { PriceHistoryPoint } from '../../model/priceHistory';

const HEIGHT = 120;
const MARGIN = 20;

/** A chart of past prices. It shows the price of the day under the finger, at first today's. */
export function PriceHistory({ points }: { points: readonly PriceHistoryPoint[] }) {
	const styles = getStyles(useTheme());
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const [width, setWidth] = useState(0);
	// Undefined until the first selection, so that the chart follows the last point even when new
	// points arrive.
	const [selected, select] = useState<number>();
	const [fingerX, setFingerX] = useState<number>();

	const letGo = () => setFingerX(undefined);
	const touches = followFinger({
		onDrag(touchX) {
			// Holds the marker between the side insets, where the curve has its ends.
			const x = Math.min(Math.max(touchX, MARGIN), width - MARGIN);
			setFingerX(x);
			// Divides the inner width into equal bands, one per point. With a width of 340 and 30
			// points, x = 170 gives 150 / 300 * 30 = 15. The right end, x = 320, gives 30, one
			// past the last index.
			select(Math.floor(((x - MARGIN) / (width - 2 * MARGIN)) * points.length));
		},
		onRelease: letGo,
		onCancel: letGo,
	});
	// Brings both "nothing selected" and the right end of a drag down to the last index. With no
	// points this is -1, so the point is undefined and nothing is drawn.
	const index = Math.min(selected ?? points.length, points.length - 1);
	const point = points[index];
	// Must stay below the state hooks, which have to run on every render.
	if (!point) return null;
	const date = DateFormatter.priceHistoryFormat(point.date);
	const price = convertPrice(point.price, {}, currency_rate, currency_code);
	// Steps set the index directly and leave the finger position alone, so the dot stays visible.
	const slider = pointSlider({
		count: points.length,
		index,
		text: `${date}: ${price}`,
		onStep: select,
	});
	// The chart starts at 0. The insets keep the dots at both ends visible.
	const places = placesOf(
		points.map(({ date, price }) => ({ time: date, price })),
		{ width, height: HEIGHT, top: 30, sides: MARGIN },
	);
	return (
		<View style={styles.section}>
			<Header title={LocalizedStrings.flights.priceHistory} />
			<View style={styles.selection}>
				<FittedText style={styles.date}>{date}</FittedText>
				<Text numberOfLines={1} style={styles.price}>
					{price}
				</Text>
			</View>
			<View
				aria-label={LocalizedStrings.flights.priceHistory}
				onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
				style={[styles.chart, browserTouches]}
				{...touches}
				{...slider}
			>
				{/* Touch positions are relative to the touched view, so the views inside must ignore
				    touches. */}
				<View style={styles.untouchable}>
					{width > 0 && (
						<PriceCurve
							color={Colors.lightblueTwo}
							curve={curveNatural}
							height={HEIGHT}
							isFilled
							marked={fingerX === undefined ? places[index] : undefined}
							places={places}
							width={width}
						/>
					)}
					{fingerX !== undefined && (
						<View style={[styles.marker, { left: fingerX - 3 }]}>
							<View style={styles.knob} />
							<View style={styles.line} />
						</View>
					)}
				</View>
			</View>
		</View>
	);
}

/**
 * The marker is 6 wide and placed at fingerX - 3, which centres its line on the finger.
 */
const getStyles = themedStyle(Roles, ({ surface, text, mutedText }) =>
	StyleSheet.create({
		section: { paddingVertical: Space.l },
		selection: {
			alignItems: 'center',
			backgroundColor: surface,
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
			paddingHorizontal: Space.l,
			paddingTop: Space.m,
		},
		date: { ...Typography.body2, color: mutedText, flexShrink: 1 },
		price: { ...Typography.price, color: text, flexShrink: 0 },
		chart: { backgroundColor: surface, height: HEIGHT },
		untouchable: { flex: 1, pointerEvents: 'none' },
		marker: { alignItems: 'center', bottom: 0, position: 'absolute', top: 0, width: 6 },
		knob: { backgroundColor: Colors.lightblueTwo, borderRadius: 3, height: 6, width: 6 },
		line: { backgroundColor: Colors.lightblueTwo, flex: 1, width: 2 },
	}),
);
