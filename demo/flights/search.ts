/*
 * Answers searches for departures and for the returns to a chosen departure, with results that
 * arrive over several rounds. Both operations find journeys, turn them into offers and hand these
 * to searchReply; only the search for departures applies filters. They share one map of round
 * counts, keyed by session and search terms, so a repeated search goes on where the last one
 * stopped. Fares stay per adult until an offer multiplies them by the party's factor and rounds
 * them.
 */
import { type FlightFilterSet, selectsNewOptions } from '@/core/trip/FlightFilterSet';
import { neighborsOf, placeOf } from '../data/places';
import { type Field, type Fields, text } from '../fields';
import type { Operation } from '../Operation';
import {
	cheapestFirst,
	cheapestWith,
	isSoldAlone,
	type PricedJourney,
	partyOf,
	priced,
	priceFactor,
	togetherFare,
} from './fares';
import { findJourneys } from './findJourneys';
import {
	firstLeg,
	isHiddenCity,
	type Journey,
	landingOf,
	lastFlownLeg,
	readFlightHash,
} from './Journey';
import { type Offer, searchReply } from './searchReply';

const waiting = 'update your search...';

/**
 * Without returns to combine, each departure gets just its single price. Otherwise a departure
 * that fits no return drops out. The returns must come sorted by fare, because cheapestWith stops
 * at the first one that cannot beat its best.
 */
function outboundOffers(there: PricedJourney[], back: PricedJourney[] | undefined, factor: number) {
	return there.flatMap((priced): Offer[] => {
		const alone = Math.round(priced.fare * factor);
		if (!back) return [{ priced, prices: { one_way_price: alone } }];
		const cheapest = cheapestWith(priced, back);
		if (!cheapest) return [];
		// Rounds once, for the whole trip: 30005 with a factor of 1.5 becomes 45008.
		const min_round_trip_price = Math.round(cheapest * factor);
		const prices = isSoldAlone(priced)
			? { min_round_trip_price, one_way_price: alone }
			: { min_round_trip_price };
		return [{ priced, prices }];
	});
}

const inboundOffers = (back: PricedJourney[], factor: number): Offer[] =>
	back
		.filter(isSoldAlone)
		.slice(0, 80)
		.map((priced) => ({ priced, prices: { one_way_price: Math.round(priced.fare * factor) } }));

/**
 * Travellers and filters are not part of the name, so changing them does not start the rounds
 * again.
 */
const searchName = (fields: Fields, session = '') =>
	[session, fields.from, fields.to, fields.depart, fields.return].map(String).join('|');

export const search: Operation = async ({ fields, session }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };

	const factor = priceFactor(partyOf(fields));
	const isPoll = text(fields.poll) === 'true';
	// Requests with filters always get the complete results.
	const round = fields.filters ? 2 : roundOf(searchName(fields, session?.id), isPoll);
	// Only polls raise the count, so a new search stays at this empty reply until the app polls.
	if (round === 0) {
		const reply = searchReply({ from, to, factor }, [], [], true);
		return { ...reply, info: { ...reply.info, to: { ...reply.info.to, city: waiting } } };
	}

	const passes = passesFilters(fields.filters);
	const there = await findJourneys(from.airports, to.airports, text(fields.depart));
	const back = text(fields.return)
		? await findJourneys(to.airports, from.airports, text(fields.return))
		: undefined;
	// The order matters twice: cheapestWith relies on it, and inboundOffers keeps the first 80
	// that are sold alone.
	const offered = back && cheapestFirst(back.filter(({ journey }) => passes(journey)));
	const outbound = outboundOffers(
		there.filter(({ journey }) => passes(journey)),
		offered,
		factor,
	);
	const isPartial = round === 1;
	// A partial reply has two of every five departures, so of ten it keeps those at 0, 1, 5 and 6.
	// The inbound offers are not thinned out.
	return searchReply(
		{ from, to, factor },
		isPartial ? outbound.filter((_, index) => index % 5 < 2) : outbound,
		inboundOffers(offered ?? [], factor),
		isPartial,
	);
};

/**
 * One ticket for both ways takes precedence and is priced for the whole trip. Otherwise the return
 * appears at its own fare, provided that both ways are sold alone; if not, the empty list removes
 * it.
 */
function returnOffer(there: PricedJourney, back: PricedJourney, factor: number): Offer[] {
	const together = togetherFare(there, back);
	const alone = isSoldAlone(there) && isSoldAlone(back) ? back.fare : undefined;
	if (together)
		return [{ priced: back, prices: { round_trip_price: Math.round(together * factor) } }];
	return alone ? [{ priced: back, prices: { one_way_price: Math.round(alone * factor) } }] : [];
}

/** The return flights for a chosen departure. */
export const searchReturns: Operation = async ({ fields, session }) => {
	const journey = await readFlightHash(text(fields.trip));
	if (!journey) return { success: false, message: 'Unknown flight' };

	const there = priced(journey);
	const factor = priceFactor(partyOf(fields));
	const from = { title: '', airports: await neighborsOf(firstLeg(journey).from) };
	const to = { title: '', airports: await neighborsOf(lastFlownLeg(journey).to) };
	const found = cheapestFirst(await findJourneys(to.airports, from.airports, text(fields.return)));
	const back = found.filter((one) => firstLeg(one.journey).takeOff > landingOf(journey));

	const search = [session?.id, fields.trip, fields.return].join('|');
	// Unlike the search for departures, round 0 already has flights here: three of every five
	// offers, and the first poll completes them.
	const isPartial = roundOf(search, text(fields.poll) === 'true') === 0;
	const inbound = back
		.flatMap((one) => returnOffer(there, one, factor))
		.filter((_, index) => !isPartial || index % 5 < 3);
	// Uses all returns, even those that a partial reply leaves out, so the price stays the same
	// between rounds.
	const cheapest = cheapestWith(there, back);
	const prices = {
		...(cheapest && { min_round_trip_price: Math.round(cheapest * factor) }),
		...(isSoldAlone(there) && { one_way_price: Math.round(there.fare * factor) }),
	};
	return searchReply({ from, to, factor }, [{ priced: there, prices, inbound }], [], isPartial);
};

const typeOf = (journey: Journey) =>
	isHiddenCity(journey) ? 'hiddenCity' : journey.secondTicketFrom ? 'vi' : 'standard';

/**
 * One flown leg gives "none", two give "one", and everything else falls through to "many".
 */
const stopsOf = ({ flown }: Journey) => (['none', 'one'] as const)[flown - 1] ?? 'many';

function readFilters(field: Field | undefined): FlightFilterSet {
	try {
		// The text "null" parses without an error, so it needs the fallback here; malformed text
		// ends up in the catch.
		return JSON.parse(text(field, '{}')) ?? {};
	} catch {
		return {};
	}
}

/** The filters that both ways of a round trip must pass; the app applies all others itself. */
export function passesFilters(field: Field | undefined) {
	const { types, stops, airlines } = readFilters(field);
	// An explicit true or false decides; a key that the choices don't mention follows
	// selectsNewOptions.
	const isChosen = <Key extends string>(
		choices: Partial<Record<Key, boolean>> | undefined,
		key: Key,
	) => choices?.[key] ?? selectsNewOptions(choices);
	// One leg with a chosen airline is enough, while type and stops must both be chosen.
	return (journey: Journey) =>
		isChosen(types, typeOf(journey)) &&
		isChosen(stops, stopsOf(journey)) &&
		journey.legs.some(({ airline }) => isChosen(airlines, airline));
}

const polls = new Map<string, number>();

/**
 * Searches return their results over several rounds, and the app polls until they are complete.
 * Repeating a finished search returns everything at once.
 */
export function roundOf(search: string, isPoll: boolean) {
	// The first request gives 0 and polls give 1, 2 and so on; a repeat that is no poll gets the
	// last count unchanged.
	const round = (polls.get(search) ?? 0) + Number(isPoll);
	polls.set(search, round);
	return round;
}
