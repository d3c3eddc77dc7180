import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import { makeTrips } from './makeTrips';

/** The returns, known before anything is asked, that make a round trip with this departure as two tickets. */
export function returnCandidates(departure: Trip, reply?: FlightSearchResponse): Trip[] {
	if (!reply || !departure.hasOneWayPrice()) return [];
	const landing = Date.parse(departure.getArrivalDate());
	return makeTrips(reply.itineraries.inbound, reply, departure).filter(
		(trip) =>
			Date.parse(trip.getDepartureDate()) > landing &&
			trip.getRoute() === departure.getInboundRoute(),
	);
}
