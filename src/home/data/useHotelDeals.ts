import { useFocusEffect } from '@react-navigation/native';
import { skipToken, useQuery } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { HotelsAPI } from '@/core/hotels/HotelsAPI';
import type { SectionSettings } from '../model/dashboard/SectionSettings';
import { getHotelRequestParamsForMostRecentSearch } from '../model/deals/getHotelRequestParamsForMostRecentSearch';

/** The trip that was searched for last, looked up at each visit. */
function useNextTrip() {
	const { data, refetch } = useQuery({
		queryKey: ['nextTrip'],
		queryFn: getHotelRequestParamsForMostRecentSearch,
		// A dashboard that lies beneath what a link has opened asks for nothing.
		enabled: false,
	});
	useFocusEffect(
		useCallback(() => {
			refetch();
		}, [refetch]),
	);
	return data ?? undefined;
}

type Trip = NonNullable<Awaited<ReturnType<typeof getHotelRequestParamsForMostRecentSearch>>>;

/** Nothing unless there are hotels for the trip; while those for another one are on their way, `hotels` is absent. */
export function useHotelsFor(trip: Trip | undefined, queryParams: SectionSettings['queryParams']) {
	const request = trip && { ...trip, term: undefined, ...queryParams };
	const limit = Number(queryParams?.limit) || undefined;
	const { data: hotels, status } = useQuery({
		queryKey: ['HOTEL_SEARCH', request],
		queryFn: request
			? async () => {
					// The reply that the search tab has asked for ahead stays.
					const reply = await HotelsAPI.fetchResults(request, { clearCache: false });
					if (reply.hotels.length === 0) throw new Error(reply.message);
					return reply.hotels.slice(0, limit);
				}
			: skipToken,
		staleTime: Number.POSITIVE_INFINITY,
	});

	// Nobody should see hotels coming that may never come: only the place of earlier ones is kept.
	const [hadHotels, setHadHotels] = useState(false);
	const hasHotels = status === 'pending' ? hadHotels : status === 'success';
	if (hasHotels !== hadHotels) setHadHotels(hasHotels);
	return trip && hasHotels ? { trip, hotels } : undefined;
}

/** Hotels for the next trip, if there is one and there are any. */
export const useHotelDeals = (queryParams: SectionSettings['queryParams']) =>
	useHotelsFor(useNextTrip(), queryParams);
