/*
 * Turns the latest cached search, for a hotel or a flight, into a hotel request. The two kinds are
 * told apart by a field in the entry: a hotel search is converted by the shared helpers, while a
 * flight search is mapped here from its arrival airport and dates.
 */
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import type { HotelSearchRequest } from '@/core/hotels/HotelResult';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { defaultHotelStayLength } from '@/core/searches/defaultSearchDates';
import { hotelRequestOf } from '@/core/searches/HotelSearch';
import { repeatedHotelSearch } from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';

/** A hotel request with the name of its place in `term`. */
type RecentSuggestionRequestParams = HotelSearchRequest & {
	term: string;
	suggestionCoords?: HotelSuggestion['_geoloc'];
};

/** Requests hotels for the trip of the latest search; null without an upcoming trip. */
export async function getHotelRequestParamsForMostRecentSearch(): Promise<RecentSuggestionRequestParams | null> {
	const { HOTELS, FLIGHTS } = SuggestionsViewType;
	const [search] = await RecentSuggestionsCache.getAll([HOTELS, FLIGHTS], 1);
	if (!search) return null;
	if ('destination_city' in search) {
		const { suggestionCoords } = search;
		return {
			term: search.destination_city,
			...hotelRequestOf(repeatedHotelSearch(search)),
			suggestionCoords,
		};
	}
	if ('fromAirportCode' in search) {
		const { fromDate, toDate } = search;
		// The dates are compared as text, which follows the calendar for "YYYY-MM-DD". One-way
		// trips and returns on the day of departure get the default stay, so 2026-03-11 leads to a
		// checkout on 2026-03-12.
		return {
			term: search.toRegionName || search.toAirportCity,
			airport: search.toAirportCode,
			checkin: fromDate,
			checkout:
				toDate && toDate > fromDate ? toDate : DateAddingDays(fromDate, defaultHotelStayLength),
			num_adults: search.passengers?.adults,
			num_children: search.passengers?.children,
		};
	}
	return null;
}
