/*
 * Builds, prices and ranks the journeys between two groups of airports on one date. For each pair
 * of airports, `between` combines nonstops, connections through one hub and tickets that go on
 * past the destination. When all pairs together give five journeys or fewer, `withTwoStops` adds
 * routes through two hubs. `findJourneys` wraps this search and remembers results by airport codes
 * and date.
 */
import { airlines } from '../data/airlines';
import { type Airport, airportsByCode, distance } from '../data/airports';
import { remembered, seeded } from '../data/seeded';
import type { PricedJourney } from './fares';
import { priced } from './fares';
import { durationOf, type Journey, keyOf } from './Journey';
import { hour, localDate, minute } from './localTime';
import { airlinesBetween, nextFlight, nonstops, onTwoDays } from './timetable';

async function between(from: Airport, to: Airport, date: string): Promise<Journey[]> {
	// This compares objects, not codes, so both ends must be the same objects that `hubs` returns
	// for a hub to be left out.
	const all = (await hubs()).filter((hub) => hub !== from && hub !== to);
	const direct = nonstops(from, to, date).map((leg): Journey => ({ legs: [leg], flown: 1 }));
	const connecting = all
		.filter((hub) => isOnTheWay(from, hub, to))
		.flatMap((hub) => withOneStop(from, hub, to, date, all));
	const journeys = [...direct, ...connecting];
	// The longer tickets are derived from finished journeys and come in addition to them, so the
	// ordinary ticket for the same flights stays in the list.
	return [...journeys, ...journeys.flatMap((journey) => endingEarly(journey, all))];
}

const mostShown = 250;

/** A country has hundreds of airports, but nearly all travellers use the first few. */
const mostSearched = 6;

async function find(from: Airport[], to: Airport[], date: string) {
	// Six airports at each end make at most 36 pairs, and the order of the airports decides which
	// ones are searched.
	const pairs = from
		.slice(0, mostSearched)
		.flatMap((one) => to.slice(0, mostSearched).map((other) => ({ one, other })));
	const search = async (ways: typeof between) =>
		(await Promise.all(pairs.map(({ one, other }) => ways(one, other, date)))).flat();
	const quick = await search(between);
	const all = quick.length > 5 ? quick : [...quick, ...(await search(withTwoStops))];
	// Rate an hour of travel at 30 dollars, so that the best journey isn't one with a night at an
	// airport.
	const cost = ({ journey, fare }: PricedJourney) => fare + (durationOf(journey) / hour) * 3000;
	// Fares are in cents, hence 3000 for an hour. A 200-dollar journey of 10 hours costs 20,000 +
	// 30,000 = 50,000 and comes after a 260-dollar one of 5 hours at 41,000. The first result is
	// therefore not necessarily the cheapest, and callers that need the lowest fare must sort
	// again.
	return all
		.map(priced)
		.sort((one, other) => cost(one) - cost(other))
		.slice(0, mostShown);
}

/**
 * The order of the codes is part of the key, as it must be while only the first airports are
 * searched.
 */
const codesOf = (airports: Airport[]) => airports.map(({ code }) => code).join();

/** All journeys between these airports on one day, the best first. */
export const findJourneys = remembered(
	(from: Airport[], to: Airport[], date: string) => [codesOf(from), codesOf(to), date].join('/'),
	find,
);

/**
 * For ends 1000 apart, the way through the hub must stay below 1850. The fixed 400 matters on
 * short routes: at 100 apart it allows 545 instead of 145.
 */
const isOnTheWay = (from: Airport, via: Airport, to: Airport) =>
	distance(from, via) + distance(via, to) < distance(from, to) * 1.45 + 400;

/** Second tickets may begin at another airport of the city. */
function withOneStop(
	from: Airport,
	via: Airport,
	to: Airport,
	date: string,
	all: Airport[],
): Journey[] {
	// Without an airline on both halves no connection can exist, so this skips building the
	// timetables.
	if (airlinesBetween(from, via).length === 0 || airlinesBetween(via, to).length === 0) return [];
	const onward = onTwoDays(via, to, date);
	const onAnyTicket = all
		.filter(({ city }) => city === via.city)
		.flatMap((airport) => onTwoDays(airport, to, date));
	return nonstops(from, via, date).flatMap((leg): Journey[] => {
		const sameAirline = onward.filter(({ airline }) => airline === leg.airline);
		// One airline's own connection wins. Separate tickets are tried only when it has none in
		// time, and then need at least 2.5 hours instead of 45 minutes.
		const connection = nextFlight(leg, sameAirline, 45 * minute, 7 * hour);
		if (connection) return [{ legs: [leg, connection], flown: 2 }];
		const isOffered = seeded('self-transfer', leg.airline, leg.number, to.code).chance(0.3);
		const unrelated = isOffered && nextFlight(leg, onAnyTicket, 2.5 * hour, 9 * hour);
		// `secondTicketFrom` is the index in `legs` of the first flight on the second ticket.
		return unrelated ? [{ legs: [leg, unrelated], flown: 2, secondTicketFrom: 1 }] : [];
	});
}

/** Connects small airports by their nearest hubs, with any airlines. */
async function withTwoStops(from: Airport, to: Airport, date: string): Promise<Journey[]> {
	const all = (await hubs()).filter((hub) => hub !== from && hub !== to);
	const nearest = (airport: Airport) =>
		all
			.filter((hub) => airlinesBetween(airport, hub).length > 0)
			.sort((one, other) => distance(airport, one) - distance(airport, other))
			.slice(0, 4);
	// Four hubs near each end give at most 16 pairs.
	const pairs = nearest(from).flatMap((first) => nearest(to).map((second) => ({ first, second })));
	return pairs.flatMap(({ first, second }) =>
		nonstops(from, first, date).flatMap((leg): Journey[] => {
			const middle = nextFlight(leg, onTwoDays(first, second, date), 50 * minute, 9 * hour);
			// The middle flight may leave a day after `date` or land after midnight, so the last
			// one is looked up from the local day of that landing.
			const landed = middle && localDate(middle.landing, second.timeZone);
			const last =
				landed && nextFlight(middle, onTwoDays(second, to, landed), 50 * minute, 12 * hour);
			return last ? [{ legs: [leg, middle, last], flown: 3 }] : [];
		}),
	);
}

/** Cheaper tickets that change planes at the destination and go on to another city. */
function endingEarly(journey: Journey, beyond: Airport[]): Journey[] {
	const last = journey.legs.at(-1);
	const start = journey.legs[0]?.from;
	if (!last || !start || journey.secondTicketFrom) return [];
	const random = seeded('hidden city', keyOf(journey));
	if (!random.chance(0.4)) return [];
	// If the destination is 1000 from the start, the further airport must be more than 800 from
	// the start. Cities that the journey already departs from are left out, as the ticket would
	// lead back to them.
	const reached = beyond.filter(
		(airport) =>
			distance(start, airport) > distance(start, last.to) * 0.8 &&
			journey.legs.every(({ from }) => from.city !== airport.city) &&
			airlinesBetween(last.to, airport).includes(last.airline),
	);
	if (reached.length === 0) return [];
	const onward = onTwoDays(
		last.to,
		random.pick(reached),
		localDate(last.landing, last.to.timeZone),
	);
	const sameAirline = onward.filter(({ airline }) => airline === last.airline);
	const unflown = nextFlight(last, sameAirline, 45 * minute, 6 * hour);
	// Only `legs` grows. `flown` must keep its value, because fares and stops are worked out from
	// the flown legs alone.
	return unflown ? [{ ...journey, legs: [...journey.legs, unflown] }] : [];
}

const hubCodes = [...new Set(Object.values(airlines).flatMap(({ hubs }) => hubs))];

/** The airports where airlines connect their flights. */
export async function hubs() {
	const byCode = await airportsByCode();
	// An empty array makes `flatMap` drop a code that has no airport.
	return hubCodes.flatMap((code) => byCode.get(code) ?? []);
}
