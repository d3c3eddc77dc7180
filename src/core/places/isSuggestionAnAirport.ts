import type { FlightSuggestion } from './FlightSuggestion';
import { isAnywhere } from './wildcardFlightSuggestion';

/** Or a city with several: both have a code of three capitals. */
export const isSuggestionAnAirport = (place: FlightSuggestion) =>
	place.code?.length === 3 && place.code === place.code.toUpperCase() && !isAnywhere(place);
