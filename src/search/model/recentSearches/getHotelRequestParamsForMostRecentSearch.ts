import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { defaultHotelStayLength } from '@/core/searches/defaultSearchDates';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';

/** A hotel request, and the name of its place in `term`. */
type RecentSuggestionRequestParams = {
	term: string;
	/** One of the two says where. */
	airport?: string;
	city_id?: number;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	num_rooms?: number;
	num_adults?: number;
	num_children?: number;
	suggestionCoords?: HotelSuggestion['_geoloc'];
};

/** Hotels for the trip that the user last looked for; null when there is none ahead. */
export async function getHotelRequestParamsForMostRecentSearch(): Promise<RecentSuggestionRequestParams | null> {
	const { HOTELS, FLIGHTS } = SuggestionsViewType;
	const [search] = await RecentSuggestionsCache.getAll([HOTELS, FLIGHTS], 1);
	if (!search) return null;
	if ('destination_city' in search) {
		return {
			term: search.destination_city,
			city_id: Number.parseInt(search.ID, 10),
			checkin: search.checkin_date,
			checkout: search.checkout_date,
			num_rooms: search.rooms,
			num_adults: search.passengers.adults,
			num_children: search.passengers.children,
			suggestionCoords: search.suggestionCoords,
		};
	}
	if ('fromAirportCode' in search) {
		const { fromDate, toDate } = search;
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
