import type { FlexChartPoint } from '@/search/model/dates/flexPrices';
import { PriceCurve } from '@/ui/charts/PriceCurve';
import { flexPlaces } from './flexPlaces';

interface Props {
	points: readonly FlexChartPoint[];
	useReturns: boolean;
	size: { width: number; height: number };
}

/** Apart from the chart, so that a moving finger draws nothing of it again. */
export const FlexCurve = ({ points, useReturns, size }: Props) => (
	<PriceCurve
		color="#2f8fcd"
		height={size.height}
		isFilled
		places={flexPlaces(points, useReturns, size)}
		strokeWidth={1}
		width={size.width}
	/>
);
