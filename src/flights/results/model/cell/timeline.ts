import type { FlightStop } from '@/core/trip/FlightSearchResponse';
import { secondsBetweenTimes } from '@/core/trip/flightFacts';
import type { Trip } from '@/core/trip/Trip';

/** The parts of a trip's timeline from left to right. Parts without a width share the rest. */
export type TimelinePart =
	| { kind: 'stop'; airport: string; time: string }
	| { kind: 'flight'; width?: number }
	| { kind: 'unflown'; airport: string; width?: number }
	| {
			kind: 'layover';
			airport: string;
			isSelfTransfer: boolean;
			/** The traveller has already left the trip. */
			isUnflown: boolean;
			width?: number;
			/** The next flight leaves from another airport. */
			nextAirport?: string;
	  };

const MIN_FLIGHT_WIDTH = 20;
const MIN_WIDTH = 40;

/**
 * The flights that the traveller takes, then the rest of the ticket. With a `density` (points per
 * minute), each part is as wide as it is long.
 */
export function timeline(trip: Trip, density?: number): TimelinePart[] {
	const segments = trip.getSegments();
	const flown = trip.getNumFlights();
	const widthBetween = (from: FlightStop, to: FlightStop, min: number) =>
		density && Math.max(Math.floor((secondsBetweenTimes(from.time, to.time) / 60) * density), min);

	const parts: TimelinePart[] = [];
	for (const [index, { departure, arrival }] of segments.entries()) {
		if (index === 0) parts.push({ kind: 'stop', ...departure });
		if (index < flown) {
			const width = widthBetween(departure, arrival, MIN_FLIGHT_WIDTH);
			parts.push({ kind: 'flight', width });
			if (index === flown - 1) parts.push({ kind: 'stop', ...arrival });
		} else {
			const width = widthBetween(departure, arrival, MIN_WIDTH);
			parts.push({ kind: 'unflown', airport: arrival.airport, width });
		}
		const next = segments[index + 1]?.departure;
		const isUnflown = index + 1 >= flown;
		// Without a density there is little room, so only layovers that the traveller makes are shown.
		if (next && (density || !isUnflown)) {
			parts.push({
				kind: 'layover',
				airport: arrival.airport,
				isSelfTransfer: trip.isVirtualInterlineSegmentAtIndex(index),
				isUnflown,
				width: widthBetween(arrival, next, MIN_WIDTH),
				...(density && next.airport !== arrival.airport && { nextAirport: next.airport }),
			});
		}
	}
	return parts;
}

/** Points that a row needs beside the timeline: padding, times at both ends, names of stops. */
const MARGIN = 240;
const STOP = 30;

/** Points per minute, so that the longest trip fills a row of this width. */
export function timelineDensity(trips: readonly Trip[], width: number): number | undefined {
	let longest = 0;
	let segments = 1;
	for (const trip of trips) {
		longest = Math.max(longest, trip.getActualDuration());
		segments = Math.max(segments, trip.getNumActualFlights());
	}
	if (longest === 0) return undefined;
	return ((width - MARGIN - STOP * (segments - 1)) / longest) * 60;
}
