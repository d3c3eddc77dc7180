import type { Coordinate, Destination } from './Destination';
import type { WildcardSearchResponse, WildcardTrip } from './WildcardSearchResponse';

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
