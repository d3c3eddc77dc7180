import type { HotelSearchDescription } from '@/core/analytics/ecommerce/hotelItems';
import { DateAddingDays, IsDateFromPast } from '@/core/dates/dayPredicates';
import type { HotelLocation, HotelSearchRequest } from '@/core/hotels/HotelResult';
import {
	DEFAULT_NUMBER_OF_HOTELS_ADULTS,
	type PassengerCounts,
	Passengers,
} from '@/core/passengers/Passengers';
import { defaultHotelStayLength } from '@/core/searches/defaultSearchDates';
import type { RecentHotelSearch } from '@/core/searches/RecentSearch';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

export const DEFAULT_NUMBER_OF_ROOMS = 1;

/** What the hotel results can be opened with. Whatever is absent is as in the last hotel search. */
export interface HotelSearchParams {
	initialCityID?: number;
	initialCityName?: string;
	/** "YYYY-MM-DD", as `initialCheckoutDate`. */
	initialCheckinDate?: string;
	initialCheckoutDate?: string;
	rooms?: number;
	adults?: number;
	children?: number;
	/** Where the city lies, if the opener knows it. */
	suggestionCoords?: HotelLocation;
	showMap?: boolean;
}

/** One hotel search: where, when and for whom. */
export interface HotelSearch {
	cityID: number;
	cityName: string;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	numberOfRooms: number;
	passengers: PassengerCounts;
	suggestionCoords?: HotelLocation;
}

/** Reads the last search from the device: only for opening a screen, or another tab's search would change it. */
export function hotelSearchOf(params: HotelSearchParams = {}): HotelSearch {
	const { adults = DEFAULT_NUMBER_OF_HOTELS_ADULTS, children } = params;
	return {
		cityID:
			params.initialCityID ?? Number.parseInt(LocalDataStorage.getSuggestionHotelsCityID(), 10),
		cityName: params.initialCityName ?? LocalDataStorage.getSuggestionHotelsDestination(),
		...stayOf(
			params.initialCheckinDate ?? LocalDataStorage.getSuggestionHotelsCheckinDate(),
			params.initialCheckoutDate ?? LocalDataStorage.getSuggestionHotelsCheckoutDate(),
		),
		numberOfRooms: params.rooms ?? DEFAULT_NUMBER_OF_ROOMS,
		passengers: new Passengers(adults, children),
		suggestionCoords: params.suggestionCoords,
	};
}

/** Nobody arrives yesterday, or leaves before the first night. */
function stayOf(from?: string, to?: string) {
	const isAhead = from !== undefined && !IsDateFromPast(from);
	const checkin = isAhead ? from : DateAddingDays(undefined, 0);
	const checkout =
		isAhead && to !== undefined && to > from ? to : DateAddingDays(checkin, defaultHotelStayLength);
	return { checkin, checkout };
}

/** The search as the device remembers it. */
export const recentSearchOf = (search: HotelSearch): RecentHotelSearch => ({
	ID: String(search.cityID),
	destination_city: search.cityName,
	checkin_date: search.checkin,
	checkout_date: search.checkout,
	rooms: search.numberOfRooms,
	passengers: search.passengers,
	suggestionCoords: search.suggestionCoords,
});

export const hotelRequestOf = (search: HotelSearch) => ({
	city_id: search.cityID,
	...stayRequestOf(search),
});

/** When and for whom, as every hotel request says it. */
export const stayRequestOf = (search: HotelSearch) =>
	({
		checkin: search.checkin,
		checkout: search.checkout,
		num_rooms: search.numberOfRooms,
		num_adults: search.passengers.adults,
		num_children: search.passengers.children,
	}) satisfies HotelSearchRequest;

/** What analytics say of the search in which a hotel was seen. */
export const searchMetadataOf = (search: HotelSearch): HotelSearchDescription => ({
	cityName: search.cityName,
	fromDate: search.checkin,
	toDate: search.checkout,
	numberOfRooms: search.numberOfRooms,
});
