import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';

/** One itinerary of the results, as the itinerary screen and the column beside the list show it. */
export interface FlightDetailsProps {
	/** A return option knows the departure it belongs to. */
	trip: Trip;
	searchRequest: FlightSearchRequest;
	/** Where the way out leaves, and where the traveller ends it. */
	srcCode: string;
	dstCode: string;
	/** The places that were searched: an airport, a city or a region. */
	searchSrcCode: string;
	searchDstCode: string;
	fromCity: string;
	toCity: string;
	/** "YYYY-MM-DD", as `toDate`; that one is absent one way. */
	fromDate: string;
	toDate?: string;
	passengers: PassengerCounts;
	fareClass: FareClass;
	/** US cents saved against the round trip of the same flights. */
	separateTicketsSavings?: number;
}
