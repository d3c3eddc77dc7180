import type { PricePoint } from '@/flights/results/model/PricePrediction';

/** The itinerary to request past prices for. */
export type PriceHistoryQuery = {
	/** Airport codes of the departure, up to where the traveller ends it. */
	from: string;
	to: string;
	/** "YYYY-MM-DD", like `return`, which is absent on one-way trips. */
	depart: string;
	return?: string;
	/** "AA100-BA5,BA6" */
	flights: string;
};

/** The price of an itinerary on one day. */
export interface PriceHistoryPoint {
	/** Milliseconds since the epoch. */
	date: number;
	/** Whole US dollars. */
	price: number;
}

const DAY = 86_400;
/** Seconds. Newer observations count as the current price. */
const MINIMUM_AGE = 300;

/**
 * One price per day (UTC), from the first observation to yesterday: the median of the day, or the
 * price of the day before if there is none. Today is included only if it has an observation.
 */
export function convertPriceHistoryResponse(
	observations: readonly PricePoint[],
	now = Date.now(),
): PriceHistoryPoint[] {
	const seconds = now / 1000;
	const pricesByDay = new Map<number, number[]>();
	for (const { time, price } of observations) {
		if (seconds - time <= MINIMUM_AGE) continue;
		const day = Math.floor(time / DAY);
		pricesByDay.set(day, [...(pricesByDay.get(day) ?? []), Math.floor(price / 100)]);
	}
	const today = Math.floor(seconds / DAY);
	const points: PriceHistoryPoint[] = [];
	let lastPrice = 0;
	for (let day = Math.min(...pricesByDay.keys()); day <= today; day++) {
		const prices = pricesByDay.get(day);
		if (!prices && day === today) break;
		if (prices) lastPrice = medianOf(prices);
		points.push({ date: day * DAY * 1000, price: lastPrice });
	}
	return points;
}

/** For an even number of prices, the upper one of the middle two. */
const medianOf = (prices: number[]) =>
	prices.sort((one, other) => one - other)[Math.floor(prices.length / 2)] ?? 0;
