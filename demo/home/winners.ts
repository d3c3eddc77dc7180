/*
 * Builds a list of past hidden-city savings, with at most one entry for each of the last 14 days.
 * Each day has its own generator, seeded with the date and the asked place, which draws some
 * cities to search and the traveller's details. The journey with the largest saving wins the day.
 * A day without a hidden-city journey adds nothing, so the list can be shorter than 14.
 */
import { airportsByCode, busiestAirports, distance } from '../data/airports';
import { type Place, placeOf } from '../data/places';
import { seeded } from '../data/seeded';
import { text } from '../fields';
import { findJourneys } from '../flights/findJourneys';
import { isHiddenCity, lastFlownLeg } from '../flights/Journey';
import { addDays } from '../flights/localTime';
import type { Operation } from '../Operation';

/** There are no winners from here. */
const placeWithoutWinners = 'ANC';

const days = 14;
const kilometresPerMile = 1.609;

/** The traveller who saved the most with a hidden-city ticket on one day. */
async function winnerOf(date: string, asked: Place | undefined) {
	const byCode = await airportsByCode();
	// The draws below share this generator, so adding or moving one changes the values drawn after
	// it.
	const random = seeded('winner', date, asked?.slug);
	const somewhere = () => byCode.get(random.pick(busiestAirports.slice(0, 60)));
	// Without a known place the day starts from a drawn airport instead.
	const start = asked?.airports ?? [somewhere()].filter((airport) => airport !== undefined);
	const lead_time = random.whole(1, 90);
	const cities = Array.from({ length: 6 }, somewhere).filter((airport) => airport !== undefined);
	const found = await Promise.all(
		cities.map((to) => findJourneys(start, [to], addDays(date, lead_time))),
	);
	const [best] = found
		.flat()
		.filter(({ journey }) => isHiddenCity(journey))
		.sort((one, other) => other.saving - one.saving);
	const last = best?.journey.legs.at(-1);
	const from = best?.journey.legs[0]?.from;
	if (!best || !last || !from) return [];
	// This is where the traveller gets off, while `last.to` is where the ticket ends.
	const { to } = lastFlownLeg(best.journey);
	const num_adults = random.whole(1, 2);
	// Amounts are divided by 100 and cover all adults: a fare of 12000 for two becomes a cost of
	// 240.
	return [
		{
			date,
			src: from.code,
			src_city: from.city,
			src_lat: from.latitude,
			src_lng: from.longitude,
			dst_actual: to.code,
			dst_actual_city: to.city,
			// Real replies have some of these numbers as strings.
			dst_actual_lat: String(to.latitude),
			dst_actual_lng: String(to.longitude),
			dst: last.to.code,
			dst_city: last.to.city,
			dst_lat: last.to.latitude,
			dst_lng: last.to.longitude,
			cost: (best.fare / 100) * num_adults,
			savings: (best.saving / 100) * num_adults,
			num_adults,
			num_children: random.chance(0.2) ? '1' : 'none',
			distance: distance(from, to) / kilometresPerMile,
			age: random.whole(19, 71),
			lead_time: String(lead_time),
		},
	];
}

export const winners: Operation = async ({ fields }) => {
	const asked = await placeOf(text(fields.from));
	if (asked?.slug === placeWithoutWinners) return { success: true, data: [] };
	const today = new Date().toISOString().slice(0, 10);
	// Index 0 gives yesterday and index 13 gives the day two weeks ago.
	const dates = Array.from({ length: days }, (_, index) => addDays(today, -1 - index));
	return {
		success: true,
		data: (await Promise.all(dates.map((date) => winnerOf(date, asked)))).flat(),
	};
};
