import { type FlexChartPoint, timeOf } from '@/search/model/dates/flexPrices';
import { placesOf } from '@/ui/charts/placesOf';

/** Where the prices lie: dates from edge to edge, prices from 0 at the bottom. */
export const flexPlaces = (
	points: readonly FlexChartPoint[],
	useReturns: boolean,
	size: { width: number; height: number },
) =>
	placesOf(
		points.map((point) => ({ time: timeOf(point, useReturns), price: point.price })),
		{ ...size, top: 15 },
	);
