import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { Trip } from '@/core/trip/Trip';

/** The booked trip in the reply of its checkout, with its way back when both are one booking. */
export function convertFlightResponseToTrips(response: FlightSearchResponse) {
	const [outbound] = response.itineraries.outbound;
	if (!outbound) return undefined;
	const trip = new Trip(outbound, response);
	const inbound = outbound.inbound?.[0];
	return { trip, tripReturn: inbound && new Trip(inbound, response, trip) };
}
