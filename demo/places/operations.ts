/*
 * Answers the app's requests for place suggestions, positions and the nearest airport. The three
 * hint operations share `findPlaces` and differ in how they reshape its result: as places, as
 * cities or as airports for rental cars. The other two look up airports directly, by code or by
 * closeness to a position.
 */
import { type Airport, airportsByCode, distance, type Position } from '../data/airports';
import { citiesById, cityIdOf } from '../data/cities';
import { findPlaces, placeOf } from '../data/places';
import { list, number, text } from '../fields';
import type { Operations } from '../Operation';

/** Its reply has no position, which the app must cope with. */
const cityWithoutPosition = 'Casablanca';

/**
 * Where `GET location.php` searches from when the request has no latitude.
 */
const newYork = { latitude: 40.71, longitude: -74.01 };

/** Travellers accept a longer way to a busier airport. */
const effort = (here: Position, airport: Airport) =>
	distance(here, airport) + Math.min(airport.rank, 250);

export const placeOperations: Operations = {
	'GET hint.php': async ({ fields }) => {
		// Only version 2 of the request gets regions among the hints.
		const withRegions = text(fields.version) === '2';
		const places = await findPlaces(text(fields.term), number(fields.limit, 12), withRegions);
		return {
			success: true,
			hints: places.map(({ slug, code, title, subtitle, image }) => ({
				_slug: slug,
				...(code && { code }),
				title,
				subtitle,
				image,
			})),
		};
	},

	'GET hint_city.php': async ({ fields }) => {
		// Asks for more places than are returned, because several may lead to the same city and
		// the limit applies only at the end.
		const places = await findPlaces(text(fields.term), 60, false);
		const cities = await citiesById();
		// Only the first airport of a place counts. The set drops repeated cities but keeps the
		// order of the matches.
		const ids = new Set(places.flatMap(({ airports }) => airports.slice(0, 1).map(cityIdOf)));
		// Ids without a known city vanish here, before the limit is applied, so they don't take up
		// a slot.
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
	},

	/** Rental cars are at airports; the hint for a city leads to its busiest one. */
	'GET car_hint.php': async ({ fields }) => {
		const places = await findPlaces(text(fields.term), 12, false);
		return {
			success: true,
			hints: places.map(({ slug, title, code, subtitle, airports }) => ({
				title: airports.length > 1 ? title : `${title} (${code})`,
				subtitle: subtitle.split(',').join(', '),
				_slug: slug.toLowerCase(),
			})),
		};
	},

	'GET latlon.php': async ({ fields }) => {
		// Codes are looked up in parallel; those without a place or an airport are left out of the
		// reply, not reported.
		const found = await Promise.all(list(fields.codes).map((code) => placeOf(text(code))));
		return Object.fromEntries(
			found.flatMap((place) => {
				const [airport] = place?.airports ?? [];
				return place && airport
					? [[place.slug, { lat: airport.latitude, lon: airport.longitude }]]
					: [];
			}),
		);
	},

	/** The airport to leave from; without a position, guessed from the network address. */
	'GET location.php': async ({ fields }) => {
		const here = fields.lat
			? { latitude: number(fields.lat), longitude: number(fields.lng) }
			: newYork;
		const airports = [...(await airportsByCode()).values()];
		// Rank adds to the distance, up to 250: an airport at 40 with rank 5 costs 45 and beats
		// one at 10 with rank 300, which costs 260. On a tie the earlier one stays.
		const nearest = airports.reduce((best, one) =>
			effort(here, one) < effort(here, best) ? one : best,
		);
		const { code, name, city, state, country } = nearest;
		return { success: true, src: code, name, city, state, country, objectID: cityIdOf(nearest) };
	},
};
