import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';
import { curveOf, placesOf, type Size } from '../../../model/dates/chartShape';
import type { FlexChartPoint } from '../../../model/dates/FlexChartPoint';

interface Props {
	points: readonly FlexChartPoint[];
	useReturns: boolean;
	size: Size;
}

/** Apart from the chart, so that a moving finger draws nothing of it again. */
export function FlexCurve({ points, useReturns, size }: Props) {
	const { line, area } = curveOf(placesOf(points, useReturns, size), size);
	return (
		<Svg height={size.height} width={size.width}>
			<LinearGradient id="gradient" x1="0" x2="0" y1="0" y2="1">
				<Stop offset="0" stopColor="rgb(0, 155, 237)" stopOpacity={0.37} />
				<Stop offset="1" stopColor="rgb(0, 156, 241)" stopOpacity={0.09} />
			</LinearGradient>
			<Path d={area} fill="url(#gradient)" />
			<Path d={line} fill="none" stroke="#2f8fcd" strokeWidth={1} />
		</Svg>
	);
}
