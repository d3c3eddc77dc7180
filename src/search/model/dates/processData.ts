/*
 * Flattens a reply's nested entries into chart points, skipping entries without a departure date
 * or a numeric price.
 */
import type { FlexChartPoint } from './FlexChartPoint';
import type { FlexReply } from './FlexReply';

/** The prices of a reply, without the entries that hold none. */
export function processData(reply: FlexReply, useReturns: boolean): FlexChartPoint[] {
	const entries = (useReturns ? reply.return : reply.depart) ?? [];
	return entries.flatMap((entry) => {
		if (!Array.isArray(entry) || entry.length !== 2) return [];
		const [[departureDate, returnDate] = [], [cents] = []] = entry;
		if (!departureDate || typeof cents !== 'number') return [];
		// Rounds down to whole dollars: 12399 cents become 123.
		return [{ departureDate, returnDate: returnDate ?? null, price: Math.floor(cents / 100) }];
	});
}
