import type { FlightStop } from '@/core/trip/FlightSearchResponse';
import { secondsBetweenTimes } from '@/core/trip/flightFacts';
import type { Trip } from '@/core/trip/Trip';

/** What a trip's line is drawn of, from left to right. Without a width a part takes its share. */
export type TimelinePart =
	| { kind: 'stop'; airport: string; time: string }
	| { kind: 'flight'; width?: number }
	| { kind: 'unflown'; airport: string; width?: number }
	| {
			kind: 'layover';
			airport: string;
			isSelfTransfer: boolean;
			/** The traveller has left before. */
			isUnflown: boolean;
			width?: number;
			/** The next flight leaves from another airport. */
			nextAirport?: string;
	  };

const MIN_FLIGHT_WIDTH = 20;
const MIN_WIDTH = 40;

/**
 * From the first take-off to where the traveller leaves, then what is ticketed beyond. With a
 * `density`, in points for each minute, everything is drawn as long as it takes.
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
		// Where there is little room, only the connections that are really made have one.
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

/** Points that a row needs beside the line: its padding, the clock at both ends, a name at each stop. */
const MARGIN = 240;
const STOP = 30;

/** Points for each minute, so that the longest of the trips fills a row of this width. */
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
