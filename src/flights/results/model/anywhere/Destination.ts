import type { WildcardTrip } from './WildcardSearchResponse';

/** A city to fly to, with its cheapest trip. */
export interface Destination extends WildcardTrip {
	cityName: string;
	airportCodes: readonly string[];
	coordinate: Coordinate;
}

export interface Coordinate {
	latitude: number;
	longitude: number;
}
