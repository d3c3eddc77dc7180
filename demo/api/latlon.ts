/*
 * Maps places to positions, keyed by slug and not by the code that was asked for. Places that
 * can't be found are left out.
 */
import { placeOf } from '../data/places';
import { list, text } from '../fields';
import type { Operation } from '../Operation';

export const GET: Operation = async ({ fields }) => {
	const found = await Promise.all(list(fields.codes).map((code) => placeOf(text(code))));
	return Object.fromEntries(
		found.flatMap((place) => {
			// The first airport gives the position of the whole place.
			const [airport] = place?.airports ?? [];
			return place && airport
				? [[place.slug, { lat: airport.latitude, lon: airport.longitude }]]
				: [];
		}),
	);
};
