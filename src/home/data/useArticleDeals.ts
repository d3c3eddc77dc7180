/*
 * Finds a flight and a hotel to go with a newsletter article. The steps form a chain: origin and
 * article give the wanted destination, the fare search for that pair gives the dates, and place
 * and dates together give the hotel request. The hotel query is skipped until both exist, so it
 * needs no other signal to wait for the fare.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useLocationContext } from '@/contexts/location';
import type { HotelSearchRequest } from '@/core/hotels/HotelResult';
import { HotelsAPI } from '@/core/hotels/HotelsAPI';
import { suggestionSubtitleSeparator } from '@/core/places/FlightSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { sortHotels } from '@/hotels/results/model/filters/applyFilters';
import {
	ANYWHERE,
	type Destination,
	destinationOf,
	hotelPlaceOf,
	type Origin,
} from '../model/newsletter/article';
import type { NewsletterItem } from '../model/newsletter/NewsletterItem';
import { perScreen } from './newsletters';
import { useGetFlexibleDateFlight } from './useGetFlexibleDateFlight';

/** The user's current place, or else the home airport. */
function useOrigin(): Origin {
	const airport = useLocationContext()?.airport;
	if (airport) return { code: airport.src, city: airport.city };
	const home = LocalDataStorage.getHomeAirport();
	if (!home) return { code: 'NYC', city: 'New York' };
	const code = home.code ?? home.title;
	const [city] = home.subtitle.split(suggestionSubtitleSeparator);
	// An empty subtitle splits into one empty string, so the code stands in for the city.
	return { code, city: city || code };
}

/** The offers of an article: a fare from the user's place, and a hotel for its dates. */
export function useArticleDeals(item: NewsletterItem) {
	const origin = useOrigin();
	const wanted = destinationOf(item, origin);
	const isAnywhere = wanted.code === ANYWHERE;
	const { wildcardDst, fare, isLoading } = useGetFlexibleDateFlight(origin.code, wanted.code);
	// A destination found by the fare search replaces the place named by the article.
	const place = wildcardDst ? { airport: wildcardDst.airport } : hotelPlaceOf(wanted);
	// After a failed search `fare` still holds dates, though no price, so hotels can be requested
	// anyway.
	const stay = fare && { checkin: fare.departureDate, checkout: fare.returnDate, num_rooms: 1 };
	const hotels = useBestHotel(place && stay && { ...place, ...stay });

	const picked: Destination | undefined = wildcardDst && {
		code: wildcardDst.airport,
		name: wildcardDst.city,
		cityId: hotels.data?.city_id?.toString(),
	};
	// While the fare loads, the hotel query is skipped and doesn't count as loading itself.
	// `isHotelLoading` therefore includes that wait, except for a known destination without a
	// hotel place, where no hotel can follow.
	return {
		origin,
		/** Without a code if no destination was found. */
		destination: picked ?? { ...wanted, code: isAnywhere ? undefined : wanted.code },
		fare,
		hotel: hotels.data,
		isFareLoading: isLoading,
		isHotelLoading: hotels.isLoading || (isLoading && (isAnywhere || place !== undefined)),
	};
}

/** The hotel with the best value for money. */
const useBestHotel = (request: HotelSearchRequest | undefined) =>
	useQuery({
		...perScreen,
		queryKey: ['articleHotel', request],
		queryFn: request
			? async () => {
					const { hotels } = await HotelsAPI.fetchResults(request);
					// A query function must not return undefined, so an empty list gives null.
					return sortHotels(hotels, 'value')[0] ?? null;
				}
			: skipToken,
	});
