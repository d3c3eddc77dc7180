import { area, curveMonotoneX, line } from 'd3-shape';
import { type FlexChartPoint, keyDate } from './FlexChartPoint';

/** Above the highest price, in points. */
const INSET = 15;

export type Size = { width: number; height: number };
export type Place = { x: number; y: number };

/** Dates without a time are read in UTC: no day is longer than another. */
export const timeOf = (point: FlexChartPoint, useReturns: boolean) =>
	Date.parse(keyDate(point, useReturns) ?? '');

/** Where the prices lie: dates from edge to edge, prices from 0 at the bottom. */
export function placesOf(
	points: readonly FlexChartPoint[],
	useReturns: boolean,
	{ width, height }: Size,
): Place[] {
	const times = points.map((point) => timeOf(point, useReturns));
	const first = times[0] ?? 0;
	const span = (times.at(-1) ?? first) - first;
	const highest = Math.max(1, ...points.map(({ price }) => price));
	return points.map(({ price }, index) => ({
		x: (((times[index] ?? first) - first) / (span || 1)) * width,
		y: height - (price / highest) * (height - INSET),
	}));
}

/** The paths of the curve and of what lies below it. The curve never overshoots a price. */
export const curveOf = (places: Place[], { height }: Size) => ({
	line:
		line<Place>()
			.x(({ x }) => x)
			.y(({ y }) => y)
			.curve(curveMonotoneX)(places) ?? '',
	area:
		area<Place>()
			.x(({ x }) => x)
			.y0(height)
			.y1(({ y }) => y)
			.curve(curveMonotoneX)(places) ?? '',
});
