import { Passengers } from '@/core/passengers/Passengers';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { type HotelSearch, hotelSearchIn } from './HotelSearch';
import { lastHotelCity } from './lastHotelSearch';

/** A hotel search as links tell it. Whatever is absent is as in the last search. */
export interface HotelSearchParams {
	initialCityID?: number;
	initialCityName?: string;
	/** "YYYY-MM-DD", as `initialCheckoutDate`. */
	initialCheckinDate?: string;
	initialCheckoutDate?: string;
	rooms?: number;
	adults?: number;
	children?: number;
	/** Where the city lies. */
	suggestionCoords?: HotelSuggestion['_geoloc'];
}

/** Reads the last search from the device: only for opening a screen, or another tab's search would change it. */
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
