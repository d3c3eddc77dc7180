import { onlineManager, type QueryClient, skipToken, useQuery } from '@tanstack/react-query';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { AnywhereSearch } from '../../model/anywhere/AnywhereSearch';
import { airlinesKey } from './airlines';
import { findDestinations } from './findDestinations';

const FRESH = 5 * 60_000;

/** The destinations of a search. Nothing is asked until there is one. */
export const useWildcardTrips = (search: AnywhereSearch | undefined) =>
	useQuery({
		queryKey: ['FLIGHT_SEARCH_WILDCARD', search],
		queryFn: search ? ({ signal, client }) => find(search, signal, client) : skipToken,
		staleTime: FRESH,
		refetchOnWindowFocus: false,
		// Without a connection the screen says so at once, and searches when it is back.
		networkMode: 'always',
		refetchOnReconnect: true,
		retry: (failures) => failures < 3 && onlineManager.isOnline(),
	});

async function find(search: AnywhereSearch, signal: AbortSignal, cache: QueryClient) {
	try {
		const destinations = await findDestinations(search, signal);
		// An open filters sheet may be waiting for them.
		cache.invalidateQueries({ queryKey: airlinesKey });
		return destinations;
	} catch (error) {
		if (!signal.aborted) AnalyticsHelper.handleError('FLIGHT_SEARCH_WILDCARD', error);
		throw error;
	}
}
