import type { Trip } from '@/core/trip/Trip';

/** US cents: a return that comes back dearer by no more than this takes its new price. */
const TOLERANCE = 100;

/** One option for each flight. A round trip's price can be far above that of two tickets already found. */
export function mergeReturns(held: readonly Trip[], arrived: readonly Trip[]): Trip[] {
	const byFlight = new Map(held.map((trip) => [trip.getFlightKey(), trip]));
	for (const trip of arrived) {
		const known = byFlight.get(trip.getFlightKey());
		if (!known || trip.getCost() - known.getCost() <= TOLERANCE) {
			byFlight.set(trip.getFlightKey(), trip);
		}
	}
	return [...byFlight.values()];
}
