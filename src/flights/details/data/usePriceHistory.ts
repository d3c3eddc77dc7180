import { useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import { Cache } from '@/core/storage/Cache';
import { readPricePoints } from '@/flights/results/model/PricePrediction';
import { canBeTracked } from '@/flights/results/model/priceAlert';
import {
	convertPriceHistoryResponse,
	type PriceHistoryPoint,
	type PriceHistoryQuery,
} from '../model/priceHistory';

/**
 * The prices of an itinerary up to today's, in whole US dollars; empty until loaded. Only for
 * single travellers in economy, because the backend records no other prices.
 */
export function usePriceHistory(
	query: PriceHistoryQuery,
	search: Pick<FlightSearch, 'passengers' | 'fareClass'>,
	priceOfToday: number,
): PriceHistoryPoint[] | undefined {
	const isRecorded = canBeTracked(search);
	const { data = [], dataUpdatedAt } = useQuery({
		queryKey: ['FLIGHT_PRICE_HISTORY', query],
		queryFn: () => loadPriceHistory(query),
		enabled: isRecorded,
		// A history that was too short may have grown until the itinerary is opened again.
		staleTime: ({ state }) =>
			state.data?.length ? FlightPriceHistoryCache.EXPIRATION_AGE * 1000 : 0,
	});
	return isRecorded && data.length > 0
		? [...data, { date: dataUpdatedAt, price: priceOfToday }]
		: undefined;
}

/** The prices of past days; empty if there are too few for a chart. */
async function loadPriceHistory(query: PriceHistoryQuery): Promise<PriceHistoryPoint[]> {
	const known = await FlightPriceHistoryCache.get(query);
	if (known) return known;
	const { history } = await Router.requestJSON<{ history: unknown }>('FLIGHT_PRICE_HISTORY', query);
	const points = convertPriceHistoryResponse(readPricePoints(history));
	// Together with today's price there are at least three.
	if (points.length < 2) return [];
	FlightPriceHistoryCache.add(query, points);
	return points;
}

const NAMESPACE = 'com.tarvolin.flightPriceHistory';
const EXPIRATION_AGE = 0.5 * Cache.HOUR;

const cacheKey = ({ from, to, depart, return: comeBack = 'oneway', flights }: PriceHistoryQuery) =>
	from + to + depart + comeBack + flights;

/** Past prices, also stored on the device for after a restart. */
const FlightPriceHistoryCache = {
	EXPIRATION_AGE,

	add: (query: PriceHistoryQuery, points: readonly PriceHistoryPoint[]) =>
		Cache.set(NAMESPACE, cacheKey(query), JSON.stringify(points), EXPIRATION_AGE),

	async get(query: PriceHistoryQuery): Promise<PriceHistoryPoint[] | undefined> {
		const text = await Cache.get(NAMESPACE, cacheKey(query));
		try {
			const points = JSON.parse(text ?? 'null');
			return Array.isArray(points) ? points : undefined;
		} catch {
			return undefined;
		}
	},
};
