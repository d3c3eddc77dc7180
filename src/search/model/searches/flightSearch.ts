import type { FormRecord } from '@/core/backend/encodeData';
import { Passengers } from '@/core/passengers/Passengers';
import {
	type FlightSuggestion,
	getSuggestionAirportCodeOrSlug,
	isSuggestionAnAirport,
	suggestionSubtitleSeparator,
} from '@/core/places/FlightSuggestion';
import {
	mapAirportCodeToSuggestion,
	mapFlightAlertToSuggestions,
} from '@/core/places/makeFlightSuggestion';
import type { RecentFlightSearch } from '@/core/searches/RecentSearch';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import type { FlightSearchParams } from '@/flights/results/model/FlightSearchParams';
import type { SearchForm } from '../form/SearchForm';

/** The search that the flight form describes; undefined while a place is missing. */
export function flightSearchOf(form: SearchForm): FlightSearchParams | undefined {
	const { source, destination, flightsFromDate, flightsToDate, flightsPassengers, fareClass } =
		form;
	return (
		source &&
		destination && {
			srcSuggestion: source,
			dstSuggestion: destination,
			departureDate: flightsFromDate,
			returnDate: flightsToDate,
			passengers: flightsPassengers,
			fareClass,
		}
	);
}

/** A search of the past again: who flies and in which class may come from the form. */
export const repeatedFlightSearch = (
	recent: RecentFlightSearch,
	{ flightsPassengers, fareClass }: SearchForm,
): FlightSearchParams => ({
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
	passengers: recent.passengers ?? flightsPassengers,
	fareClass: recent.fareClass ?? fareClass,
	filters: recent.filters,
});

/** Its prices are of another day: the results look for new ones. */
export function trackedFlightSearch(
	alert: FlightSearchAlert,
	{ fareClass }: SearchForm,
): FlightSearchParams {
	const { src, dst } = mapFlightAlertToSuggestions(alert);
	return {
		srcSuggestion: src,
		dstSuggestion: dst,
		departureDate: alert.depart_date,
		returnDate: alert.return_date ?? undefined,
		passengers: new Passengers(),
		fareClass,
		filters: alert.filters,
		needsUpdate: true,
	};
}

export const recentFlightSearchOf = (search: FlightSearchParams): RecentFlightSearch => ({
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

/** The same search as the site for tickets paid with miles reads it. */
export const milesQueryOf = (search: FlightSearchParams): FormRecord => ({
	from: search.srcSuggestion._slug,
	to: search.dstSuggestion._slug,
	depart: search.departureDate,
	return: search.returnDate ?? undefined,
	fare_class: search.fareClass,
	filters: search.filters ?? undefined,
	...(search.passengers && Passengers.queryParams(search.passengers)),
});
