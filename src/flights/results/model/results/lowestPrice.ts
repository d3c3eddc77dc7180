import type { Trip } from '@/core/trip/Trip';

/** US cents; what an alert or a prediction starts from when there is no trip to go by. */
const WITHOUT_TRIPS = 20_000;

export const lowestPrice = (trips: readonly Trip[]) =>
	trips.length === 0
		? WITHOUT_TRIPS
		: trips.reduce((lowest, trip) => Math.min(lowest, trip.getCost()), Number.POSITIVE_INFINITY);
