import { getDurationFromDates, getDurationLabel } from '@/core/trip/flightFacts';
import type { Trip } from '@/core/trip/Trip';

/** Minutes; travellers easily miss a connection as short as this. */
const SHORT_LAYOVER = 45;

/** What a traveller has to know about the stop between two flights. */
export interface Layover {
	/** "1h5m" */
	duration: string;
	city: string;
	airportCode: string;
	isShort: boolean;
	/** The traveller leaves the trip here or earlier. */
	isUnflown: boolean;
	/** Set when the next flight leaves from another airport. */
	nextAirport?: { code: string; city: string; name: string };
	/** The flights are on separate tickets. */
	isSelfTransfer: boolean;
}

/** The stop after a segment; undefined after the last. */
export function layoverAfter(trip: Trip, index: number): Layover | undefined {
	const [segment, next] = trip.getSegments().slice(index, index + 2);
	if (!segment || !next) return undefined;
	const { arrival } = segment;
	const { departure } = next;
	const nextCity = trip.getCityName(departure.airport);
	return {
		duration: getDurationLabel(arrival.time, departure.time),
		city: trip.getCityName(arrival.airport),
		airportCode: arrival.airport,
		isShort: getDurationFromDates(arrival.time, departure.time) <= SHORT_LAYOVER,
		isUnflown: index >= trip.getNumStops(),
		nextAirport:
			arrival.airport === departure.airport
				? undefined
				: {
						code: departure.airport,
						city: nextCity,
						name: trip.getAirportName(departure.airport) ?? nextCity,
					},
		isSelfTransfer: trip.isVirtualInterlineSegmentAtIndex(index),
	};
}
