import { useIsFocused } from '@react-navigation/native';
import { skipToken, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { HotelsAPI } from '@/core/hotels/HotelsAPI';
import type { SectionSettings } from '../model/dashboard/SectionSettings';
import { getHotelRequestParamsForMostRecentSearch } from '../model/deals/getHotelRequestParamsForMostRecentSearch';

/** The trip of the latest search, read each time the dashboard comes to the front. */
function useNextTrip() {
	const { data } = useQuery({
		queryKey: ['nextTrip'],
		queryFn: getHotelRequestParamsForMostRecentSearch,
		// A dashboard behind the screen of a link has to wait.
		enabled: useIsFocused(),
	});
	return data ?? undefined;
}

type Trip = NonNullable<Awaited<ReturnType<typeof getHotelRequestParamsForMostRecentSearch>>>;

/**
 * Undefined if there are no hotels for the trip. While hotels for a new trip load, only `hotels` is
 * missing.
 */
export function useHotelsFor(trip: Trip | undefined, queryParams: SectionSettings['queryParams']) {
	const request = trip && { ...trip, term: undefined, ...queryParams };
	const limit = Number(queryParams?.limit) || undefined;
	const { data: hotels, status } = useQuery({
		queryKey: ['HOTEL_SEARCH', request],
		queryFn: request
			? async () => {
					// Keep the reply that the search tab has preloaded.
					const reply = await HotelsAPI.fetchResults(request, { clearCache: false });
					if (reply.hotels.length === 0) throw new Error(reply.message);
					return reply.hotels.slice(0, limit);
				}
			: skipToken,
		staleTime: Number.POSITIVE_INFINITY,
	});

	// Show placeholders only after a search with results: the next one may find no hotels.
	const [hadHotels, setHadHotels] = useState(false);
	const hasHotels = status === 'pending' ? hadHotels : status === 'success';
	if (hasHotels !== hadHotels) setHadHotels(hasHotels);
	return trip && hasHotels ? { trip, hotels } : undefined;
}

/** Hotels for the next trip; undefined without a trip or hotels. */
export const useHotelDeals = (queryParams: SectionSettings['queryParams']) =>
	useHotelsFor(useNextTrip(), queryParams);
