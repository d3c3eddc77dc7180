/*
 * Keeps the destinations that pass every filter given; an absent filter passes all, and so does an
 * empty `types` or `cities`.
 */
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Destination } from './Destination';

type Filtered = Pick<Destination, 'city' | 'airportCodes' | 'cost' | 'hidden_city'>;

/** The destinations that pass the filters, cheapest first. */
export function filteredTripsWithLocation<Trip extends Filtered>(
	trips: readonly Trip[],
	{ types, cities, dstAirports, price }: FlightFilterSet = {},
) {
	const isAll = (choices: object | undefined) => !choices || Object.keys(choices).length === 0;
	// `price` is in dollars and `cost` in cents: 50 lets through costs up to 5000. Sorting the
	// filtered copy leaves `trips` untouched.
	return trips
		.filter(
			(trip) =>
				(isAll(types) || types?.[trip.hidden_city ? 'hiddenCity' : 'standard'] === true) &&
				(isAll(cities) || cities?.[trip.city] === true) &&
				(!dstAirports || trip.airportCodes.some((code) => dstAirports[code])) &&
				(price === undefined || trip.cost <= price * 100),
		)
		.sort((one, other) => one.cost - other.cost);
}
