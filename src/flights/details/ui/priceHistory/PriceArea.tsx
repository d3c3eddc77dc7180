import { curveNatural } from 'd3-shape';
import { PriceCurve } from '@/ui/charts/PriceCurve';
import { placesOf } from '@/ui/charts/placesOf';
import { Colors } from '@/ui/theme/Colors';
import type { PriceHistoryPoint } from '../../model/priceHistory';

interface Props {
	points: readonly PriceHistoryPoint[];
	width: number;
	height: number;
	/** Left free at both ends, so that a dot there is seen whole. */
	margin: number;
	/** The point that carries a dot. */
	marked?: PriceHistoryPoint;
}

/** Prices as heights above the lower edge, which stands for 0. */
export function PriceArea({ points, width, height, margin, marked }: Props) {
	const places = placesOf(
		points.map(({ date, price }) => ({ time: date, price })),
		{ width, height, top: 30, sides: margin },
	);
	return (
		<PriceCurve
			color={Colors.lightblueTwo}
			curve={curveNatural}
			height={height}
			isFilled
			marked={marked && places[points.indexOf(marked)]}
			places={places}
			width={width}
		/>
	);
}
