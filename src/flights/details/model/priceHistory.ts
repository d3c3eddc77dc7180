/** The itinerary whose past prices are asked for. */
export type PriceHistoryQuery = {
	/** Airport codes of the way out, up to where the traveller ends it. */
	from: string;
	to: string;
	/** "YYYY-MM-DD", as `return`; that one is absent one way. */
	depart: string;
	return?: string;
	/** "AA100-BA5,BA6" */
	flights: string;
};

/** What an itinerary cost on one day. */
export interface PriceHistoryPoint {
	/** Milliseconds since the epoch. */
	date: number;
	/** Whole US dollars. */
	price: number;
}

/** A price that the backend has seen. */
export interface PriceObservation {
	/** Seconds since the epoch. */
	time: number;
	/** US cents. */
	price: number;
}

const DAY = 86_400;
/** Seconds: what was seen within them is the price of today. */
const MINIMUM_AGE = 300;

/**
 * One price for each day, in UTC, from the first observation to yesterday: the median of what was seen,
 * or that of the day before where nobody looked. Today has a price only when one was seen.
 */
export function convertPriceHistoryResponse(
	observations: readonly PriceObservation[],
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

/** Of an even number the upper one of the middle two. */
const medianOf = (prices: number[]) =>
	prices.sort((one, other) => one - other)[Math.floor(prices.length / 2)] ?? 0;
