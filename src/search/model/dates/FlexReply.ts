import type { FlexChartPoint } from './FlexChartPoint';

/** Departure and, for round trips, return; then the price in US cents, null when nothing is known. */
export type FlexEntry = [dates: string[], prices: (number | null)[]];

export type FlexReply = {
	/** Both dates moved together. */
	depart?: FlexEntry[];
	/** The same departure with other returns. */
	return?: FlexEntry[];
};

/** The prices of a reply, without the entries that hold none and the days that can't be chosen any more. */
export function processData(
	reply: FlexReply,
	useReturns: boolean,
	today: string,
): FlexChartPoint[] {
	const entries = (useReturns ? reply.return : reply.depart) ?? [];
	return entries.flatMap((entry) => {
		if (!Array.isArray(entry) || entry.length !== 2) return [];
		const [[departureDate, returnDate] = [], [cents] = []] = entry;
		if (!departureDate || departureDate < today || typeof cents !== 'number') return [];
		return [{ departureDate, returnDate: returnDate ?? null, price: Math.floor(cents / 100) }];
	});
}
