/*
 * Finds hotels in two ways: `searchHotels` lists those of one city, and `searchRegion` fills a map
 * with those of a city or a rectangle. The map fills in rounds: asking the same question again
 * brings more details until `incomplete` is false. `roundOf` counts the rounds in a map that lasts
 * as long as the process, so a question that was completed once is answered in full from then on.
 */
import type { HotelLocation } from '@/core/hotels/HotelResult';
import { citiesById, cityIdOf } from '../data/cities';
import { placeOf, slugOf } from '../data/places';
import { number, text } from '../fields';
import type { Operation } from '../Operation';
import { hotelReply, stayOf } from './hotelReply';
import { hotelsOf } from './hotels';
import { amenityNames } from './names';

export const searchHotels: Operation = async ({ fields, context }) => {
	// Also takes the code of a city with several airports.
	const place = await placeOf(text(fields.airport));
	// One airport is enough, since `cityIdOf` leads from it to the city. Without a known airport,
	// `city_id` decides.
	const airport = place?.code ? place.airports[0] : undefined;
	const city = (await citiesById()).get(airport ? cityIdOf(airport) : text(fields.city_id));
	if (!city) return { success: false, message: 'No hotels there.' };

	const { url } = context.req;
	// With infinity as its end, `slice` keeps the whole list.
	const found = hotelsOf(city).slice(0, number(fields.limit, Number.POSITIVE_INFINITY));
	const address = [city.name, city.state || city.country].filter(Boolean).join(', ');
	return {
		success: true,
		message: found.length > 0 ? '' : 'Everything is taken on these dates.',
		hotels: found.map((hotel) => hotelReply(hotel, stayOf(fields), url)),
		chains: [...new Set(found.flatMap(({ chain_name }) => chain_name ?? []))],
		amenities: Object.fromEntries(amenityNames.map((name, index) => [index + 1, name])),
		city: {
			city: address,
			permalink: `${new URL(url).origin}/hotels/${city.id}/${slugOf(address)}-hotels`,
		},
	};
};

/** Searches here never become complete. */
const cityWithoutEnd = 'Nuuk';

/** Limits for a map: the most popular hotels of the largest cities. */
const mostHotels = 300;
const mostCities = 40;

/** Degrees between a city's centre and its outermost hotels. */
const outskirts = 0.5;

const everywhere = () => true;

function within(region: string) {
	// An empty region becomes `{}`. Its limits are then undefined, each comparison is false, and
	// nothing lies inside.
	const { max_lat, min_lat, max_lng, min_lng } = JSON.parse(region || '{}');
	return ({ lat, lng }: HotelLocation, margin = 0) =>
		lat <= max_lat + margin &&
		lat >= min_lat - margin &&
		lng <= max_lng + margin &&
		lng >= min_lng - margin;
}

const rounds = new Map<string, number>();

/** The first reply has only places, the second some details, the third everything. */
function roundOf(question: string) {
	// The first time gives 1, not 0.
	const round = (rounds.get(question) ?? 0) + 1;
	rounds.set(question, round);
	return round;
}

export const searchRegion: Operation = async ({ fields, context }) => {
	const { url } = context.req;
	const byId = await citiesById();
	const city = byId.get(text(fields.city_id));
	const isInside = city ? everywhere : within(text(fields.region));
	// A city is tested by its centre, with a margin, because its hotels can reach into the map
	// from outside. With a `max_lat` of 10, a centre at 10.3 still passes, as 10.3 is below 10.5.
	// The hotels are then tested without a margin.
	const cities = city
		? [city]
		: [...byId.values()].filter(({ latitude: lat, longitude: lng }) =>
				isInside({ lat, lng }, outskirts),
			);
	// Cities are cut off before their hotels are sorted, so "largest" depends on `citiesById`
	// listing large cities first.
	const found = cities
		.slice(0, mostCities)
		.flatMap((one) => hotelsOf(one).filter(({ location }) => isInside(location)))
		.sort((one, other) => (other.ratings.review_count ?? 0) - (one.ratings.review_count ?? 0))
		.slice(0, mostHotels);
	// The whole query is the key: a moved map or other dates start again at round 1.
	const round = roundOf(new URL(url).search);
	// In the second round, the hotels at 0, 3, 6 and so on still lack details. The sorting above
	// has to be the same in each round, or details would vanish again.
	const isKnown = (index: number) => round > 2 || (round === 2 && index % 3 > 0);
	return {
		success: true,
		items: found.map((hotel, index) => ({
			hotel_id: hotel.id,
			location: hotel.location,
			detail: isKnown(index) ? hotelReply(hotel, stayOf(fields), url) : null,
		})),
		cities: {},
		incomplete: round < 3 || cities.some(({ name }) => name === cityWithoutEnd),
	};
};
