import type { FilterRange } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';

/** From the shortest to the longest, by each trip's longest flight; seconds. */
export const flightDurationsOf = (trips: readonly Trip[]) =>
	spanOf(trips.map((trip) => Math.max(0, ...trip.getFlightDurations())));

/** From 0 as soon as one trip is nonstop. */
export const layoverDurationsOf = (trips: readonly Trip[]) =>
	spanOf(trips.flatMap((trip) => (trip.getNumStops() > 0 ? trip.getLayoverDurations() : [0])));

const spanOf = (seconds: number[]): FilterRange => ({
	lower: Math.min(Number.MAX_VALUE, ...seconds),
	upper: Math.max(0, ...seconds),
});

/** Without a span there is nothing to choose from. */
export const isSpan = ({ lower, upper }: FilterRange) => lower < upper;
