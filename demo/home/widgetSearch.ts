/*
 * Answers a search between two places by looking up journeys on a handful of fixed days ahead and
 * merging the cheapest of each day into one reply. Both places have to be known before any journey
 * is looked up.
 */
import { placeOf } from '../data/places';
import { text } from '../fields';
import { cheapestFirst } from '../flights/fares';
import { findJourneys } from '../flights/findJourneys';
import { addDays } from '../flights/localTime';
import { searchReply } from '../flights/searchReply';
import type { Operation } from '../Operation';

/** Days from today with known prices. */
const knownDays = [12, 19, 33, 47, 61];

/** Recent search results between two places, for any day. */
export const searchRoute: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const today = new Date().toISOString().slice(0, 10);
	const found = await Promise.all(
		knownDays.map((days) => findJourneys(from.airports, to.airports, addDays(today, days))),
	);
	// At most two offers a day, so five days give up to 10, grouped by day and not sorted by price
	// overall.
	const offers = found.flatMap((journeys) =>
		cheapestFirst(journeys)
			.slice(0, 2)
			.map((priced) => ({ priced, prices: { one_way_price: priced.fare } })),
	);
	return searchReply({ from, to, factor: 1 }, offers, [], false);
};
