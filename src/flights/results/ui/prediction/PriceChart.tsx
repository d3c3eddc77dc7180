import { PriceCurve } from '@/ui/charts/PriceCurve';
import { placesOf } from '@/ui/charts/placesOf';
import { Colors } from '@/ui/theme/Colors';
import type { PricePoint } from '../../model/PricePrediction';

interface Props {
	points: readonly PricePoint[];
	width: number;
	height: number;
	/** The point that carries a dot. */
	marked?: PricePoint;
}

/** How the price went, from the lowest at the bottom to the highest. */
export function PriceChart({ points, width, height, marked }: Props) {
	const lowest = Math.min(...points.map(({ price }) => price));
	const places = placesOf(points, { width, height, top: 22, bottom: 36, lowest });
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
