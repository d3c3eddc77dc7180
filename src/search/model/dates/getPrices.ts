import { type FlexChartPoint, keyDate } from './FlexChartPoint';

export type DayPrice = {
	/** Whole US dollars. */
	price: number;
	/** Among the cheapest fifth. */
	isLow: boolean;
};

export type DayPrices = Readonly<Record<string, DayPrice>>;

/** What the calendar writes below its days. */
export function getPrices(points: readonly FlexChartPoint[], useReturns: boolean): DayPrices {
	const sorted = points.map(({ price }) => price).sort((one, other) => one - other);
	const highestLow = sorted[Math.floor(sorted.length / 5)] ?? 0;
	return Object.fromEntries(
		points.map((point) => [
			keyDate(point, useReturns),
			{ price: point.price, isLow: point.price <= highestLow },
		]),
	);
}
