/*
 * Derives the cities from the airports, one for each id, and remembers the map. Airports come
 * busiest first, so the first one of a city supplies its position and airport, and the cities end
 * up in the same order. Ids and hotel counts are seeded, hence equal on every run.
 */
import { type Airport, airportsByCode } from './airports';
import { remembered, seeded } from './seeded';

/** A city with hotels. */
export interface City {
	id: string;
	name: string;
	state: string;
	country: string;
	latitude: number;
	longitude: number;
	hotelCount: number;
	/** Its busiest airport. */
	airport: Airport;
}

/** The app has this id built in. */
const idOfNewYork = '800049480';

export const cityIdOf = ({ city, state, country }: Airport) =>
	city === 'New York' ? idOfNewYork : String(seeded('city', city, state, country).whole(8e8, 9e8));

/** By id, the most visited first. */
export const citiesById = remembered(
	() => '',
	async () => {
		const cities = new Map<string, City>();
		for (const airport of (await airportsByCode()).values()) {
			const id = cityIdOf(airport);
			// Later airports of the same city are less busy and must not replace the first.
			if (cities.has(id)) continue;
			const { city: name, state, country, latitude, longitude, rank } = airport;
			// A draw of 50 gives 600 hotels where the airport is among the busiest, and 50
			// elsewhere.
			const hotelCount = seeded('hotels', id).whole(20, 120) * (rank < 300 ? 12 : 1);
			cities.set(id, { id, name, state, country, latitude, longitude, hotelCount, airport });
		}
		return cities;
	},
);
