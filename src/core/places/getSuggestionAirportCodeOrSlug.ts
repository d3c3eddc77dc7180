import type { FlightSuggestion } from './FlightSuggestion';
import { isSuggestionAnAirport } from './isSuggestionAnAirport';

/** The one text that stands for a place in requests and stored searches. */
export const getSuggestionAirportCodeOrSlug = (place: FlightSuggestion) =>
	(isSuggestionAnAirport(place) && place.code) || place._slug;
