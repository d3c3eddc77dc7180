import { type Airport, airportsByCode } from './airports';
import { busiestAirports } from './busiestAirports';
import { cityCodeOf, neighborsOf } from './places';

export interface Destination {
	/** The city's own code, or that of its only airport. */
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

/** Where people fly to: the busiest cities of the world, or whatever has an airport in one part of it. */
export async function destinations(region: Region | undefined): Promise<Destination[]> {
	const byCode = await airportsByCode();
	const airports = region
		? [...byCode.values()].filter(
				({ latitude, longitude }) =>
					latitude <= region.north &&
					latitude >= region.south &&
					longitude <= region.east &&
					longitude >= region.west,
			)
		: busiestAirports.flatMap((code) => byCode.get(code) ?? []);
	const busiestOfCities = new Map(airports.toReversed().map((one) => [cityCodeOf(one), one]));
	const cities = [...busiestOfCities].reverse().slice(0, region && mostInRegion);
	return Promise.all(
		cities.map(async ([code, airport]) => ({ code, airports: await neighborsOf(airport) })),
	);
}
