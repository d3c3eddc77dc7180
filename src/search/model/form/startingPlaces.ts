import type { FlightSuggestion, FlightSuggestionV1 } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import {
	isNewFlightSuggestionFormat,
	mapAirportCodeToSuggestion,
	mapFlightSuggestionV1ToSuggestion,
} from '@/core/places/makeFlightSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { SearchRouteParams } from '../SearchRouteParams';

const placeOf = (code?: string) => (code ? mapAirportCodeToSuggestion(code) : undefined);

/** The places of a flight that whoever opened the search already knows; links know codes only. */
export const routePlaces = ({ source, src, destination, dst }: SearchRouteParams = {}) => ({
	source: source ?? placeOf(src),
	destination: destination ?? placeOf(dst),
});

/** Where the last flight search left from. */
export const initialRecentDepartureSuggestion = () =>
	restored(LocalDataStorage.getSuggestionFlightsFromAirportNew());

/** Where the user last wanted to fly, unless the same search would leave from there. */
export function initialRecentDestinationSuggestion(): FlightSuggestion | undefined {
	const place = restored(LocalDataStorage.getSuggestionFlightsToAirportNew());
	return place?._slug === initialRecentDepartureSuggestion()?._slug ? undefined : place;
}

/** The city of the last hotel search, or the one that is offered first. */
export const initialHotelCity = (): HotelSuggestion => ({
	objectID: LocalDataStorage.getSuggestionHotelsCityID(),
	city: LocalDataStorage.getSuggestionHotelsDestination(),
});

function restored(stored?: FlightSuggestion | FlightSuggestionV1): FlightSuggestion | undefined {
	if (!stored) return undefined;
	const place = isNewFlightSuggestionFormat(stored)
		? stored
		: mapFlightSuggestionV1ToSuggestion(stored);
	return place._slug ? place : undefined;
}
