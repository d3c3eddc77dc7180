/*
 * Suggests cities for a typed term by searching places and mapping them to their cities.
 */
import { citiesById, cityIdOf } from '../data/cities';
import { findPlaces } from '../data/places';
import { number, text } from '../fields';
import type { Operation } from '../Operation';

/** The app must do without the position of this one. */
const cityWithoutPosition = 'Casablanca';

export const GET: Operation = async ({ fields }) => {
	const places = await findPlaces(text(fields.term), 60, false);
	const cities = await citiesById();
	// The first airport stands for its place. The set merges places of one city and keeps their
	// order, which is why 60 are fetched and the limit is applied only afterwards.
	const ids = new Set(places.flatMap(({ airports }) => airports.slice(0, 1).map(cityIdOf)));
	const found = [...ids].flatMap((id) => cities.get(id) ?? []).slice(0, number(fields.limit, 12));
	return {
		success: true,
		results: found.map(({ id, name, state, country, hotelCount, latitude, longitude }) => ({
			objectID: id,
			city: name,
			state_code: state,
			country,
			hotel_count: hotelCount,
			...(name !== cityWithoutPosition && { _geoloc: { lat: latitude, lng: longitude } }),
		})),
	};
};
