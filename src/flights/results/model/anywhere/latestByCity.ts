/** One trip for each city: a later one takes the place of the earlier. */
export const latestByCity = <Trip extends { city: string }>(trips: readonly Trip[]): Trip[] => [
	...new Map(trips.map((trip) => [trip.city, trip])).values(),
];
