import { curveMonotoneX, line } from 'd3-shape';
import Svg, { Circle, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/Colors';
import type { PricePoint } from '../../model/prediction/PricePrediction';

interface Props {
	points: readonly PricePoint[];
	width: number;
	height: number;
	/** The point that carries a dot. */
	marked?: PricePoint;
}

const INSET = { top: 22, bottom: 36 };

/** How the price went, from the lowest at the bottom to the highest. */
export function PriceChart({ points, width, height, marked }: Props) {
	const { x, y } = scales(points, width, height);
	const path = line<PricePoint>(x, y).curve(curveMonotoneX)([...points]);
	return (
		<Svg height={height} width={width}>
			{path && <Path d={path} fill="none" stroke={Colors.clearBlueTwo} strokeWidth={2} />}
			{marked && (
				<Circle
					cx={x(marked)}
					cy={y(marked)}
					fill={Colors.white}
					r={5}
					stroke={Colors.lightblueTwo}
					strokeWidth={2}
				/>
			)}
		</Svg>
	);
}

function scales(points: readonly PricePoint[], width: number, height: number) {
	const prices = points.map(({ price }) => price);
	const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
	const [first = 0, last = 0] = [points[0]?.time, points.at(-1)?.time];
	const room = height - INSET.top - INSET.bottom;
	return {
		x: ({ time }: PricePoint) => ((time - first) / (last - first || 1)) * width,
		y: ({ price }: PricePoint) =>
			INSET.top + room - ((price - lowest) / (highest - lowest || 1)) * room,
	};
}
