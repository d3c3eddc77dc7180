import type { AirportInfo } from '@/core/location/LocationValue';
import { join } from '@/core/text/join';
import { type FlightSuggestion, suggestionSubtitleSeparator } from './FlightSuggestion';

/** The located airport as a place to fly from. */
export const mapAirportToSuggestion = ({
	src,
	name,
	city,
	state,
	country,
}: AirportInfo): FlightSuggestion => ({
	title: name,
	subtitle: join([city, state, country], suggestionSubtitleSeparator),
	image: null,
	code: src,
	_slug: src,
});
