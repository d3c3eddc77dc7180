import { failureText } from '@/core/backend/ApiResponse';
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
	/** Only if the request asked for them. */
	airlines?: NameMap;
}

interface WildcardTrip {
	/** The city or airport code of the destination, used as its id. */
	city: string;
	/** US cents. */
	cost: number;
	hidden_city: boolean;
	/** US cents: the usual price of this trip. */
	regular_cost?: number | null;
}

/** Adds names and coordinates, and leaves out cities without them. */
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

/** Keeps one trip for each city: the latest. */
export const latestByCity = <Trip extends { city: string }>(trips: readonly Trip[]): Trip[] => [
	...new Map(trips.map((trip) => [trip.city, trip])).values(),
];

/** The error message of a worldwide search without results. */
export const NOTHING_FOUND = 'No wildcard trips found';

/** The message shown instead of destinations. Only a failed request offers to try again. */
export function emptyReason(error: Error | null) {
	return error && error.message !== NOTHING_FOUND
		? { message: failureText(error), canRetry: true }
		: { message: LocalizedStrings.flights.noResults, canRetry: false };
}
