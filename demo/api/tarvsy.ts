/*
 * Finds the cheapest trip from one place to each destination, within a map region if one is sent.
 * Destinations in the starting city are removed, the others are priced one after another, and the
 * reply pairs the trips with lookup tables for the codes they use. A destination without a trip is
 * missing from `trips` but still stands in `cities` and `airports`.
 */
import { airlines } from '../data/airlines';
import { destinations, type Region } from '../data/destinations';
import { placeOf } from '../data/places';
import { type Fields, number, text } from '../fields';
import { cheapestTrip } from '../flights/cheapestTrip';
import { isHiddenCity } from '../flights/Journey';
import { partyOf, priceFactor } from '../flights/Party';
import { passesFilters } from '../flights/passesFilters';
import type { Operation } from '../Operation';

/**
 * `ur_lat` alone decides whether there is a region; without it `destinations` gets undefined.
 */
const regionOf = (fields: Fields): Region | undefined =>
	fields.ur_lat
		? {
				north: number(fields.ur_lat),
				east: number(fields.ur_lng),
				south: number(fields.ll_lat),
				west: number(fields.ll_lng),
			}
		: undefined;

/** The cheapest trip to each of many cities. */
export const GET: Operation = async ({ fields }) => {
	const from = await placeOf(text(fields.from));
	if (!from) return { success: false, message: 'Unknown place' };

	const factor = priceFactor(partyOf(fields));
	const passes = passesFilters(fields.filters);
	// Compares the cities of the first airports, so another airport of the starting city is no
	// destination either.
	const isElsewhere = ({ airports }: { airports: { city: string }[] }) =>
		airports[0]?.city !== from.airports[0]?.city;
	const all = (await destinations(regionOf(fields))).filter(isElsewhere);
	const trips = [];
	// Each search is awaited before the next one starts, so the time taken grows with the number
	// of destinations.
	for (const { code, airports } of all) {
		const ends: [typeof airports, typeof airports] = [from.airports, airports];
		const trip = await cheapestTrip(ends, text(fields.depart), text(fields.return), passes);
		if (!trip) continue;
		const cost = Math.round(trip.cost * factor);
		// Cost and saving are rounded separately and then added, so the difference shown is a
		// whole number. With a factor of 1, a cost of 200.4 and a saving of 50.4 give 200 and 250.
		// A saving that rounds to 0 leaves `regular_cost` out.
		const saved = Math.round(trip.departure.saving * factor);
		trips.push({
			city: code,
			cost,
			hidden_city: isHiddenCity(trip.departure.journey),
			...(saved > 0 && { regular_cost: cost + saved }),
		});
	}
	// City codes share this table with airport codes. Where a city and its airport have the same
	// code, the city's name comes later and replaces the airport's.
	const places = all.flatMap(({ code, airports }) => [
		...airports.map((airport) => [airport.code, { name: airport.name }]),
		[code, { name: airports[0]?.city }],
	]);
	return {
		success: true,
		trips,
		cities: Object.fromEntries(
			all.map(({ code, airports }) => [
				code,
				{ name: airports[0]?.city, airports: airports.map((airport) => airport.code) },
			]),
		),
		airports: Object.fromEntries(places),
		...(fields.include === 'airlines' && {
			airlines: Object.fromEntries(
				Object.entries(airlines).map(([code, { name }]) => [code, { name }]),
			),
		}),
	};
};
