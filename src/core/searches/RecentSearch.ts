import type { CarSearchRedirectParams } from '@/core/links/outsideLinks';
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import {
	type FlightSuggestion,
	getSuggestionAirportCodeOrSlug,
	isSuggestionAnAirport,
	suggestionSubtitleSeparator,
} from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { CarSearchParams } from './CarSearchParams';
import type { FlightSearch } from './FlightSearch';
import type { HotelSearch } from './HotelSearch';

export type RecentFlightSearch = {
	/** The code of an airport, or the slug of another place. */
	fromAirportCode: string;
	toAirportCode: string;
	/** Empty when the place has no city. */
	fromAirportCity: string;
	toAirportCity: string;
	/** "YYYY-MM-DD", as `toDate`, which is absent for one-way searches. */
	fromDate: string;
	toDate?: string | null;
	passengers?: PassengerCounts;
	/** Names of places that aren't airports. */
	fromRegionName?: string;
	toRegionName?: string;
	fareClass?: FareClass;
	/** The filters that the user set in the results. */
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

/** A search in the app's own results or on the partner's site. */
export type RecentCarSearch = CarSearchParams | CarSearchRedirectParams;

export type RecentSearch = RecentFlightSearch | RecentHotelSearch | RecentCarSearch;

/** A search as stored on the device. */
export type RecentSearchRecord<Search extends RecentSearch = RecentSearch> = Search & {
	key: string;
	/** When the search was last started. */
	addingTime: string;
};

/** Converts a flight search to its stored form. */
export const recentFlightSearchOf = (search: FlightSearch): RecentFlightSearch => ({
	fromAirportCode: getSuggestionAirportCodeOrSlug(search.srcSuggestion),
	toAirportCode: getSuggestionAirportCodeOrSlug(search.dstSuggestion),
	fromAirportCity: cityOf(search.srcSuggestion),
	toAirportCity: cityOf(search.dstSuggestion),
	fromDate: search.departureDate,
	toDate: search.returnDate,
	passengers: search.passengers,
	fromRegionName: regionOf(search.srcSuggestion),
	toRegionName: regionOf(search.dstSuggestion),
	fareClass: search.fareClass,
});

const cityOf = ({ subtitle }: FlightSuggestion) =>
	subtitle.split(suggestionSubtitleSeparator)[0] ?? '';

const regionOf = (place: FlightSuggestion) =>
	isSuggestionAnAirport(place) ? undefined : place.title;

/** Restores a flight search. Records without passengers or fare class get the given ones. */
export const repeatedFlightSearch = (
	recent: RecentFlightSearch,
	{ passengers, fareClass }: Pick<FlightSearch, 'passengers' | 'fareClass'>,
) => ({
	srcSuggestion: mapAirportCodeToSuggestion(
		recent.fromAirportCode,
		recent.fromRegionName || recent.fromAirportCity,
	),
	dstSuggestion: mapAirportCodeToSuggestion(
		recent.toAirportCode,
		recent.toRegionName || recent.toAirportCity,
	),
	departureDate: recent.fromDate,
	returnDate: recent.toDate ?? undefined,
	passengers: recent.passengers ?? passengers,
	fareClass: recent.fareClass ?? fareClass,
	filters: recent.filters,
});

/** Converts a hotel search to its stored form. */
export const recentHotelSearchOf = ({ city, ...stay }: HotelSearch): RecentHotelSearch => ({
	ID: city.objectID,
	destination_city: city.city,
	checkin_date: stay.checkin,
	checkout_date: stay.checkout,
	rooms: stay.rooms,
	passengers: stay.passengers,
	suggestionCoords: city._geoloc,
});

/** Restores a hotel search. */
export const repeatedHotelSearch = (recent: RecentHotelSearch): HotelSearch => ({
	city: {
		objectID: recent.ID,
		city: recent.destination_city,
		_geoloc: recent.suggestionCoords,
	},
	checkin: recent.checkin_date,
	checkout: recent.checkout_date,
	rooms: recent.rooms,
	passengers: recent.passengers,
});
