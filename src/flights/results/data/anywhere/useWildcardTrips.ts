import { onlineManager, type QueryClient, skipToken, useQuery } from '@tanstack/react-query';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { MapArea } from '@/core/maps/MapHelpers';
import { NOTHING_FOUND } from '../../model/anywhere/Destination';
import type { WildcardRequest } from '../../model/anywhere/wildcardRequest';
import { airlinesKey } from './airlines';
import { findDestinations } from './findDestinations';

const FRESH = 5 * 60_000;

/** Whoever has waited half a minute, or read that there is nothing, isn't kept waiting for the same again. */
const finalAnswers = ['Timeout', NOTHING_FOUND];

/** The destinations of a search, all over the world or within an area. Nothing is asked until there is one. */
export const useWildcardTrips = (request: WildcardRequest | undefined, area?: MapArea) =>
	useQuery({
		queryKey: ['FLIGHT_SEARCH_WILDCARD', request, area],
		queryFn: request ? ({ signal, client }) => find(request, area, signal, client) : skipToken,
		staleTime: FRESH,
		refetchOnWindowFocus: false,
		// Without a connection the screen says so at once, and searches when it is back.
		networkMode: 'always',
		refetchOnReconnect: true,
		retry: (failures, { message }) =>
			failures < 3 && onlineManager.isOnline() && !finalAnswers.includes(message),
	});

async function find(
	request: WildcardRequest,
	area: MapArea | undefined,
	signal: AbortSignal,
	cache: QueryClient,
) {
	try {
		const destinations = await findDestinations(request, area, signal);
		// An open filters sheet may be waiting for them.
		cache.invalidateQueries({ queryKey: airlinesKey });
		return destinations;
	} catch (error) {
		if (!signal.aborted) AnalyticsHelper.handleError('FLIGHT_SEARCH_WILDCARD', error);
		throw error;
	}
}
