import type { FlightItinerary, FlightRecord, FlightSearchResponse } from './FlightSearchResponse';
import { Trip } from './Trip';

/** The itineraries that can be shown and bought, as trips: a damaged one doesn't cost the others. */
export const makeTrips = (
	itineraries: readonly FlightItinerary[] = [],
	reply: FlightSearchResponse,
	departure?: Trip,
) =>
	itineraries
		.filter((itinerary) => hasPrice(itinerary) && isWhole(reply.flights[itinerary.flight]))
		.map((itinerary) => new Trip(itinerary, reply, departure));

/** A price of 0 is one too. */
export const hasPrice = (itinerary: FlightItinerary) =>
	[itinerary.one_way_price, itinerary.round_trip_price, itinerary.min_round_trip_price].some(
		(price) => typeof price === 'number',
	);

/** Whether all is there that a flight is drawn from. */
export const isWhole = (flight: Partial<FlightRecord> | null | undefined) =>
	!!flight?.count &&
	!!flight.segments?.length &&
	flight.segments.every(
		(segment: Partial<FlightRecord['segments'][number]> | null) =>
			segment?.departure?.time && segment.arrival?.time,
	);
