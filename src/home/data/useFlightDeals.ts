import { useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { reportError } from '@/core/errors';
import { type FlightDealsRequest, readDeals, type SentDeals } from '../model/deals/FlightDeal';

/** The deals for one question; they stay as they are until somebody asks again. */
export const useFlightDeals = (params: FlightDealsRequest) =>
	useQuery({
		queryKey: ['FLIGHT_DEALS', params],
		async queryFn({ signal }) {
			try {
				return readDeals(await Router.requestJSON<SentDeals>('FLIGHT_DEALS', params, signal));
			} catch (error) {
				reportError('RequestType.FLIGHT_DEALS', error);
				throw error;
			}
		},
		retry: 3,
		retryDelay: 5000,
		refetchOnMount: false,
		refetchOnWindowFocus: false,
		retryOnMount: false,
	});
