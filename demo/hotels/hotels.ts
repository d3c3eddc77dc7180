import type { HotelResult } from '@/core/hotels/HotelResult';
import { type City, citiesById } from '../data/cities';
import { isLand } from '../data/land';
import { remembered, type Seeded, seeded } from '../data/seeded';
import { amenityNames, signs } from './names';

/** Without `rates`, since those depend on the stay. */
export interface Hotel extends Omit<HotelResult, 'rates'> {
	timeZone: string;
	/** The partner's average price per night in US dollars; absent when the hotel has no prices. */
	usualPrice?: number;
	/** How far our own price is below the partner's, relative to it; absent when we have none. */
	saving?: number;
	isBestDeal?: boolean;
	/** The partner doesn't sell this hotel. */
	isOwnOnly?: boolean;
}

const newYork = '800049480';
const soldOutCity = 'Longyearbyen';

/** The app highlights best deals only from twelve on. */
const cityWithElevenBestDeals = 'Boston';

const bestDealsIn = ({ id, name }: City) => {
	if (id === newYork) return 24;
	return name === cityWithElevenBestDeals ? 11 : seeded('deals', id).whole(0, 20);
};

/** As many as the list of places says, sorted by popularity. */
export const hotelsOf = remembered(
	({ id }: City) => id,
	(city): Hotel[] => {
		const offset = seeded('signs', city.id).whole(0, signs.length - 1);
		const hotels = [...signs.slice(offset), ...signs.slice(0, offset)]
			.slice(0, city.name === soldOutCity ? 0 : city.hotelCount)
			.map((sign, index) => hotelOf(city, index, sign));
		const deals = hotels.filter(({ usualPrice, saving = 0 }) => usualPrice && saving > 0.1);
		for (const hotel of deals.slice(0, bestDealsIn(city))) hotel.isBestDeal = true;
		return hotels;
	},
);

/** A hotel's id starts with the id of its city. */
const idsPerCity = 10_000;

export async function hotelById(id: number) {
	const city = (await citiesById()).get(String(Math.floor(id / idsPerCity)));
	return city && hotelsOf(city)[id % idsPerCity];
}

function hotelOf(
	city: City,
	index: number,
	{ street, chain, named }: (typeof signs)[number],
): Hotel {
	const id = Number(city.id) * idsPerCity + index;
	const random = seeded('hotel', id);
	const stars = random.pick([1.5, 2, 2.5, 3, 3, 3.5, 3.5, 4, 4, 4.5, 5]);
	const score = Math.min(9.9, random.between(3.9, 8) + stars * 0.42);
	const usualPrice = (28 + 17 * stars ** 1.55) * random.between(0.7, 1.6);
	const isCancellable = random.chance(0.7);
	/** Leaves a fact out now and then. */
	const known = <Fact>(fact: Fact) => (random.chance(0.96) ? fact : undefined);
	return {
		id,
		name: named(street, city.name),
		address: `${random.whole(1, 240)} ${street}`,
		city: [city.name, city.state].filter(Boolean).join(', '),
		city_id: Number(city.id),
		state: city.state,
		country: city.country,
		timeZone: city.airport.timeZone,
		chain_name: chain,
		location: somewhereIn(city, random),
		amenity_codes: amenityNames
			.map((_, place) => place + 1)
			.filter((code) => random.chance(code === 5 ? 0.8 : 0.09 * stars)),
		description: descriptionOf(city, stars, random),
		photos: photosOf(id, random),
		policy: { is_cancellable: isCancellable, free_cancel: isCancellable && random.chance(0.6) },
		ratings: {
			star_rating: known(stars),
			review_rating: known(Math.round(score * 10) / 10),
			review_count: random.whole(0, 2400),
			value_rating: Math.round((score * 400) / (usualPrice + 60)) / 10,
			ranking: city.id === newYork ? city.hotelCount - index : 0,
			custom_rating: known(score),
		},
		usualPrice: known(usualPrice),
		saving: random.chance(0.35) ? random.pick([0, 0.08, 0.12, 0.18, 0.25, 0.33, -0.04]) : undefined,
		isOwnOnly: random.chance(0.05),
	};
}

/** More likely close to the centre, and never in the water. */
function somewhereIn({ latitude, longitude }: City, random: Seeded) {
	let [lat, lng] = [latitude, longitude];
	for (let reach = 0.09; reach < 1; reach *= 1.1) {
		const [angle, distance] = [random.between(0, 2 * Math.PI), reach * random.next() ** 1.3];
		lat = latitude + distance * Math.sin(angle);
		lng = longitude + (distance * Math.cos(angle)) / Math.cos((latitude * Math.PI) / 180);
		if (isLand(lat, lng)) break;
	}
	return { lat, lng };
}

/** Some hotels have no photos, and some have a broken first one. */
function photosOf(id: number, random: Seeded) {
	if (random.chance(0.04)) return [];
	const photos = Array.from(
		{ length: random.whole(1, 14) },
		(_, index) => `/img/hotels/${id}/${index + 1}.jpg`,
	);
	return random.chance(0.05) ? [`/img/hotels/${id}/lost/1.jpg`, ...photos.slice(1)] : photos;
}

const descriptionOf = ({ name }: City, stars: number, random: Seeded) =>
	[
		`${random.pick(['A quiet house', 'A lively place', 'A small world of its own'])} ${random.pick(['close to the sights', 'within reach of the station', 'on a street full of caf&eacute;s'])} of ${name}.`,
		stars >= 4
			? 'Rooms have thick walls, good beds and a view worth waking up for.'
			: 'Rooms are plain and clean, and the staff know their way around town.',
		random.pick([
			'Breakfast is served until eleven.',
			'The bar stays open for late arrivals.',
			'Luggage can wait at the desk on the day you leave.',
		]),
	].join(' ');
