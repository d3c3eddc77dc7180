/*
 * Builds repeatable hotels in which each varying field is computed from the index with a
 * remainder, so two calls with the same amount give equal data and the ids are unique, starting at
 * 0.
 */
import type { HotelResult } from '@/core/hotels/HotelResult';

/** Hotels as in a large city: prices vary, some have none, and a third have deals. */
export const manyHotels = (amount: number): HotelResult[] =>
	Array.from({ length: amount }, (_, id) => {
		// Runs from 40 to 439.99. Id 6 gives 47,514 % 40,000 = 7,514, so its price is 40 + 75.14 =
		// 115.14.
		const price = 40 + ((id * 7919) % 40_000) / 100;
		return {
			id,
			name: `Hotel ${id % 2 === 0 ? 'Harbor' : 'Garden'} ${id}`,
			location: { lat: 40 + (id % 97) / 500, lng: -74 + (id % 89) / 500 },
			chain_name: id % 3 === 0 ? null : `Chain ${id % 12}`,
			amenity_codes: [1, 2, 3, 5, 8, 13, 21].filter((code) => (id + code) % 3 > 0),
			photos: [],
			rates:
				id % 20 === 0
					? undefined
					: {
							ridevadir_low_rate: price,
							...(id % 3 === 0 && { tarvolin_new_rate: price * 0.8 }),
							...(id % 9 === 0 && { tarvolin_rate: price * 0.7 }),
						},
			ratings: {
				star_rating: 1 + (id % 9) / 2,
				review_rating: 4 + ((id * 31) % 60) / 10,
				value_rating: ((id * 17) % 100) / 10,
				ranking: (id * 104_729) % 5000,
			},
		};
	});
