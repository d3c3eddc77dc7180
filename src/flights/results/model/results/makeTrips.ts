import type { FlightItinerary, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { Trip } from '@/core/trip/Trip';

/** The itineraries whose flight the reply knows, as trips. */
export const makeTrips = (
	itineraries: readonly FlightItinerary[] = [],
	reply: FlightSearchResponse,
	departure?: Trip,
) =>
	itineraries
		.filter(({ flight }) => reply.flights[flight])
		.map((itinerary) => new Trip(itinerary, reply, departure));

/**
 * The same trips at the prices of a search with filters: a round trip costs what its cheapest
 * return costs, and the filters may rule that one out. Trips that this search lacks keep theirs.
 */
export function makeRepricedTrips(reply: FlightSearchResponse, repriced: FlightSearchResponse) {
	const prices = new Map(repriced.itineraries.outbound.map((entry) => [entry.flight, entry]));
	const trips = makeTrips(reply.itineraries.outbound, reply);
	for (const trip of trips) trip.setFlightDataBackendFilters(prices.get(trip.flightData.flight));
	return trips;
}
