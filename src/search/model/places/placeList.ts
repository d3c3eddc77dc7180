/*
 * Builds the rows of the place picker from what is known about the user and the typed text.
 * Without text it starts from the nearby airport, with text from the backend's hints; then it adds
 * the "anywhere" row, the home airport and the location mark, and removes the place to ignore. The
 * mappers below bring flights, hotels, car places and airports into one row shape, whose key the
 * marking and filtering rely on.
 */
import type { AirportInfo } from '@/core/location/LocationValue';
import { type CarPlace, IsHotelSuggestion } from '@/core/places/CarPlace';
import {
	type FlightSuggestion,
	isSuggestionAnAirport,
	wildcardFlightSuggestion,
} from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { convertMetaTypeToSuggestion, mapAirportToHotelCity } from '@/core/places/pickedPlaces';
import type { PickedPlace, SuggestionProps } from '@/core/searches/SuggestionProps';
import { join } from '@/core/text/text';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { SuggestionDirection } from '../../routes';

type Facts = {
	direction: SuggestionDirection;
	/** The typed text, and the places that the backend found for it. */
	term: string;
	hints: readonly PlaceRow[];
	/** The airport near the user. */
	airport?: AirportInfo;
	/**
	 * Without one, no row is added or marked as home.
	 */
	homeAirport?: FlightSuggestion | null;
	hideWildcard?: boolean;
	hideCurrentLocation?: boolean;
	/**
	 * Compared with the key of each finished row, so it can remove the home airport too.
	 */
	slugToIgnore?: string;
};

/**
 * The rows of the place picker: matches for the typed text, or the likely choices before there is
 * one.
 */
export function placeList(facts: Facts): PlaceRow[] {
	const { direction, term, hints, airport, slugToIgnore } = facts;
	// Returns early, so these rows get neither the home mark nor the location mark.
	if (term && direction === 'homeAirport') return hints.filter(isAirport);
	const places = term ? hints : nearest(facts);
	const rows = isAnywhereMeant(term)
		? [...anywhere(facts), ...places]
		: [...places, ...anywhere(facts)];
	// Home is added before the filter runs; the other way round, an ignored home airport would
	// come back.
	return withHome(rows, facts)
		.filter(({ key }) => key !== slugToIgnore)
		.map((row) => (airport && isAt(row, airport) ? { ...row, geo: true } : row));
}

function anywhere({ direction, term, hideWildcard }: Facts): PlaceRow[] {
	if (direction !== 'destination' || hideWildcard) return [];
	const typed = inCapitals(term);
	// The word may stand anywhere in the text, so "germany" gets the row as well, though
	// isAnywhereMeant keeps it last.
	return !term || anywhereWords.some((word) => typed.includes(word)) ? [wildcardSuggestion] : [];
}

/**
 * The typed text is put in capitals before the comparison, so a word in lower case would never
 * match.
 */
const anywhereWords = [wildcardFlightSuggestion.code, 'ANY'];

/** Whether "Anywhere" comes first, where Enter picks it: for "any", but not for "germany". */
function isAnywhereMeant(term: string) {
	// Leading spaces are dropped, so " any" still counts as beginning with "ANY".
	const typed = inCapitals(term.trimStart());
	return !typed || anywhereWords.some((word) => typed.startsWith(word));
}

function nearest({ direction, airport, hideCurrentLocation }: Facts): PlaceRow[] {
	if (!airport || hideCurrentLocation) return [];
	if (direction === 'hotel') {
		// A hotel search near the user needs a city with a known position; without one nothing is
		// offered.
		return mapAirportToHotelCity(airport)?._geoloc ? [mapAirportToHotelSuggestion(airport)] : [];
	}
	// Destinations and car places get no nearby row.
	const isOffered = direction === 'source' || direction === 'homeAirport';
	return isOffered ? [mapAirportToFlightSuggestion(airport)] : [];
}

/** Marks the home airport, and offers it before the user types. */
function withHome(rows: PlaceRow[], { direction, term, homeAirport }: Facts): PlaceRow[] {
	// Hotel and car pickers return unchanged, since a home airport means nothing there.
	if (!homeAirport || (direction !== 'source' && direction !== 'destination')) return rows;
	const isListed = rows.some(({ key }) => key === homeAirport.code);
	// A home airport that is already listed, say as the nearby one, isn't added twice. With typed
	// text it is never added, so the rows stay matches.
	const all = isListed || term ? rows : [mapFlightHintToSuggestion(homeAirport), ...rows];
	// Marks a copy, because the rows may be the caller's own hints.
	return all.map((row) => (row.key === homeAirport.code ? { ...row, customIcon: 'home' } : row));
}

function isAirport(row: PlaceRow) {
	const place = convertMetaTypeToSuggestion(row);
	return place !== null && isSuggestionAnAirport(place);
}

/**
 * Nearby rows hold an AirportInfo, which has src instead of code, and carry the mark from the
 * start; this finds the same airport among the hints.
 */
const isAt = ({ meta }: PlaceRow, airport: AirportInfo) =>
	'code' in meta && meta.code === airport.src;

export type PlaceRow = SuggestionProps<PickedPlace>;

/**
 * Read once when the module loads, so the rows keep the language of that moment.
 */
const { numberOfHotels, flightWildcardDescription } = LocalizedStrings.suggestions;

/**
 * Puts one space after each comma: "Boston,MA,United States" becomes "Boston, MA, United States".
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

export const mapHotelHintToSuggestion = (city: HotelSuggestion): PlaceRow => ({
	type: 'hint',
	meta: city,
	key: city.objectID,
	title: city.city,
	desc: join([city.state_code, city.country]),
	descRight: numberOfHotels(city.hotel_count ?? 0),
});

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
 * The key is the airport code, so withHome can recognize a nearby airport as home.
 */
const mapAirportToFlightSuggestion = (airport: AirportInfo): PlaceRow => ({
	type: 'nearest',
	meta: airport,
	key: airport.src,
	title: airport.name,
	titleRight: airport.src,
	desc: join([airport.city, airport.state, airport.country]),
	image: '/img/hint/plane.png',
	geo: true,
});

/**
 * The row is titled by city, but meta stays the airport, so whoever handles the pick must turn it
 * into a hotel city.
 */
const mapAirportToHotelSuggestion = (airport: AirportInfo): PlaceRow => ({
	type: 'nearest',
	meta: airport,
	key: airport.src,
	title: airport.city,
	desc: join([airport.state, airport.country]),
	geo: true,
});

const wildcardSuggestion: PlaceRow = {
	type: 'wildcard',
	meta: wildcardFlightSuggestion,
	key: 'wildcard',
	title: wildcardFlightSuggestion.title,
	titleRight: wildcardFlightSuggestion.code,
	desc: flightWildcardDescription,
	customIcon: 'anywhere',
};
