/*
 * Makes up the reviews of a hotel, with scores scattered around its own rating. All random choices
 * come from one generator seeded with the hotel's id, so that scores and texts stay the same
 * between requests. A choice added or moved in between would change those after it.
 */
import { inDays } from '../account/people';
import { seeded } from '../data/seeded';
import { number } from '../fields';
import type { Operation } from '../Operation';
import { hotelById } from './hotels';

const guests = ['Ana', 'Benjamin', 'Chiara', 'Dmitri', 'Emeka', 'Freya', 'Gita', 'Hiro', 'Ines'];

const liked = [
	'The bed was so good that we missed breakfast.',
	'Quiet at night, two minutes to the station &amp; friendly people at the desk.',
	'They kept our luggage all day and didn&rsquo;t want anything for it.',
	'',
];

const disliked = [
	'The lift is slow.',
	'Caf&eacute; on the ground floor opens only at nine.',
	'Our window looked at a wall. It is a nice wall, but still: we had paid for the view and were told on arrival that all rooms on that side were taken.',
	'',
];

/**
 * The tests run from the best score down, so their order matters: 8.4 fails the first and gets
 * "Excellent" from the second.
 */
const wordFor = (score: number) => {
	if (score >= 9) return 'Exceptional';
	if (score >= 8) return 'Excellent';
	if (score >= 7) return 'Good &amp; solid';
	return score >= 5 ? 'Okay' : 'Disappointing';
};

/** Some hotels have no reviews. */
export const hotelReviews: Operation = async ({ fields }) => {
	const hotel = await hotelById(number(fields.hotel_id));
	if (!hotel) return { success: false, message: 'We do not know this hotel.' };
	const random = seeded('reviews', hotel.id);
	// Hotels without a rating are treated as a 6.
	const usual = hotel.ratings.review_rating ?? 6;
	const reviews = Array.from({ length: random.chance(0.1) ? 0 : random.whole(1, 24) }, () => {
		// Rounded to one decimal and capped at 10: a usual 9.2 with 1.234 added gives 10, with
		// 1.234 taken off 7.966 and so 8. The range reaches further down than up, which puts the
		// average below the hotel's rating.
		const score = Math.round(Math.min(10, usual + random.between(-2.5, 1.5)) * 10) / 10;
		return {
			user_name: random.pick(guests),
			// The real backend sends some scores as strings.
			average_rating: random.chance(0.5) ? score : String(score),
			average_rating_description: wordFor(score),
			good_description: random.pick(liked),
			bad_description: random.pick(disliked),
			creation_date: inDays(-random.whole(1, 365)),
		};
	});
	const review_data = Object.fromEntries(reviews.map((review, index) => [`r${index}`, review]));
	return { success: true, reviews: { results: { review_data } } };
};
