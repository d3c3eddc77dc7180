import { airportsByCode } from '../data/airports';
import { cityIdOf } from '../data/cities';
import { distance } from '../data/distance';
import { number } from '../fields';
import type { Operation } from '../Operation';

const newYork = { latitude: 40.71, longitude: -74.01 };

/** The nearest airport that people fly from; without a position, the one that the network address points to. */
export const GET: Operation = async ({ fields }) => {
	const here = fields.lat
		? { latitude: number(fields.lat), longitude: number(fields.lng) }
		: newYork;
	const airports = [...(await airportsByCode()).values()].filter(({ rank }) => rank < 2000);
	const nearest = airports.reduce((best, one) =>
		distance(here, one) < distance(here, best) ? one : best,
	);
	const { code, name, city, state, country } = nearest;
	return { success: true, src: code, name, city, state, country, objectID: cityIdOf(nearest) };
};
