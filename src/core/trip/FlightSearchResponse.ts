import type { FareClass } from '@/core/passengers/FareClass';
import type { ApiResponse } from '../backend/ApiResponse';

/** The search that the results on screen answer, as other screens receive it. */
export interface FlightSearchRequest {
	src: string;
	dst: string;
	/** "YYYY-MM-DD", like `whenBack`. */
	when?: string | null;
	whenBack?: string | null;
	counts: PassengerCountsField;
	fareClass?: FareClass;
}

/** Passenger counts as the backend spells them. */
interface PassengerCountsField {
	adults?: number;
	children?: number;
	infants_lap?: number;
	infants_seat?: number;
}

/** The answer to a flight search; checkouts and confirmations carry one too. */
export interface FlightSearchResponse extends ApiResponse {
	/** The backend is still collecting fares: ask again. */
	incomplete?: boolean;
	show_loading?: boolean;
	info: { from: SearchedPlace; to: SearchedPlace };
	itineraries: {
		outbound: FlightItinerary[];
		inbound?: FlightItinerary[];
	};
	flights: Record<string, FlightRecord>;
	airlines: NameMap;
	/** By airport code: the city that the airport serves. */
	cities: NameMap;
	airports?: NameMap;
}

interface SearchedPlace {
	city: string;
	airports: string[];
}

export type NameMap = Record<string, { name: string }>;

/** Prices are US cents for all passengers together. */
export interface FlightItinerary {
	/** Key of its record in `flights`. */
	flight: string;
	/** The meta hash: opaque but for the saving in its second field; also the itinerary's identity. */
	data: string;
	one_way_price?: number | null;
	/** On a return option: the ticket made of the chosen departure and this return. */
	round_trip_price?: number | null;
	/** On a departure: the lowest round trip that starts with it. */
	min_round_trip_price?: number | null;
	/** Separately ticketed flights joined at a connection. */
	vi?: boolean | null;
	inbound?: FlightItinerary[];
}

export interface FlightRecord {
	data: string;
	/** Every ticketed segment, also those after the stop where the traveller leaves. */
	segments: FlightSegment[];
	/** How many of the segments are really flown. */
	count: number;
	/** Seconds from the first take-off to the last flown landing. */
	duration?: number | null;
}

export interface FlightSegment {
	airline: string;
	flight_number: string | number;
	departure: FlightStop;
	arrival: FlightStop;
	/** Seconds in the air. */
	duration: number;
	/** Ticket group: a change of it between two segments means a self-transfer. */
	group?: string | number | null;
}

export interface FlightStop {
	airport: string;
	/** Local time at the airport with its offset, as "2030-01-10T07:45:00-05:00". */
	time: string;
}
