import { area, type CurveFactory, curveMonotoneX, line } from 'd3-shape';
import Svg, { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import { Colors } from '../theme/Colors';
import type { Place } from './placesOf';

interface Props {
	places: readonly Place[];
	width: number;
	height: number;
	color: string;
	strokeWidth?: number;
	/** How the points are joined; the default curve never goes beyond a price. */
	curve?: CurveFactory;
	/** Fills the area below the curve. */
	isFilled?: boolean;
	/** The point that gets a dot. */
	marked?: Place;
}

export function PriceCurve({
	places,
	width,
	height,
	color,
	strokeWidth = 2,
	curve = curveMonotoneX,
	isFilled = false,
	marked,
}: Props) {
	const x = (place: Place) => place.x;
	const y = (place: Place) => place.y;
	const edge = line<Place>(x, y).curve(curve)([...places]);
	const surface = isFilled && area<Place>(x, height, y).curve(curve)([...places]);
	return (
		<Svg height={height} width={width}>
			{surface && (
				<>
					<Gradient />
					<Path d={surface} fill="url(#gradient)" />
				</>
			)}
			{edge && <Path d={edge} fill="none" stroke={color} strokeWidth={strokeWidth} />}
			{marked && (
				<Circle
					cx={marked.x}
					cy={marked.y}
					fill={Colors.white}
					r={5}
					stroke={Colors.lightblueTwo}
					strokeWidth={2}
				/>
			)}
		</Svg>
	);
}

/** The gradient for `fill="url(#gradient)"`, fading towards the lower edge. */
const Gradient = () => (
	<LinearGradient id="gradient" x1="0" x2="0" y1="0" y2="1">
		<Stop offset="0%" stopColor="rgb(0, 155, 237)" stopOpacity={0.37} />
		<Stop offset="100%" stopColor="rgb(0, 156, 241)" stopOpacity={0.09} />
	</LinearGradient>
);
