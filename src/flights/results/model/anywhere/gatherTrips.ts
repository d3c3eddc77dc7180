import type { Destination } from './Destination';

/** What each part of the map has brought so far; a city that was found again has its newest price. */
export const gatherTrips = (gathered: readonly Destination[], found: readonly Destination[]) => [
	...new Map([...gathered, ...found].map((trip) => [trip.city, trip])).values(),
];
