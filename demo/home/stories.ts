/*
 * Answers with groups of stories, one group for each city shown. The handler chooses the cities
 * and the airport that flights leave from. For each city, `groupOf` gathers the payloads, then
 * gives each a picture and a link that depend on its type. A flight or hotel that can't be found
 * is left out, so groups differ in length.
 */
import type { StoryPayload } from '@/home/model/stories/StoryGroup';
import { type Airport, airportsByCode } from '../data/airports';
import { citiesById, cityIdOf } from '../data/cities';
import { placeOf } from '../data/places';
import { seeded } from '../data/seeded';
import { text } from '../fields';
import { ratesOf, stayOf } from '../hotels/hotelReply';
import { hotelsOf } from '../hotels/hotels';
import type { Operation } from '../Operation';
import { dealTo } from './deals';

/**
 * The order matters: beside a requested place only the first two appear, so the slow picture and
 * the video need the full list or a request for their own city.
 */
const cities = ['LIS', 'HND', 'CUN', 'KEF', 'SYD', 'RAK', 'DEN'];

/** One story of the first city has a broken picture, one of the second a slow picture. */
const cityWithLostPicture = 'HND';
const cityWithSlowPicture = 'CUN';

/** Includes a story of a type that the app doesn't know. */
const cityWithVideo = 'KEF';

const activities = [
	{
		name: 'Old Town on Foot',
		description:
			'Two hours through lanes that no bus can enter, with somebody who grew up there. Ends where the locals have lunch.',
		badge: 'Most booked',
		stars: 4.5,
		ratings: 1284,
		price: 18,
	},
	{
		name: 'Sunset by Boat',
		description:
			'The town from the water, when its windows begin to shine. Blankets and something hot to drink are on board.',
		stars: 5,
		ratings: 356,
		price: 49,
	},
	{
		name: 'Market Breakfast',
		description: 'Five stalls, five bites, one coffee. Come hungry.',
		badge: 'New',
		price: 27.5,
	},
	{
		name: 'Hills by Bicycle',
		description:
			'Up with a motor, down with the wind. The guide knows every bench with a view, and helmets come in all sizes.',
		badge: '',
		stars: 4,
		ratings: 92,
		price: 35,
	},
];

/** A flight to the city, a hotel and activities. */
async function payloadsOf(city: Airport, from: Airport): Promise<StoryPayload[]> {
	// `dealTo` returns an empty array when it finds no trip. `deal` is then undefined and the
	// flight story is left out.
	const [deal] = await dealTo(city, [from], new Date().toISOString().slice(0, 10));
	const place = (await citiesById()).get(cityIdOf(city));
	// Takes the first hotel that has both ratings and a saving above 0.1. A hotel without a saving
	// counts as 0 and is passed over.
	const hotel =
		place &&
		hotelsOf(place).find(
			({ saving = 0, ratings }) => saving > 0.1 && ratings.review_rating && ratings.star_rating,
		);
	const price = hotel && ratesOf(hotel, stayOf({}));
	// The start is at most 2 for the four activities, so that two are left to take: from 2 the
	// slice gives the third and the fourth. The city's code is part of the seed.
	const start = seeded('things to do', city.code).whole(0, activities.length - 2);
	return [
		...(deal
			? [
					{
						...deal,
						type: 'flight' as const,
						src_city: from.city,
						dst_city: city.city,
						savings: deal.savings ?? undefined,
					},
				]
			: []),
		...(price
			? [
					{
						type: 'hotel' as const,
						name: hotel.name,
						price,
						rating: hotel.ratings.review_rating,
						stars: hotel.ratings.star_rating,
					},
				]
			: []),
		...activities
			.slice(start, start + 2)
			.map((activity) => ({ ...activity, type: 'activity' as const })),
	];
}

/** Flight and hotel usually share a picture. */
function pictureOf({ code }: Airport, { type }: StoryPayload, index: number) {
	if (type === 'hotel' && code === cityWithLostPicture) return 'lost';
	if (type === 'hotel' && code === cityWithSlowPicture) return 'slow';
	// `index` counts all payloads of the group, not just activities. After a flight and a hotel
	// they get `activity-2` and `activity-3`; if one of those is missing, `activity-1` and
	// `activity-2`.
	return type === 'activity' ? `activity-${index}` : 'story';
}

function linkOf(city: Airport, from: Airport, payload: StoryPayload, origin: string) {
	if (payload.type === 'flight') {
		const { depart_date, return_date } = payload;
		// One-way deals have null as their return date. The filter drops it, so the link ends with
		// the departure instead of an empty part.
		const way = [from.code, city.code, depart_date, return_date].filter(Boolean);
		return `tarvolin://flights/${way.join('/')}`;
	}
	// City names can contain spaces or a slash, which would split the path if it weren't encoded.
	if (payload.type === 'hotel') return `${origin}/partner/hotels/${encodeURIComponent(city.city)}`;
	return null;
}

async function groupOf(city: Airport, from: Airport, origin: string) {
	const pictures = `${origin}/img/stories/${city.code.toLowerCase()}`;
	const stories = (await payloadsOf(city, from)).map((payload, index) => ({
		image_url: `${pictures}/${pictureOf(city, payload, index)}.jpg`,
		readmore_url: linkOf(city, from, payload, origin),
		payload,
	}));
	return {
		title: city.city,
		image_url: `${origin}/cities_200/${city.code.toLowerCase()}.jpg`,
		stories:
			city.code === cityWithVideo
				? [...stories, { image_url: `${pictures}/story.jpg`, payload: { type: 'video' } }]
				: stories,
	};
}

/**
 * Stands first in each reply that has groups, so a reader meets a group with no stories before the
 * real ones.
 */
const nobodysPlace = { title: 'Atlantis', image_url: '', stories: [] };

/** Stories of the requested place and two others, or of popular cities. */
export const stories: Operation = async ({ fields, context }) => {
	const asked = text(fields.airport);
	const [airport] = (await placeOf(asked))?.airports ?? [];
	// Only a place that was asked for and not found ends here. Without a request the popular
	// cities follow.
	if (asked && !airport) return { version: 1, stories: [] };

	const byCode = await airportsByCode();
	// Flights to JFK start from LAX, so that none leads back to its own airport. `cities` contains
	// neither of the two; adding one would need the same care.
	const from = byCode.get(airport?.code === 'JFK' ? 'LAX' : 'JFK');
	if (!from) throw new Error('There are no airports');
	const popular = cities.flatMap((code) => byCode.get(code) ?? []);
	const shown = airport ? [airport, ...popular.slice(0, 2)] : popular;
	const { origin } = new URL(context.req.url);
	// The groups are built at the same time, but `Promise.all` keeps the order of `shown`, with
	// the requested place first.
	const groups = await Promise.all(shown.map((city) => groupOf(city, from, origin)));
	return { version: 1, stories: [nobodysPlace, ...groups] };
};
