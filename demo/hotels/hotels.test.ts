/** @jest-environment node */
import type { HotelResult, HotelSearchResponse } from '@/core/hotels/HotelResult';
import { readHotelBook } from '@/hotels/details/model/HotelBook';
import { readHotelDetails } from '@/hotels/details/model/HotelDetails';
import { operations } from '../operations';

/**
 * Three nights in two rooms; `ask` adds this to each request, and the expected totals below depend
 * on it.
 */
const stay = 'checkin=2030-05-08&checkout=2030-05-11&num_rooms=2';
const ask = async (file: string, place: string) =>
	(await operations.request(`/${file}.php?${place}&${stay}`)).json();

const hotelsIn = async (city: number): Promise<readonly HotelResult[]> => {
	const reply: HotelSearchResponse = await ask('hotel_search', `city_id=${city}`);
	return reply.hotels;
};

/**
 * The ids of the two cities whose numbers of best deals are fixed, at 24 and 11, instead of drawn.
 */
const newYork = 800049480;
const boston = 843815754;

test('the first city has hotels of every kind, each as often as the app needs it', async () => {
	const hotels = await hotelsIn(newYork);
	// Counts the hotels for which the condition is truthy, so a condition may return a rate
	// instead of a boolean.
	const count = (isOne: (hotel: HotelResult) => unknown) => hotels.filter(isOne).length;
	expect(new Set(hotels.map(({ name }) => name)).size).toBe(hotels.length);
	expect(count(({ rates }) => rates?.tarvolin_rate)).toBeGreaterThanOrEqual(12);
	// Each condition picks hotels with one gap or oddity that the app has to cope with. Code 23 is
	// the rooftop bar, the one amenity for which the app has no text of its own.
	for (const lacks of [
		({ rates }: HotelResult) => !rates,
		({ rates }: HotelResult) => rates && !rates.ridevadir_low_rate,
		({ rates }: HotelResult) => rates && !rates.tarvolin_new_rate,
		({ ratings }: HotelResult) => !ratings.review_rating,
		({ ratings }: HotelResult) => !ratings.star_rating,
		({ photos }: HotelResult) => photos.length === 0,
		({ photos }: HotelResult) => photos[0]?.includes('/lost/'),
		({ chain_name }: HotelResult) => !chain_name,
		({ amenity_codes }: HotelResult) => amenity_codes.includes(23),
	]) {
		expect(count(lacks)).toBeGreaterThan(5);
	}
	const [priced] = hotels.filter(({ rates }) => rates?.ridevadir_low_rate);
	const { ridevadir_low_rate: night, ridevadir_low_rate_total: total } = priced?.rates ?? {};
	// The total covers 3 nights and 2 rooms with taxes on top, so it has to exceed six times the
	// nightly rate.
	expect(total).toBeGreaterThan((night ?? 0) * 3 * 2);
});

test('one city has one best deal too few', async () => {
	const deals = (await hotelsIn(boston)).filter(({ rates }) => rates?.tarvolin_rate);
	// One below the twelve from which the app highlights best deals.
	expect(deals).toHaveLength(11);
});

test('the cheapest room costs what the list says, is sold at that price and has enough beds', async () => {
	const [hotel] = (await hotelsIn(newYork)).filter(({ rates }) => rates?.tarvolin_new_rate);
	// Five guests share the two rooms, so the offer needs an occupancy of at least five; 6 is
	// expected below.
	const reply = await ask('hotel_detail', `hotel_id=${hotel?.id}&numAdults=4&numChildren=1`);
	const [room] = readHotelDetails(reply, 0).rooms;
	expect(room?.price_details).toMatchObject({
		display_price: hotel?.rates?.tarvolin_new_rate,
		display_total: hotel?.rates?.tarvolin_new_rate_total,
	});
	// Asks for the same room by its `ppn_bundle`, as the checkout does, to compare its price with
	// the one in the details.
	const offer = readHotelBook(await ask('hotel_book', `ppn_bundle=${room?.ppn_bundle}`), '');
	expect(offer).toMatchObject({
		check_in: '2030-05-08',
		check_out: '2030-05-11',
		room_info: {
			num_rooms: 2,
			num_nights: 3,
			benchmark_price: room?.benchmark_price,
			occupancy_limit: 6,
		},
	});
	// The fallback can't match a priced room, whereas an empty object would match anything and
	// hide missing price details.
	expect(room?.price_details).toMatchObject(offer?.room_info.price_details ?? { display_total: 0 });
});

test('an area is answered in rounds, with the hotels of all its towns', async () => {
	const region = '{"max_lat": 40.8, "min_lat": 40.5, "max_lng": -73.7, "min_lng": -74.3}';
	const rounds = [];
	// Repeats the same request; only the number of times it was asked makes the replies differ.
	for (let round = 0; round < 3; round++) {
		const { items, incomplete } = await ask(
			'hotel_location_search',
			`region=${encodeURIComponent(region)}`,
		);
		// Items that have no details yet are dropped here but still count in `items.length`, which
		// gives the known share.
		const details: HotelResult[] = items.flatMap(
			({ detail }: { detail?: HotelResult }) => detail ?? [],
		);
		rounds.push({ incomplete, known: details.length / items.length, details });
	}
	expect(rounds.map(({ incomplete }) => incomplete)).toEqual([true, true, false]);
	// In tenths: no details at first, about seven in ten in the second round and all in the last.
	expect(rounds.map(({ known }) => Math.round(known * 10))).toEqual([0, 7, 10]);
	// Only the last round has every hotel's details, so the towns are taken from there.
	const towns = new Set(rounds[2]?.details.map(({ city }) => city));
	expect([...towns]).toEqual(expect.arrayContaining(['New York, NY', 'Newark, NJ']));
});
