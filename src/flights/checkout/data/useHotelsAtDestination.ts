import { useQuery } from '@tanstack/react-query';
import { HotelsAPI } from '@/core/hotels/HotelsAPI';
import { requestHotelHints } from '@/core/places/placeHints';
import type { Trip } from '@/core/trip/Trip';
import {
	type HotelSearchParams,
	hotelRequestOf,
	hotelSearchOf,
} from '@/hotels/results/model/HotelSearch';

/** The hotel search for the time of a trip, as soon as its city is known. Its first results are on their way then. */
export function useHotelsAtDestination(trip: Trip, isWanted: boolean) {
	const wayOut = trip.getDepartTrip() ?? trip;
	const city = wayOut.getDstCityName();
	const [checkin, checkout] = [wayOut, trip].map((way) => way.getDepartureDate().slice(0, 10));
	const { data } = useQuery({
		queryKey: ['HOTELS_AT_DESTINATION', city, checkin, checkout],
		async queryFn({ signal }): Promise<HotelSearchParams | null> {
			const [place] = await requestHotelHints(city, signal, 1);
			if (!place) return null;
			const search = {
				initialCityID: Number.parseInt(place.objectID, 10),
				initialCityName: place.city,
				initialCheckinDate: checkin,
				// After a flight one way the same day: the search makes a night of it.
				initialCheckoutDate: checkout,
				suggestionCoords: place._geoloc,
			};
			const request = hotelRequestOf(hotelSearchOf(search));
			HotelsAPI.fetchResults(request, { clearCache: false }).catch(() => {});
			return search;
		},
		enabled: isWanted,
		staleTime: Number.POSITIVE_INFINITY,
		retry: false,
	});
	return data ?? undefined;
}
