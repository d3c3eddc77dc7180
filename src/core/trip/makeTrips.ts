import type { FlightItinerary, FlightRecord, FlightSearchResponse } from './FlightSearchResponse';
import { Trip } from './Trip';

/** The itineraries of a reply as trips. Leaves out damaged ones and those without a price. */
export const makeTrips = (
	itineraries: readonly FlightItinerary[] | null | undefined,
	reply: FlightSearchResponse,
	departure?: Trip,
) =>
	(itineraries ?? [])
		.filter((itinerary) => hasPrice(itinerary) && isWhole(reply.flights[itinerary.flight]))
		.map((itinerary) => new Trip(itinerary, reply, departure));

/** 0 is a valid price. */
export const hasPrice = (itinerary: FlightItinerary) =>
	[itinerary.one_way_price, itinerary.round_trip_price, itinerary.min_round_trip_price].some(
		(price) => typeof price === 'number',
	);

/** Whether the flight has everything that is needed to render it. */
export const isWhole = (flight: Partial<FlightRecord> | null | undefined) =>
	!!flight?.count &&
	!!flight.segments?.length &&
	flight.segments.every(
		(segment: Partial<FlightRecord['segments'][number]> | null) =>
			segment?.departure?.time && segment.arrival?.time,
	);
