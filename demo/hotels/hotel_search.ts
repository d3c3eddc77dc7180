/*
 * Lists the hotels of one city, together with the chains and amenities that go with them. The city
 * comes from an airport code if that is known, and otherwise from the city id.
 */
import { airportsByCode } from '../data/airports';
import { citiesById, cityIdOf } from '../data/cities';
import { slugOf } from '../data/places';
import { number, text } from '../fields';
import type { Operation } from '../Operation';
import { hotelReply, stayOf } from './hotelReply';
import { hotelsOf } from './hotels';
import { amenityNames } from './names';

export const searchHotels: Operation = async ({ fields, context }) => {
	const airport = (await airportsByCode()).get(text(fields.airport).toUpperCase());
	const city = (await citiesById()).get(airport ? cityIdOf(airport) : text(fields.city_id));
	if (!city) return { success: false, message: 'No hotels there.' };

	const { url } = context.req;
	// Without a limit, the infinite default makes `slice` keep the whole list.
	const found = hotelsOf(city).slice(0, number(fields.limit, Number.POSITIVE_INFINITY));
	const address = [city.name, city.state || city.country].filter(Boolean).join(', ');
	// A city without hotels is still a success, with a message and an empty list. Amenity codes
	// start at 1, hence `index + 1`.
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
