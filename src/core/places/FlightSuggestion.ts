import { reportError } from '@/core/errors';
import { unslugify } from '@/core/text/slugs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** A place of a flight search. */
export type FlightSuggestion = {
	title: string;
	/** City, state and country of an airport, or the kind of another place. May be empty. */
	subtitle: string;
	/** Path on the image server; null for places made by the app. */
	image: string | null;
	/** Three capital letters for airports and cities. */
	code?: string;
	/** The backend's identifier. For an airport, its code. */
	_slug: string;
};

/** Separates city, state and country. */
export const suggestionSubtitleSeparator = ',';

/** The form in which earlier versions stored a place. */
export type FlightSuggestionV1 = { name: string; location?: string; value: string };

/**
 * True for airports and for cities with several of them: both have a code of three capital letters.
 */
export const isSuggestionAnAirport = (place: FlightSuggestion) =>
	place.code?.length === 3 && place.code === place.code.toUpperCase() && !isAnywhere(place);

/** Whether only the code or slug of the place is known, not its name. */
export const isFlightSuggestionGeneratedFromCodeOrSlug = ({
	title,
	code,
	_slug,
}: FlightSuggestion) => title === code && code === _slug;

/** Identifies the place in requests and stored searches. */
export const getSuggestionAirportCodeOrSlug = (place: FlightSuggestion) =>
	(isSuggestionAnAirport(place) && place.code) || place._slug;

/** "JFK", "New York City": short enough for a header. */
export function printableSuggestionTitle(place: FlightSuggestion): string {
	if (isSuggestionAnAirport(place) && place.code) return place.code;
	if (!place.title) {
		reportError('Null title in FlightSuggestion');
		return '';
	}
	if (!isFlightSuggestionGeneratedFromCodeOrSlug(place)) return place.title;
	// Links may have codes in small letters.
	return place.title.length === 3 ? place.title.toUpperCase() : unslugify(place.title);
}

const { flightWildcardName, flightWildcardCode } = LocalizedStrings.suggestions;

/** The destination "anywhere". */
export const wildcardFlightSuggestion = {
	title: flightWildcardName,
	subtitle: '',
	image: '/img/flights/world.svg',
	code: flightWildcardCode,
	_slug: 'anywhere',
} satisfies FlightSuggestion;

/** Checks both: the code is translated, and a stored place may have one from another language. */
export const isAnywhere = ({ code, _slug }: Pick<FlightSuggestion, 'code' | '_slug'>) =>
	_slug === wildcardFlightSuggestion._slug || code === flightWildcardCode;
