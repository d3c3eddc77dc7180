/*
 * Draws the price curve and turns touches, mouse and arrow keys into points. A horizontal position
 * is matched to the nearest date, and the point is reported to the parent, which passes it back as
 * the selected one. The finger's position is kept here, since the line follows the finger itself
 * and not the nearest point. While there is a finger the line is shown; otherwise a round mark
 * sits on the selected point.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceCurve } from '@/ui/charts/PriceCurve';
import { findNearestIndex, placesOf } from '@/ui/charts/placesOf';
import { browserTouches, followFinger, pointSlider } from '@/ui/charts/pointSlider';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { type FlexChartPoint, timeOf } from '../../model/dates/flexPrices';

interface Props {
	points: readonly FlexChartPoint[];
	/** Whether the x-axis shows return dates. */
	useReturns: boolean;
	/**
	 * Has to be one of the objects in points, not a copy, because it is looked up by identity.
	 */
	selected: FlexChartPoint | undefined;
	onDrag: (point: FlexChartPoint) => void;
	onChoose: (point: FlexChartPoint) => void;
	onCancel: () => void;
}

/** The curve, with its touch, mouse and arrow-key input. */
export function FlexChart({ points, useReturns, selected, onDrag, onChoose, onCancel }: Props) {
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const [size, setSize] = useState({ width: 0, height: 0 });
	// Horizontal position in the chart, undefined while nothing touches it.
	const [finger, setFinger] = useState<number>();
	// With nothing selected the index is -1, which finds no place in the array and so draws no
	// mark.
	const index = selected ? points.indexOf(selected) : -1;
	const mark = finger === undefined ? flexPlaces(points, useReturns, size)[index] : undefined;

	// Turns the position into a share of the width: 97.5 of 390 gives 0.25. Without points the
	// result is undefined, so the callers check it.
	const pointAt = (x: number) => {
		const times = points.map((point) => timeOf(point, useReturns));
		return points[findNearestIndex(times, x / size.width)];
	};
	// The line follows a drag even where no point is found. A release chooses the point at its own
	// position, and a cancelled touch removes the line and lets the parent drop the dragged point
	// without choosing dates.
	const touches = followFinger({
		onDrag(x) {
			const point = pointAt(x);
			setFinger(x);
			if (point) onDrag(point);
		},
		onRelease(x) {
			const point = pointAt(x);
			setFinger(undefined);
			if (point) onChoose(point);
		},
		onCancel() {
			setFinger(undefined);
			onCancel();
		},
	});

	// Dates and price in the user's currency, as the spoken value of the slider.
	const describe = ({ departureDate, returnDate, price }: FlexChartPoint) => {
		const dates = DateFormatter.flexFormat(departureDate, returnDate);
		return `${dates}: ${convertPrice(price, {}, currency_rate, currency_code)}`;
	};
	const slider = pointSlider({
		count: points.length,
		index,
		text: selected && describe(selected),
		// A key press chooses at once, with no drag before it. A step beyond either end finds no
		// point and is ignored.
		onStep(next) {
			const point = points[next];
			if (point) onChoose(point);
		},
	});

	// The size is 0 by 0 until the first layout. The line is 6 wide and the mark 12, so taking off
	// 3 and 6 centres them on their positions. Near the left edge the line stops at 0: a finger at
	// 2 would otherwise put it at -1.
	return (
		<View
			aria-label={LocalizedStrings.filters.headerPriceRange}
			onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
			style={[styles.area, browserTouches]}
			testID={TestIDGenerator.DatePicker.Flex.gesture}
			{...touches}
			{...slider}
		>
			<View style={styles.drawing}>
				<FlexCurve points={points} size={size} useReturns={useReturns} />
				{finger !== undefined && (
					<View style={[styles.line, { left: Math.max(0, finger - 3) }]}>
						<View style={styles.lineDot} />
						<View style={styles.lineBody} />
					</View>
				)}
				{mark && <View style={[styles.mark, { left: mark.x - 6, top: mark.y - 6 }]} />}
			</View>
		</View>
	);
}

interface FlexCurveProps {
	points: readonly FlexChartPoint[];
	useReturns: boolean;
	size: { width: number; height: number };
}

/** A component of its own, so that a moving finger doesn't render it again. */
const FlexCurve = ({ points, useReturns, size }: FlexCurveProps) => (
	<PriceCurve
		color="#2f8fcd"
		height={size.height}
		isFilled
		places={flexPlaces(points, useReturns, size)}
		strokeWidth={1}
		width={size.width}
	/>
);

/** Positions of the prices: dates from edge to edge, prices from 0 at the bottom. */
const flexPlaces = (
	points: readonly FlexChartPoint[],
	useReturns: boolean,
	size: { width: number; height: number },
) =>
	placesOf(
		points.map((point) => ({ time: timeOf(point, useReturns), price: point.price })),
		{ ...size, top: 15 },
	);

/**
 * The drawing lets touches through to the area below, so positions are measured from the area and
 * not from the line or mark. Turning off text selection keeps a mouse drag from marking text.
 */
const styles = StyleSheet.create({
	area: { flex: 1, userSelect: 'none' },
	drawing: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
	line: { alignItems: 'center', bottom: 0, position: 'absolute', top: 0, width: 6 },
	lineDot: { backgroundColor: Colors.lightblueTwo, borderRadius: 3, height: 6, width: 6 },
	lineBody: { backgroundColor: Colors.lightblueTwo, flex: 1, width: 2 },
	mark: {
		backgroundColor: Colors.white,
		borderColor: Colors.lightblueTwo,
		borderRadius: 6,
		borderWidth: 2,
		height: 12,
		position: 'absolute',
		width: 12,
	},
});
