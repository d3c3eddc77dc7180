import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** A place that one can fly to, as the search without a destination finds it. */
interface Destination {
	city: string;
	airportCodes: readonly string[];
	/** US cents. */
	cost: number;
	hidden_city: boolean;
}

export const sortTripsWithLocationFunction = (a: Destination, b: Destination) => a.cost - b.cost;

/** The destinations that pass the filters, cheapest first. */
export function filteredTripsWithLocation<Trip extends Destination>(
	trips: readonly Trip[] | undefined,
	{ types, cities, dstAirports, price }: FlightFilterSet = {},
) {
	const isAll = (choices: object | undefined) => !choices || Object.keys(choices).length === 0;
	return (trips ?? [])
		.filter(
			(trip) =>
				(isAll(types) || types?.[trip.hidden_city ? 'hiddenCity' : 'standard'] === true) &&
				(isAll(cities) || cities?.[trip.city] === true) &&
				(!dstAirports || trip.airportCodes.some((code) => dstAirports[code])) &&
				(price === undefined || trip.cost <= price * 100),
		)
		.sort(sortTripsWithLocationFunction);
}
