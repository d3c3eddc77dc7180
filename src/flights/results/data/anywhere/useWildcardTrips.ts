import { type QueryClient, skipToken, useQuery } from '@tanstack/react-query';
import { BackendRefusal } from '@/core/backend/ApiResponse';
import type { MapArea } from '@/core/maps/MapHelpers';
import { retryUnlessSilent } from '@/queries/retries';
import { NOTHING_FOUND } from '../../model/anywhere/Destination';
import type { WildcardRequest } from '../../model/anywhere/wildcardRequest';
import { airlinesKey } from './airlines';
import { findDestinations } from './findDestinations';

const FRESH = 5 * 60_000;

/** The destinations of a search, in an area or the whole world. Waits while there is no request. */
export const useWildcardTrips = (request: WildcardRequest | undefined, area?: MapArea) =>
	useQuery({
		queryKey: ['FLIGHT_SEARCH_WILDCARD', request, area],
		queryFn: request ? ({ signal, client }) => find(request, area, signal, client) : skipToken,
		staleTime: FRESH,
		refetchOnWindowFocus: false,
		meta: { reportAs: 'FLIGHT_SEARCH_WILDCARD' },
		retry: (failures, error) => !isAnswer(error) && retryUnlessSilent(failures, error),
	});

/** Whether the backend has answered, and would say the same again. */
const isAnswer = (error: Error) =>
	error.message === NOTHING_FOUND || error instanceof BackendRefusal;

async function find(
	request: WildcardRequest,
	area: MapArea | undefined,
	signal: AbortSignal,
	cache: QueryClient,
) {
	const destinations = await findDestinations(request, area, signal);
	// Shows new airlines in a filters sheet that is already open.
	cache.invalidateQueries({ queryKey: airlinesKey });
	return destinations;
}
