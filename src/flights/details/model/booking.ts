import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { Direction } from '@/core/trip/Direction';
import type {
	FlightItinerary,
	FlightSearchRequest,
	FlightSearchResponse,
} from '@/core/trip/FlightSearchResponse';
import { isWhole } from '@/core/trip/makeTrips';
import { readFlightReply } from '@/core/trip/readFlightReply';
import { Trip } from '@/core/trip/Trip';
import type { LiveParam } from '@/navigation/LiveParam';

/** The backend's data about the trip of a booking session. */
export interface FlightBookInfo {
	/** If true, the traveller has to accept the warnings before booking. */
	isHiddenCity: boolean;
	/** Names of the countries on the trip, except the one it starts in. */
	nonOriginCountries: string[];
	/** City names by airport code. */
	cities: Record<string, string>;
	/** The airport where the ticket ends, beyond the hidden city. */
	to: string;
}

/** The request that starts a booking. */
export type FlightBookParams = {
	/** The number of adults. */
	quantity: number;
	quantityChild: number;
	quantityInfantsLap: number;
	quantityInfantsSeat: number;
	fareClass: FareClass;
	/** If true, the reply redirects to a partner's page; otherwise it is a booking session. */
	redirect: boolean;
	/** Flight hash and meta hash of the trip, and of the return if both are one booking. */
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

/** A started booking, for the screen that decides where it continues. */
export type FlightBookHandoff = {
	searchRequest: FlightSearchRequest;
	/** The airport where the booked trip starts; `dstCode` is where the traveller ends it. */
	srcCode: string;
	dstCode: string;
	/** The departure, or the only trip that is booked. */
	trip: Trip;
	/** The return, if both are one booking. */
	tripReturn?: Trip;
	bookParams: FlightBookParams;
	/** The token of the booking session. Don't log it: it opens the checkout. */
	tiny: string;
	info: FlightBookInfo;
	/** The other half of the journey, if it still has to be booked, as a separate ticket. */
	showBookOtherFlightReminder?: Direction;
	/** Called when the app's own checkout has booked this half. */
	onHalfBooked?: LiveParam<() => void>;
};

/** One half of a round trip on separate tickets, booked by itself. */
export type SectionFlightDetailsType = 'TRIP_TO' | 'TRIP_BACK';

interface BookTrips {
	bookTrip: Trip;
	/** Only if both are one booking. */
	bookTripReturn?: Trip;
}

/** The trips to book: the whole itinerary, or one half of it. */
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

/** Copies the reply too, because other itineraries share it. */
function asOneWay(returnTrip: Trip) {
	const reply = returnTrip.getResponse();
	const { from, to } = reply.info;
	const copy = new Trip(returnTrip.flightData, { ...reply, info: { from: to, to: from } });
	copy.setFlightDataBackendFilters(returnTrip.flightDataBackendFilters);
	return copy;
}

/** Reads the booked trip from a reply, with its return if both are one booking. */
export function convertFlightResponseToTrips(
	sent: Partial<FlightSearchResponse> | null | undefined,
) {
	const response = readFlightReply(sent);
	const [outbound] = response?.itineraries.outbound ?? [];
	if (!response || !outbound) return undefined;
	const inbound = outbound.inbound?.[0];
	const isKnown = ({ flight }: FlightItinerary) => isWhole(response.flights[flight]);
	if (!isKnown(outbound) || (inbound && !isKnown(inbound))) return undefined;
	const trip = new Trip(outbound, response);
	return { trip, tripReturn: inbound && new Trip(inbound, response, trip) };
}
