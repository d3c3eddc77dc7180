/*
 * Turns places of different kinds into the one row shape that the picker draws. Each mapper keeps
 * the original place in meta for the moment it is picked, and takes the key from whatever
 * identifies that kind: a _slug, an objectID or an airport code. The type tells hints, nearby
 * airports and the wildcard apart.
 */
import type { AirportInfo } from '@/core/location/LocationValue';
import { type CarPlace, IsHotelSuggestion } from '@/core/places/CarPlace';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { join } from '@/core/text/text';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { PickedPlace, SuggestionProps } from '../SuggestionProps';

export type PlaceRow = SuggestionProps<PickedPlace>;

/**
 * Taken when the module loads; a later change of language doesn't reach these two.
 */
const { numberOfHotels, flightWildcardDescription } = LocalizedStrings.suggestions;

/**
 * The subtitle must be a string, since replace is called on it directly. Commas get exactly one
 * space after them.
 */
export const mapFlightHintToSuggestion = (place: FlightSuggestion): PlaceRow => ({
	type: 'hint',
	meta: place,
	key: place._slug,
	title: place.title,
	titleRight: place.code,
	desc: place.subtitle.replace(/,\s*/g, ', '),
	image: place.image,
});

/**
 * A missing hotel_count is shown as zero hotels.
 */
export const mapHotelHintToSuggestion = (city: HotelSuggestion): PlaceRow => ({
	type: 'hint',
	meta: city,
	key: city.objectID,
	title: city.city,
	desc: join([city.state_code, city.country]),
	descRight: numberOfHotels(city.hotel_count ?? 0),
});

/**
 * Hotel cities have no _slug, so the two kinds of car place need different keys.
 */
export const mapCarHintToSuggestion = (place: CarPlace): PlaceRow =>
	IsHotelSuggestion(place)
		? {
				type: 'hint',
				meta: place,
				key: place.objectID,
				title: place.city,
				titleRight: join([place.state_code, place.country]),
			}
		: { type: 'hint', meta: place, key: place._slug, title: place.title, desc: place.subtitle };

/**
 * Marked with geo from the start, because the airport comes from the user's location.
 */
export const mapAirportToFlightSuggestion = (airport: AirportInfo): PlaceRow => ({
	type: 'nearest',
	meta: airport,
	key: airport.src,
	title: airport.name,
	titleRight: airport.src,
	desc: join([airport.city, airport.state, airport.country]),
	image: '/img/hint/plane.png',
	geo: true,
});

export const mapAirportToHotelSuggestion = (airport: AirportInfo): PlaceRow => ({
	type: 'nearest',
	meta: airport,
	key: airport.src,
	title: airport.city,
	desc: join([airport.state, airport.country]),
	geo: true,
});

/**
 * One shared object, so code that marks rows should copy it first.
 */
export const wildcardSuggestion: PlaceRow = {
	type: 'wildcard',
	meta: wildcardFlightSuggestion,
	key: 'wildcard',
	title: wildcardFlightSuggestion.title,
	titleRight: wildcardFlightSuggestion.code,
	desc: flightWildcardDescription,
	customIcon: 'anywhere',
};
