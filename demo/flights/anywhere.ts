/*
 * Answers a search without a destination by pricing a trip from one place to each of many cities.
 * The candidates come from destinations, which takes the airports inside the map region, or a
 * fixed list without one, and reduces them to one entry per city. searchAnywhere drops the city of
 * departure, asks for the cheapest trip to each remaining city in turn and scales the result to
 * the party. The reply also carries the names that the app needs to show these codes.
 */
import { airlines } from '../data/airlines';
import { type Airport, airportsByCode, busiestAirports } from '../data/airports';
import { cityCodeOf, neighborsOf, placeOf } from '../data/places';
import { type Fields, number, text } from '../fields';
import type { Operation } from '../Operation';
import { partyOf, priceFactor } from './fares';
import { isHiddenCity } from './Journey';
import { cheapestTrip } from './prices';
import { passesFilters } from './search';

/**
 * Fields are strings, so a latitude of "0" still counts as given; only a missing or empty ur_lat
 * means no region.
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
export const searchAnywhere: Operation = async ({ fields }) => {
	const from = await placeOf(text(fields.from));
	if (!from) return { success: false, message: 'Unknown place' };

	// Trips are priced for one adult in economy; this factor turns cost and saving into amounts
	// for the whole party.
	const factor = priceFactor(partyOf(fields));
	const passes = passesFilters(fields.filters);
	const isElsewhere = ({ airports }: { airports: { city: string }[] }) =>
		airports[0]?.city !== from.airports[0]?.city;
	const all = (await destinations(regionOf(fields))).filter(isElsewhere);
	const trips = [];
	for (const { code, airports } of all) {
		const ends: [typeof airports, typeof airports] = [from.airports, airports];
		const trip = await cheapestTrip(ends, text(fields.depart), text(fields.return), passes);
		// A city without a trip is left out of the trips but stays in the cities and airports of
		// the reply.
		if (!trip) continue;
		const cost = Math.round(trip.cost * factor);
		// With a cost of 9000 and a saving of 2500 after scaling, the regular cost is 11500;
		// without a saving, the key is absent.
		const saved = Math.round(trip.departure.saving * factor);
		trips.push({
			city: code,
			cost,
			hidden_city: isHiddenCity(trip.departure.journey),
			...(saved > 0 && { regular_cost: cost + saved }),
		});
	}
	// The city's entry follows its airports because the last entry for a key wins: where both
	// share a code, the city's name is kept.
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

export interface Destination {
	/** The city's code, or that of its only airport. */
	code: string;
	airports: Airport[];
}

export interface Region {
	north: number;
	east: number;
	south: number;
	west: number;
}

const mostInRegion = 60;

/** The world's busiest cities, or the busiest ones inside the region. */
export async function destinations(region: Region | undefined): Promise<Destination[]> {
	const byCode = await airportsByCode();
	// The edges of the region count as inside.
	const airports = region
		? [...byCode.values()].filter(
				({ latitude, longitude }) =>
					latitude <= region.north &&
					latitude >= region.south &&
					longitude <= region.east &&
					longitude >= region.west,
			)
		: busiestAirports.flatMap((code) => byCode.get(code) ?? []);
	// A Map keeps the last value for a key, so going through the list backwards leaves each city
	// with its first listed airport.
	const busiestOfCities = new Map(airports.toReversed().map((one) => [cityCodeOf(one), one]));
	// Without a region the limit is undefined, and slice keeps the whole list.
	const cities = [...busiestOfCities].reverse().slice(0, region && mostInRegion);
	return Promise.all(
		cities.map(async ([code, airport]) => ({ code, airports: await neighborsOf(airport) })),
	);
}
