import { Constants } from '@/core/constants/Constants';
import type { AirportInfo } from '@/core/location/LocationValue';
import { join } from '@/core/text/text';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import {
	type FlightSuggestion,
	type FlightSuggestionV1,
	suggestionSubtitleSeparator,
} from './FlightSuggestion';

/** The nearest airport as a place of departure. */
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

/** A place of which only the code or slug, and perhaps a subtitle, is known. */
export const mapAirportCodeToSuggestion = (code: string, subtitle = ''): FlightSuggestion => ({
	title: code,
	subtitle,
	image: null,
	code,
	_slug: code,
});

type Ends = Pick<FlightSearchAlert, 'src' | 'dst' | 'src_city' | 'dst_city'>;

/** The two places of a tracked search. */
export const mapFlightAlertToSuggestions = ({ src, dst, src_city, dst_city }: Ends) => ({
	src: mapAirportCodeToSuggestion(src, src_city ?? ''),
	dst: mapAirportCodeToSuggestion(dst, dst_city ?? ''),
});

export const isNewFlightSuggestionFormat = (
	place: FlightSuggestion | FlightSuggestionV1,
): place is FlightSuggestion => '_slug' in place;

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

/** Placeholder for the user's nearest airport until it is known. */
export const currentLocationFlightSuggestion = mapAirportCodeToSuggestion(
	Constants.CURRENT_LOCATION_REPLACEMENT,
);
