/*
 * Describes the query that loads the offers for a car search. The request is prepared once and
 * serves both the cache key and the call, so the key follows what is actually sent.
 */
import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import { type CarSearchReply, type FoundCars, readFoundCars } from '../model/CarOffer';
import { carRequestOf } from '../model/results/carSearch';

export function carSearchQuery(search: CarSearchParams) {
	const request = carRequestOf(search);
	const { dropoff, pickup, cust_country_code } = request;
	return queryOptions({
		queryKey: [
			'carSearch',
			...[dropoff, pickup].flatMap(({ location, date, time }) => [location, date, time]),
			cust_country_code,
		],
		queryFn({ signal }) {
			// Thrown in here, the missing location becomes an error of the query and doesn't break
			// the building of its options.
			if (!request.pickup.location) throw new Error('No pickup location');
			return findCars(request, signal);
		},
		meta: { reportAs: 'useCarSearchAPI' },
		// Offers are soon outdated, so returning to a search loads new ones.
		gcTime: 0,
		refetchOnWindowFocus: false,
	});
}

async function findCars(
	request: ReturnType<typeof carRequestOf>,
	signal: AbortSignal,
): Promise<FoundCars> {
	const reply = acceptReply(
		await Router.requestJSON<CarSearchReply>('CAR_SEARCH', request, signal),
	);
	// An empty list passes as a search that found nothing; only an absent one is an error.
	if (!reply.results) throw new Error('No results');
	return readFoundCars(reply);
}
