import { useQuery } from '@tanstack/react-query';
import { HotelsAPI } from '@/core/hotels/HotelsAPI';
import { requestHotelHints } from '@/core/places/placeHints';
import { type HotelSearch, hotelRequestOf, hotelSearchIn } from '@/core/searches/HotelSearch';
import type { Trip } from '@/core/trip/Trip';

/** The hotel search for a trip, once its city is known. Loads the first results in advance. */
export function useHotelsAtDestination(trip: Trip, isWanted: boolean) {
	const departTrip = trip.getDepartTrip() ?? trip;
	const city = departTrip.getDstCityName();
	const [checkin, checkout] = [departTrip, trip].map((way) => way.getDepartureDate().slice(0, 10));
	const { data } = useQuery({
		queryKey: ['HOTELS_AT_DESTINATION', city, checkin, checkout],
		async queryFn({ signal }): Promise<HotelSearch | null> {
			const [place] = await requestHotelHints(city, signal, 1);
			if (!place) return null;
			// On a one-way trip both dates are the same, and the search adds a night.
			const search = hotelSearchIn(place, checkin, checkout);
			HotelsAPI.fetchResults(hotelRequestOf(search), { clearCache: false }).catch(() => {});
			return search;
		},
		enabled: isWanted,
		staleTime: Number.POSITIVE_INFINITY,
	});
	return data ?? undefined;
}
