import { Router } from '@/core/backend/Router';
import {
	convertPriceHistoryResponse,
	type PriceObservation,
} from '../../model/priceHistory/convertPriceHistoryResponse';
import type { PriceHistoryPoint } from '../../model/priceHistory/PriceHistoryPoint';
import type { PriceHistoryQuery } from '../../model/priceHistory/PriceHistoryQuery';
import { FlightPriceHistoryCache } from './FlightPriceHistoryCache';

/** What the itinerary cost on the days before; nothing where that is too little to draw. */
export async function loadPriceHistory(query: PriceHistoryQuery): Promise<PriceHistoryPoint[]> {
	const known = await FlightPriceHistoryCache.get(query);
	if (known) return known;
	const { history = [] } = await Router.requestJSON<{ history: PriceObservation[] }>(
		'FLIGHT_PRICE_HISTORY',
		query,
	);
	const points = convertPriceHistoryResponse(history);
	// The price of today makes them three.
	if (points.length < 2) return [];
	FlightPriceHistoryCache.add(query, points);
	return points;
}
