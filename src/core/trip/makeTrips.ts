import type {
	FlightItinerary,
	FlightRecord,
	FlightSearchResponse,
	FlightSegment,
	FlightStop,
} from './FlightSearchResponse';
import { Trip } from './Trip';

/** The itineraries of a reply as trips. Leaves out damaged ones and those without a price. */
export const makeTrips = (
	itineraries: readonly FlightItinerary[] | null | undefined,
	reply: FlightSearchResponse,
	departure?: Trip,
) =>
	(itineraries ?? [])
		.filter(
			(itinerary) =>
				hasPrice(itinerary) && isText(itinerary.data) && isWhole(reply.flights[itinerary.flight]),
		)
		.map((itinerary) => new Trip(itinerary, reply, departure));

const isText = (value: unknown) => typeof value === 'string';

/** 0 is a valid price. */
export const hasPrice = (itinerary: FlightItinerary) =>
	[itinerary.one_way_price, itinerary.round_trip_price, itinerary.min_round_trip_price].some(
		(price) => typeof price === 'number',
	);

/** Whether the flight has everything that is needed to render it. */
export const isWhole = (flight: Partial<FlightRecord> | null | undefined) =>
	!!flight?.count &&
	!!flight.segments?.length &&
	flight.segments.length >= flight.count &&
	flight.segments.every(
		(segment: Partial<FlightSegment> | null) =>
			isText(segment?.airline) && isStop(segment?.departure) && isStop(segment?.arrival),
	);

const isStop = (stop: Partial<FlightStop> | null | undefined) =>
	isText(stop?.airport) && !!stop?.time && isText(stop.time);
