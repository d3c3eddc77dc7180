import { Passengers } from '@/core/passengers/Passengers';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { type HotelSearch, hotelSearchIn } from './HotelSearch';
import { lastHotelCity } from './lastHotelSearch';

/** A hotel search from a link. Absent fields are taken from the last search. */
export interface HotelSearchParams {
	initialCityID?: number;
	initialCityName?: string;
	/** "YYYY-MM-DD", as `initialCheckoutDate`. */
	initialCheckinDate?: string;
	initialCheckoutDate?: string;
	rooms?: number;
	adults?: number;
	children?: number;
	/** Position of the city. */
	suggestionCoords?: HotelSuggestion['_geoloc'];
}

/**
 * Reads the last search from the device. Call it only when a screen opens: a search in another tab
 * changes the result.
 */
export function hotelSearchOf(params: HotelSearchParams = {}): HotelSearch {
	const last = lastHotelCity();
	const search = hotelSearchIn(
		{
			objectID: params.initialCityID?.toString() ?? last.objectID,
			city: params.initialCityName ?? last.city,
			_geoloc: params.suggestionCoords,
		},
		params.initialCheckinDate ?? LocalDataStorage.getSuggestionHotelsCheckinDate(),
		params.initialCheckoutDate ?? LocalDataStorage.getSuggestionHotelsCheckoutDate(),
	);
	const { rooms = search.rooms, adults = search.passengers.adults, children } = params;
	return { ...search, rooms, passengers: new Passengers(adults, children) };
}
