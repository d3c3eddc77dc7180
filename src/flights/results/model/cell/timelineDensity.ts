import type { Trip } from '@/core/trip/Trip';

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
