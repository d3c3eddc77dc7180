import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { Direction } from '@/core/trip/Direction';
import type {
	FlightItinerary,
	FlightSearchRequest,
	FlightSearchResponse,
} from '@/core/trip/FlightSearchResponse';
import { isWhole } from '@/core/trip/makeTrips';
import { Trip } from '@/core/trip/Trip';

/** What the backend tells about the trip of a booking session. */
export interface FlightBookInfo {
	/** The traveller has to accept the warnings before anything is booked. */
	isHiddenCity: boolean;
	/** Names of the countries on the trip besides the one it starts in. */
	nonOriginCountries: string[];
	/** City names by airport code. */
	cities: Record<string, string>;
	/** Airport where the ticket ends, beyond a hidden city. */
	to: string;
}

/** What is sent to start a booking. */
export type FlightBookParams = {
	/** Adults. */
	quantity: number;
	quantityChild: number;
	quantityInfantsLap: number;
	quantityInfantsSeat: number;
	fareClass: FareClass;
	/** Leads to a partner's page; else the backend answers with a booking session. */
	redirect: boolean;
	/** Flight hash and meta hash of the trip; those of the way back only when both are one booking. */
	trip: string;
	tripMeta: string;
	tripReturn?: string;
	tripReturnMeta?: string;
};

export const bookParamsOf = (
	trip: Trip,
	tripReturn: Trip | undefined,
	passengers: PassengerCounts,
	fareClass: FareClass,
): FlightBookParams => ({
	quantity: passengers.adults,
	quantityChild: passengers.children,
	quantityInfantsLap: passengers.infantsLap,
	quantityInfantsSeat: passengers.infantsSeat,
	fareClass,
	redirect: false,
	trip: trip.getFlightHash(),
	tripMeta: trip.getMetaHash(),
	tripReturn: tripReturn?.getFlightHash(),
	tripReturnMeta: tripReturn?.getMetaHash(),
});

/** A booking that has begun, handed to the screen that finds out where it goes on. */
export type FlightBookHandoff = {
	searchRequest: FlightSearchRequest;
	/** Where the booked trip leaves, and where the traveller ends it. */
	srcCode: string;
	dstCode: string;
	/** The way out, or the one way that is booked. */
	trip: Trip;
	/** The way back, when both are one booking. */
	tripReturn?: Trip;
	bookParams: FlightBookParams;
	/** Names the booking session in every later step. Not for logs: it opens the checkout. */
	tiny: string;
	info: FlightBookInfo;
	/** The half of the journey that remains to be booked on a ticket of its own. */
	showBookOtherFlightReminder?: Direction;
};

/** One way of a round trip on separate tickets, booked by itself. */
export type SectionFlightDetailsType = 'TRIP_TO' | 'TRIP_BACK';

interface BookTrips {
	bookTrip: Trip;
	/** Only where both ways are one booking. */
	bookTripReturn?: Trip;
}

/** What a booking sends: the whole itinerary, or one of its ways. */
export function getBookTrips(trip: Trip, section?: SectionFlightDetailsType): BookTrips {
	const departTrip = trip.getDepartTrip();
	if (!departTrip) return { bookTrip: trip };
	switch (section) {
		case 'TRIP_TO':
			return { bookTrip: departTrip };
		case 'TRIP_BACK':
			return { bookTrip: asOneWay(trip) };
		default:
			return { bookTrip: departTrip, bookTripReturn: trip };
	}
}

/** Other itineraries share the reply, so the copy gets one of its own. */
function asOneWay(returnTrip: Trip) {
	const reply = returnTrip.getResponse();
	const { from, to } = reply.info;
	const copy = new Trip(returnTrip.flightData, { ...reply, info: { from: to, to: from } });
	copy.setFlightDataBackendFilters(returnTrip.flightDataBackendFilters);
	return copy;
}

/** The booked trip in the reply of its checkout, with its way back when both are one booking. */
export function convertFlightResponseToTrips(response: FlightSearchResponse) {
	const [outbound] = response.itineraries.outbound;
	const inbound = outbound?.inbound?.[0];
	const isKnown = ({ flight }: FlightItinerary) => isWhole(response.flights[flight]);
	if (!outbound || !isKnown(outbound) || (inbound && !isKnown(inbound))) return undefined;
	const trip = new Trip(outbound, response);
	return { trip, tripReturn: inbound && new Trip(inbound, response, trip) };
}
