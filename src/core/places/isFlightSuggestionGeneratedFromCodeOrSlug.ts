import type { FlightSuggestion } from './FlightSuggestion';

/** Whether the place's name isn't known yet. */
export const isFlightSuggestionGeneratedFromCodeOrSlug = ({
	title,
	code,
	_slug,
}: FlightSuggestion) => title === code && code === _slug;
