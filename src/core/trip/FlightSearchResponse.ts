import type { FareClass } from '@/core/passengers/FareClass';
import type { ApiResponse } from '../backend/ApiResponse';

/** The search of the shown results, as other screens receive it. */
export interface FlightSearchRequest {
	src: string;
	dst: string;
	/** "YYYY-MM-DD", like `whenBack`. */
	when?: string | null;
	whenBack?: string | null;
	counts: PassengerCountsField;
	fareClass?: FareClass;
}

/** Passenger counts with the backend's names. */
interface PassengerCountsField {
	adults?: number;
	children?: number;
	infants_lap?: number;
	infants_seat?: number;
}

/** The reply to a flight search. Checkouts and confirmations have one too. */
export interface FlightSearchResponse extends ApiResponse {
	/** The backend is still collecting fares: send the request again. */
	incomplete?: boolean;
	show_loading?: boolean;
	info: { from: SearchedPlace; to: SearchedPlace };
	itineraries: {
		outbound: FlightItinerary[];
		inbound?: FlightItinerary[] | null;
	};
	flights: Record<string, FlightRecord>;
	airlines: NameMap;
	/** City names by airport code. */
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
	/** Key of the flight in `flights`. */
	flight: string;
	/**
	 * The meta hash, which identifies the itinerary. Opaque except for the saving in its second
	 * field.
	 */
	data: string;
	one_way_price?: number | null;
	/** On a return: price of the round trip with the chosen departure. */
	round_trip_price?: number | null;
	/** On a departure: the lowest price of a round trip with it. */
	min_round_trip_price?: number | null;
	/** Virtual interlining: separate tickets joined at a connection. */
	vi?: boolean | null;
	inbound?: FlightItinerary[] | null;
}

export interface FlightRecord {
	data: string;
	/** All ticketed segments, including those after the stop where the traveller leaves. */
	segments: FlightSegment[];
	/** How many of the segments the traveller flies. */
	count: number;
	/** Seconds from the first take-off to the last landing that the traveller flies. */
	duration?: number | null;
}

export interface FlightSegment {
	airline: string;
	flight_number?: string | number | null;
	departure: FlightStop;
	arrival: FlightStop;
	/** Flight time in seconds. Read it with `secondsInFlight`. */
	duration?: number | null;
	/**
	 * Ticket of the segment. If it differs between two segments, travellers have to check in again.
	 */
	group?: string | number | null;
}

export interface FlightStop {
	airport: string;
	/** Local time at the airport with its offset: "2030-01-10T07:45:00-05:00". */
	time: string;
}
