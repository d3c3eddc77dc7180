import { Trip } from '@/core/trip/Trip';

/** One way of a round trip on separate tickets, booked by itself. */
export type SectionFlightDetailsType = 'TRIP_TO' | 'TRIP_BACK';

interface BookTrips {
	bookTrip: Trip;
	/** Only where both ways are one booking. */
	bookTripReturn?: Trip;
}

/** What a booking sends: the whole itinerary, or one of its ways. */
export function getBookTrips(trip: Trip, section?: SectionFlightDetailsType): BookTrips {
	const wayOut = trip.getDepartTrip();
	if (!wayOut) return { bookTrip: trip };
	switch (section) {
		case 'TRIP_TO':
			return { bookTrip: wayOut };
		case 'TRIP_BACK':
			return { bookTrip: asOneWay(trip) };
		default:
			return { bookTrip: wayOut, bookTripReturn: trip };
	}
}

/** Other itineraries share the reply, so the copy gets one of its own. */
function asOneWay(wayBack: Trip) {
	const reply = wayBack.getResponse();
	const { from, to } = reply.info;
	const copy = new Trip(wayBack.flightData, { ...reply, info: { from: to, to: from } });
	copy.setFlightDataBackendFilters(wayBack.flightDataBackendFilters);
	return copy;
}
