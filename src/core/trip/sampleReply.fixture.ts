/*
 * Turns short segment texts into a search reply and into trips that read from it. Each sample
 * becomes a flight record and an outbound itinerary, joined by a key made from its position, and
 * the names of its airlines and airports are collected on the way. The trips of one call share a
 * single reply.
 */
import type {
	FlightItinerary,
	FlightSearchResponse,
	FlightSegment,
	NameMap,
} from './FlightSearchResponse';
import { secondsBetweenTimes } from './flightFacts';
import { Trip } from './Trip';

export interface SampleFlight extends Partial<FlightItinerary> {
	/** One text per segment: "AA100 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00". */
	segments: string[];
	/**
	 * How many segments are flown, counted from the first; all of them if left out.
	 */
	count?: number;
	/**
	 * One group per segment, by position. A change between neighbours marks separate tickets to
	 * isVirtualInterlineSegmentAtIndex.
	 */
	groups?: number[];
}

/** A search reply with these departures, for tests and benchmarks. */
export function sampleReply(flights: SampleFlight[]): FlightSearchResponse {
	const reply: FlightSearchResponse = {
		success: true,
		incomplete: false,
		info: {
			from: { city: 'New York', airports: ['JFK', 'EWR', 'LGA'] },
			to: { city: 'Los Angeles', airports: ['LAX', 'BUR', 'SNA'] },
		},
		itineraries: { outbound: [] },
		flights: {},
		airlines: {},
		cities: {},
		airports: {},
	};
	const names = (map: NameMap | undefined, code: string, text: string) => {
		// Codes recur across flights; the first name stays.
		if (map) map[code] ??= { name: text };
	};
	for (const [index, { segments, count, groups, ...itinerary }] of flights.entries()) {
		const ticketed = segments.map((text, place) => segmentOf(text, groups?.[place]));
		for (const { airline, departure, arrival } of ticketed) {
			names(reply.airlines, airline, `${airline} Airlines`);
			for (const { airport } of [departure, arrival]) {
				names(reply.cities, airport, `City of ${airport}`);
				names(reply.airports, airport, `${airport} Airport`);
			}
		}
		const flown = ticketed.slice(0, count);
		const key = `flight-${index}`;
		// The duration ends at the last flown landing, though the record holds all ticketed
		// segments.
		reply.flights[key] = {
			data: `hash-${index}`,
			segments: ticketed,
			count: flown.length,
			duration: secondsBetweenTimes(
				ticketed[0]?.departure.time ?? '',
				flown.at(-1)?.arrival.time ?? '',
			),
		};
		// The sample's own fields come last, so they replace the default key and hash.
		reply.itineraries.outbound.push({ flight: key, data: `meta-${index}`, ...itinerary });
	}
	return reply;
}

export const sampleTrips = (flights: SampleFlight[], departTrip?: Trip) => {
	const reply = sampleReply(flights);
	return reply.itineraries.outbound.map((itinerary) => new Trip(itinerary, reply, departTrip));
};

export function sampleTrip(flight: SampleFlight, departTrip?: Trip) {
	const [trip] = sampleTrips([flight], departTrip);
	if (!trip) throw new Error('A sample without a flight');
	return trip;
}

function segmentOf(text: string, group?: number): FlightSegment {
	// The parts must be separated by single spaces; missing ones become empty texts, and a
	// duration without valid times is 0.
	const [code = '', from = '', takeOff = '', to = '', landing = ''] = text.split(' ');
	return {
		airline: code.slice(0, 2),
		flight_number: code.slice(2) || undefined,
		departure: { airport: from, time: takeOff },
		arrival: { airport: to, time: landing },
		duration: secondsBetweenTimes(takeOff, landing),
		...(group !== undefined && { group }),
	};
}
