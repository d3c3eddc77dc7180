import { useQuery } from '@tanstack/react-query';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { PriceHistoryPoint } from '../../model/priceHistory/PriceHistoryPoint';
import type { PriceHistoryQuery } from '../../model/priceHistory/PriceHistoryQuery';
import { FlightPriceHistoryCache } from './FlightPriceHistoryCache';
import { loadPriceHistory } from './loadPriceHistory';

/**
 * The prices of an itinerary up to that of today, in whole US dollars; none while they aren't known.
 * Only for a single traveller: the backend has watched no other price.
 */
export function usePriceHistory(
	query: PriceHistoryQuery,
	passengers: PassengerCounts,
	priceOfToday: number,
): PriceHistoryPoint[] | undefined {
	const { data = [], dataUpdatedAt } = useQuery({
		queryKey: ['FLIGHT_PRICE_HISTORY', query],
		queryFn: () => loadPriceHistory(query),
		enabled: Passengers.getTotalPassengersNumber(passengers) === 1,
		retry: false,
		staleTime: FlightPriceHistoryCache.EXPIRATION_AGE * 1000,
	});
	return data.length > 0 ? [...data, { date: dataUpdatedAt, price: priceOfToday }] : undefined;
}
