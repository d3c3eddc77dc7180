import type { AirportInfo } from '@/core/location/LocationValue';
import {
	type FlightSuggestion,
	isSuggestionAnAirport,
	suggestionSubtitleSeparator,
} from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { isSamePlace } from '@/core/searches/FlightSearch';
import type { PickedPlace } from '@/core/searches/SuggestionProps';

/** The picked row as a place for flights; null if it isn't one. */
export function convertMetaTypeToSuggestion({ type, meta }: PickedPlace): FlightSuggestion | null {
	if (type === 'nearest') {
		return { ...mapAirportCodeToSuggestion(meta.src, meta.city), title: meta.name };
	}
	return 'objectID' in meta ? null : { image: null, ...meta };
}

/** The picked row as a city with hotels; null if it isn't one. */
export function convertMetaTypeToHotelSuggestion({
	type,
	meta,
}: PickedPlace): HotelSuggestion | null {
	if (type === 'nearest') return mapAirportToHotelCity(meta);
	return 'objectID' in meta ? meta : null;
}

/** The city of the nearest airport; null when it has no hotels. */
export function mapAirportToHotelCity(airport: AirportInfo): HotelSuggestion | null {
	const { objectID, city, state, country, latitude: lat, longitude: lng } = airport;
	if (!objectID) return null;
	const _geoloc = lat === undefined || lng === undefined ? undefined : { lat, lng };
	return { objectID: String(objectID), city, state_code: state, country, _geoloc };
}

/**
 * Whether two places are the same or in the same city. Some have only the city's name, others also
 * its state and country.
 */
export function isInOneCity(one: FlightSuggestion, other: FlightSuggestion): boolean {
	if (isSamePlace(one, other)) return true;
	if (!isSuggestionAnAirport(one) || !isSuggestionAnAirport(other)) return false;
	const [parts, otherParts] = [partsOf(one), partsOf(other)];
	return parts.every((part, place) => part === (otherParts[place] ?? part)) && parts[0] !== '';
}

/**
 * Whether a place for flights may be in this city's state or country, as far as both are known. Cities
 * elsewhere may have the same name.
 */
export function isInRegionOf({ state_code, country }: HotelSuggestion, place: FlightSuggestion) {
	const [, ...region] = partsOf(place);
	// The state comes first; many countries have none.
	const found = state_code ? region[0] : region.at(-1);
	return !found || !country || found === state_code || found === country;
}

const partsOf = ({ subtitle }: FlightSuggestion) =>
	subtitle.split(suggestionSubtitleSeparator).map((part) => part.trim());

/**
 * Whether the airport belongs to the city. Compares more than the name, which other cities may
 * share.
 */
export const isInCityOf = (
	{ city, state, country }: AirportInfo,
	destination: HotelSuggestion,
): boolean =>
	city === destination.city && state === destination.state_code && country === destination.country;
