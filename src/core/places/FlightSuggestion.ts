import { reportError } from '@/core/errors';
import { unslugify } from '@/core/text/slugs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** A place of a flight search. */
export type FlightSuggestion = {
	title: string;
	/** City, state and country of an airport, the kind of any other place; may be empty. */
	subtitle: string;
	/** Path on the image server; null for places that the app builds. */
	image: string | null;
	/** Three capital letters for airports and cities. */
	code?: string;
	/** The backend's identifier, equal to the code of an airport. */
	_slug: string;
};

/** Stands between the city, the state and the country. */
export const suggestionSubtitleSeparator = ',';

/** The form in which earlier versions stored a place. */
export type FlightSuggestionV1 = { name: string; location?: string; value: string };

/** Or a city with several: both have a code of three capitals. */
export const isSuggestionAnAirport = (place: FlightSuggestion) =>
	place.code?.length === 3 && place.code === place.code.toUpperCase() && !isAnywhere(place);

/** Whether the place's name isn't known yet. */
export const isFlightSuggestionGeneratedFromCodeOrSlug = ({
	title,
	code,
	_slug,
}: FlightSuggestion) => title === code && code === _slug;

/** The one text that stands for a place in requests and stored searches. */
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
	// A link may spell a code in small letters.
	return place.title.length === 3 ? place.title.toUpperCase() : unslugify(place.title);
}

const { flightWildcardName, flightWildcardCode } = LocalizedStrings.suggestions;

/** The destination of those who only want to get away. */
export const wildcardFlightSuggestion = {
	title: flightWildcardName,
	subtitle: '',
	image: '/img/flights/world.svg',
	code: flightWildcardCode,
	_slug: 'anywhere',
} satisfies FlightSuggestion;

/** The code is a word of the app's language, and a stored place may keep it from another one. */
export const isAnywhere = ({ code, _slug }: Pick<FlightSuggestion, 'code' | '_slug'>) =>
	_slug === wildcardFlightSuggestion._slug || code === flightWildcardCode;
