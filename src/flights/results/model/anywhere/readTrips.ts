import type { WildcardSearchResponse, WildcardTrip } from './WildcardSearchResponse';

/** One trip for each city: a later one takes the place of the earlier. */
export function readTrips({ trips = [] }: WildcardSearchResponse): WildcardTrip[] {
	return [...new Map(Object.values(trips).map((trip) => [trip.city, trip])).values()];
}
