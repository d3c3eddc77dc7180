import { area, curveNatural, line } from 'd3-shape';
import Svg, { Circle, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/Colors';
import type { PriceHistoryPoint } from '../../model/priceHistory/PriceHistoryPoint';
import { Gradient } from './Gradient';

interface Props {
	points: readonly PriceHistoryPoint[];
	width: number;
	height: number;
	/** Left free at both ends, so that a dot there is seen whole. */
	margin: number;
	/** The point that carries a dot. */
	marked?: PriceHistoryPoint;
}

/** Above the highest price. */
const INSET = 30;

/** Prices as heights above the lower edge, which stands for 0. */
export function PriceArea({ points, width, height, margin, marked }: Props) {
	const [first = 0, last = 0] = [points[0]?.date, points.at(-1)?.date];
	const highest = Math.max(...points.map(({ price }) => price), 1);
	const x = ({ date }: PriceHistoryPoint) =>
		margin + ((date - first) / (last - first || 1)) * (width - 2 * margin);
	const y = ({ price }: PriceHistoryPoint) => height - (price / highest) * (height - INSET);

	const edge = line<PriceHistoryPoint>(x, y).curve(curveNatural)([...points]);
	const surface = area<PriceHistoryPoint>(x, height, y).curve(curveNatural)([...points]);
	return (
		<Svg height={height} width={width}>
			<Gradient />
			{surface && <Path d={surface} fill="url(#gradient)" />}
			{edge && <Path d={edge} fill="none" stroke={Colors.lightblueTwo} strokeWidth={2} />}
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
