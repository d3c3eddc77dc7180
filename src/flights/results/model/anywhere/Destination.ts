import type { NameMap } from '@/core/trip/FlightSearchResponse';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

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

/** The cheapest trip to each of many cities. */
export interface WildcardSearchResponse {
	trips?: WildcardTrip[] | Record<string, WildcardTrip>;
	cities?: Record<string, { name: string; airports?: string[] }>;
	/** Only where the request asked for them. */
	airlines?: NameMap;
}

interface WildcardTrip {
	/** The destination's city or airport code, by which everything else knows it. */
	city: string;
	/** US cents. */
	cost: number;
	hidden_city: boolean;
	/** US cents: what the trip costs elsewhere. */
	regular_cost?: number;
}

/** Whatever has neither a name nor a place on the map can't be offered. */
export const placeTrips = (
	trips: readonly WildcardTrip[],
	cities: WildcardSearchResponse['cities'],
	coordinates: ReadonlyMap<string, Coordinate>,
): Destination[] =>
	trips.flatMap((trip) => {
		const coordinate = coordinates.get(trip.city);
		const city = cities?.[trip.city];
		return coordinate && city?.name
			? [{ ...trip, coordinate, cityName: city.name, airportCodes: city.airports ?? [] }]
			: [];
	});

/** One trip for each city: a later one takes the place of the earlier. */
export const latestByCity = <Trip extends { city: string }>(trips: readonly Trip[]): Trip[] => [
	...new Map(trips.map((trip) => [trip.city, trip])).values(),
];

/** What a search of the whole world fails with when it brings nothing. */
export const NOTHING_FOUND = 'No wildcard trips found';

/** What the user reads in place of destinations. Only a search that didn't go through is worth another try. */
export function emptyReason(error: Error | null) {
	const { errors, flights } = LocalizedStrings;
	return error && error.message !== NOTHING_FOUND
		? { message: errors.somethingWentWrong, canRetry: true }
		: { message: flights.noResults, canRetry: false };
}
