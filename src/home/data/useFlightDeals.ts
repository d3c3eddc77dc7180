/*
 * Fetches flight deals and caches them by their request parameters, so another origin or count
 * gets its own entry.
 */
import { useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { retryWhileConnected } from '@/queries/retries';
import { type FlightDealsRequest, readDeals } from '../model/deals/FlightDeal';

/** Flight deals, loaded once. They reload when the connection returns or through `refetch`. */
export const useFlightDeals = (params: FlightDealsRequest) =>
	useQuery({
		queryKey: ['FLIGHT_DEALS', params],
		// `readDeals` leaves out incomplete deals and repeated flights before the reply enters the
		// cache.
		queryFn: async ({ signal }) =>
			readDeals(await Router.requestJSON('FLIGHT_DEALS', params, signal)),
		meta: { reportAs: 'RequestType.FLIGHT_DEALS' },
		retry: retryWhileConnected,
		retryDelay: 5000,
		refetchOnMount: false,
		refetchOnReconnect: true,
		refetchOnWindowFocus: false,
		retryOnMount: false,
	});
