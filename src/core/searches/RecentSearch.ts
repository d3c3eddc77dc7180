import type { CarSearchRedirectParams } from '@/core/links/outsideLinks';
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { CarSearchParams } from './CarSearchParams';

export type RecentFlightSearch = {
	/** The code of an airport, the slug of any other place. */
	fromAirportCode: string;
	toAirportCode: string;
	/** Empty when the place has none. */
	fromAirportCity: string;
	toAirportCity: string;
	/** "YYYY-MM-DD", as `toDate`; that one is absent one way. */
	fromDate: string;
	toDate?: string | null;
	passengers?: PassengerCounts;
	/** Names of places that are no airports. */
	fromRegionName?: string;
	toRegionName?: string;
	fareClass?: FareClass;
	/** What the user has filtered by in the results. */
	filters?: FlightFilterSet | null;
};

export type RecentHotelSearch = {
	/** The city's id. */
	ID: string;
	destination_city: string;
	/** "YYYY-MM-DD", as `checkout_date`. */
	checkin_date: string;
	checkout_date: string;
	rooms: number;
	passengers: PassengerCounts;
	suggestionCoords?: HotelSuggestion['_geoloc'];
};

/** In the app's own results, or on the partner's site. */
export type RecentCarSearch = CarSearchParams | CarSearchRedirectParams;

export type RecentSearch = RecentFlightSearch | RecentHotelSearch | RecentCarSearch;

/** A search as the device remembers it. */
export type RecentSearchRecord<Search extends RecentSearch = RecentSearch> = Search & {
	key: string;
	/** When it was last started. */
	addingTime: string;
};
