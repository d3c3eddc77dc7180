import { unionBy } from '@/core/collections';

export type FlexChartPoint = {
	departureDate: string;
	returnDate: string | null;
	/** Whole US dollars. */
	price: number;
};

/** While a return is being chosen, points stand for returns. */
export const keyDate = ({ departureDate, returnDate }: FlexChartPoint, useReturns: boolean) =>
	useReturns ? returnDate : departureDate;

/** Dates without a time are read in UTC: no day is longer than another. */
export const timeOf = (point: FlexChartPoint, useReturns: boolean) =>
	Date.parse(keyDate(point, useReturns) ?? '');

/** By date, one price each: what stands there already stays. */
export function mergePoints(
	known: readonly FlexChartPoint[],
	added: readonly FlexChartPoint[],
	useReturns: boolean,
): readonly FlexChartPoint[] {
	const dateOf = (point: FlexChartPoint) => keyDate(point, useReturns) ?? '';
	const merged = unionBy(known, added, dateOf);
	if (merged.length === known.length) return known;
	return merged.sort((one, other) => (dateOf(one) < dateOf(other) ? -1 : 1));
}
