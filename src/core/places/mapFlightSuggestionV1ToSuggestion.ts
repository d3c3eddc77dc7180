/*
 * Tells the two forms of a place apart by whether `_slug` is present, and turns the older form
 * into the newer.
 */
import type { FlightSuggestion, FlightSuggestionV1 } from './FlightSuggestion';

export const isNewFlightSuggestionFormat = (
	place: FlightSuggestion | FlightSuggestionV1,
): place is FlightSuggestion => '_slug' in place;

/**
 * One `value` fills both code and slug.
 */
export const mapFlightSuggestionV1ToSuggestion = ({
	name,
	location = '',
	value,
}: FlightSuggestionV1): FlightSuggestion => ({
	title: name,
	subtitle: location,
	image: null,
	code: value,
	_slug: value,
});
