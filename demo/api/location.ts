import { type Airport, airportsByCode } from '../data/airports';
import { cityIdOf } from '../data/cities';
import { distance, type Position } from '../data/distance';
import { number } from '../fields';
import type { Operation } from '../Operation';

const newYork = { latitude: 40.71, longitude: -74.01 };

/** People pass a small airport to reach a busy one. */
const effort = (here: Position, airport: Airport) =>
	distance(here, airport) + Math.min(airport.rank, 250);

/** The airport to leave from; without a position, from where the network address points to. */
export const GET: Operation = async ({ fields }) => {
	const here = fields.lat
		? { latitude: number(fields.lat), longitude: number(fields.lng) }
		: newYork;
	const airports = [...(await airportsByCode()).values()];
	const nearest = airports.reduce((best, one) =>
		effort(here, one) < effort(here, best) ? one : best,
	);
	const { code, name, city, state, country } = nearest;
	return { success: true, src: code, name, city, state, country, objectID: cityIdOf(nearest) };
};
