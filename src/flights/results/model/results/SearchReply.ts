import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { hasPrice, makeTrips } from '@/core/trip/makeTrips';
import { readFlightReply } from '@/core/trip/readFlightReply';

export type SearchReply = Partial<FlightSearchResponse>;

/** The city name that the backend sends while it has found nothing yet. */
const WAITING = 'update your search...';

/** Returns the reply, or undefined if it has no flights yet. Throws if the request was refused. */
export function readFlights(reply: SearchReply): FlightSearchResponse | undefined {
	// An interrupted reply is empty, which doesn't mean that there are no flights.
	const isRefusal = !(reply.success ?? reply.itineraries);
	if (isRefusal && !reply.incomplete) throw new Error(reply.message_localized ?? reply.message);
	const flights = isRefusal ? undefined : readFlightReply(reply);
	return flights?.itineraries.outbound.length ? flights : undefined;
}

/** Whether the reply only says that fares are still being collected. */
export const isPlaceholder = (reply: SearchReply) =>
	reply.incomplete === true && reply.info?.to?.city === WAITING;

/**
 * Takes the prices from a reply to a search with filters. A round trip is priced with its cheapest
 * return, which the filters may hide. Trips missing in that reply keep their price.
 */
export function makeRepricedTrips(reply: FlightSearchResponse, repriced: FlightSearchResponse) {
	const priced = repriced.itineraries.outbound.filter(hasPrice);
	const prices = new Map(priced.map((entry) => [entry.flight, entry]));
	const trips = makeTrips(reply.itineraries.outbound, reply);
	for (const trip of trips) trip.setFlightDataBackendFilters(prices.get(trip.flightData.flight));
	return trips;
}
