import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { hasPrice, makeTrips } from '@/core/trip/makeTrips';

export type SearchReply = Partial<FlightSearchResponse>;

/** The city that the backend names while it has found nothing yet. */
const WAITING = 'update your search...';

/** A reply with flights in it; undefined for one that has found none so far. A refusal is an error with its text. */
export function readFlights(reply: SearchReply): FlightSearchResponse | undefined {
	// A server that breaks off sends nothing at all, which doesn't mean that there are no flights.
	const isRefusal = !(reply.success ?? reply.itineraries);
	if (isRefusal && !reply.incomplete) throw new Error(reply.message_localized ?? reply.message);
	if (isRefusal || !reply.itineraries?.outbound?.length) return undefined;
	return {
		...reply,
		info: reply.info ?? { from: NOWHERE, to: NOWHERE },
		itineraries: reply.itineraries,
		flights: reply.flights ?? {},
		airlines: reply.airlines ?? {},
		cities: reply.cities ?? {},
	};
}

const NOWHERE = { city: '', airports: [] };

/** Nothing but a promise that fares are on their way. */
export const isPlaceholder = (reply: SearchReply) =>
	reply.incomplete === true && reply.info?.to?.city === WAITING;

/**
 * The same trips at the prices of a search with filters: a round trip costs what its cheapest
 * return costs, and the filters may rule that one out. Trips that this search lacks keep theirs.
 */
export function makeRepricedTrips(reply: FlightSearchResponse, repriced: FlightSearchResponse) {
	const priced = repriced.itineraries.outbound.filter(hasPrice);
	const prices = new Map(priced.map((entry) => [entry.flight, entry]));
	const trips = makeTrips(reply.itineraries.outbound, reply);
	for (const trip of trips) trip.setFlightDataBackendFilters(prices.get(trip.flightData.flight));
	return trips;
}
