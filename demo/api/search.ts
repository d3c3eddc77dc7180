/*
 * Answers a flight search with priced offers for the way out and the way back. Both places are
 * resolved first, then the round of polling decides how much is sent: round 0 gets an empty
 * partial reply before any journey is looked up, round 1 a sample of the departures, and later
 * rounds everything. The ways back are filtered and sorted before the outbound offers are made,
 * because each departure takes its round-trip minimum from them.
 */
import { placeOf } from '../data/places';
import { type Fields, text } from '../fields';
import { findJourneys, type PricedJourney } from '../flights/findJourneys';
import { partyOf, priceFactor } from '../flights/Party';
import { passesFilters } from '../flights/passesFilters';
import { roundOf } from '../flights/rounds';
import { cheapestFirst, cheapestWith, isSoldAlone } from '../flights/roundTrips';
import { type Offer, searchReply } from '../flights/searchReply';
import type { Operation } from '../Operation';

const waiting = 'update your search...';

/**
 * An undefined `back` means a one-way search and gives every departure its own price. With a list,
 * even an empty one, a departure for which `cheapestWith` finds nothing is dropped. A fare of 200
 * with a factor of 1.5 becomes 300.
 */
function outboundOffers(there: PricedJourney[], back: PricedJourney[] | undefined, factor: number) {
	return there.flatMap((priced): Offer[] => {
		const alone = Math.round(priced.fare * factor);
		if (!back) return [{ priced, prices: { one_way_price: alone } }];
		const cheapest = cheapestWith(priced, back);
		if (!cheapest) return [];
		const min_round_trip_price = Math.round(cheapest * factor);
		const prices = isSoldAlone(priced)
			? { min_round_trip_price, one_way_price: alone }
			: { min_round_trip_price };
		return [{ priced, prices }];
	});
}

/**
 * The cut to 80 comes after the filter, so journeys not sold alone use up no places. It keeps the
 * front of the list, so the caller has to sort first.
 */
const inboundOffers = (back: PricedJourney[], factor: number): Offer[] =>
	back
		.filter(isSoldAlone)
		.slice(0, 80)
		.map((priced) => ({ priced, prices: { one_way_price: Math.round(priced.fare * factor) } }));

/**
 * Neither filters nor party are part of the name, so changing only those keeps the same name for
 * `roundOf`.
 */
const searchName = (fields: Fields, session = '') =>
	[session, fields.from, fields.to, fields.depart, fields.return].map(String).join('|');

export const GET: Operation = async ({ fields, session }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };

	const isPoll = text(fields.poll) === 'true';
	// The filters are applied to fares that have all come in.
	const round = fields.filters ? 2 : roundOf(searchName(fields, session?.id), isPoll);
	if (round === 0) {
		const reply = searchReply({ from, to }, [], [], true);
		return { ...reply, info: { ...reply.info, to: { ...reply.info.to, city: waiting } } };
	}

	const factor = priceFactor(partyOf(fields));
	const passes = passesFilters(fields.filters);
	const there = await findJourneys(from.airports, to.airports, text(fields.depart));
	const back = text(fields.return)
		? await findJourneys(to.airports, from.airports, text(fields.return))
		: undefined;
	// Stays undefined for a one-way search, which `outboundOffers` treats differently from a list
	// emptied by the filters.
	const offered = back && cheapestFirst(back.filter(({ journey }) => passes(journey)));
	const outbound = outboundOffers(
		there.filter(({ journey }) => passes(journey)),
		offered,
		factor,
	);
	// Round 1 keeps two of every five departures: of ten, those at 0, 1, 5 and 6. The ways back
	// are not thinned.
	const isPartial = round === 1;
	return searchReply(
		{ from, to },
		isPartial ? outbound.filter((_, index) => index % 5 < 2) : outbound,
		inboundOffers(offered ?? [], factor),
		isPartial,
	);
};
