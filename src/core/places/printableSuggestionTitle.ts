/*
 * Picks the shortest readable name of a place: an airport's code first, then its title, made
 * readable if it is only a slug.
 */
import { reportError } from '@/core/errors/reportError';
import { unslugify } from '@/core/text/unslugify';
import type { FlightSuggestion } from './FlightSuggestion';
import { isFlightSuggestionGeneratedFromCodeOrSlug } from './isFlightSuggestionGeneratedFromCodeOrSlug';
import { isSuggestionAnAirport } from './isSuggestionAnAirport';

/** "JFK", "New York City": short enough for a header. */
export function printableSuggestionTitle(place: FlightSuggestion): string {
	// The second check narrows the optional `code` to a string for TypeScript.
	if (isSuggestionAnAirport(place) && place.code) return place.code;
	if (!place.title) {
		reportError('Null title in FlightSuggestion');
		return '';
	}
	// "new-york-city" becomes "New York City".
	return isFlightSuggestionGeneratedFromCodeOrSlug(place) ? unslugify(place.title) : place.title;
}
