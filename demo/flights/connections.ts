/*
 * Builds journeys with one or two changes of plane out of nonstop flights. withOneStop takes a
 * given stopover and prefers a connection on the same airline, falling back on a second ticket for
 * some flights. withTwoStops picks its own stopovers among the hubs near both ends.
 */
import type { Airport } from '../data/airports';
import { distance } from '../data/distance';
import { seeded } from '../data/seeded';
import { hubs } from './hubs';
import type { Journey } from './Journey';
import { hour, localDate, minute } from './localTime';
import { nextFlight, onTwoDays } from './nextFlight';
import { airlinesBetween, nonstops } from './timetable';

/**
 * The fixed 400 leaves room for detours on short routes: with 1000 between the ends, the way round
 * must stay below 1850.
 */
export const isOnTheWay = (from: Airport, via: Airport, to: Airport) =>
	distance(from, via) + distance(via, to) < distance(from, to) * 1.45 + 400;

export function withOneStop(from: Airport, via: Airport, to: Airport, date: string): Journey[] {
	// Spares the search through the timetable when either half has no airline.
	if (airlinesBetween(from, via).length === 0 || airlinesBetween(via, to).length === 0) return [];
	const onward = onTwoDays(via, to, date);
	return nonstops(from, via, date).flatMap((leg): Journey[] => {
		const sameAirline = onward.filter(({ airline }) => airline === leg.airline);
		const connection = nextFlight(leg, sameAirline, 45 * minute, 7 * hour);
		if (connection) return [{ legs: [leg, connection], flown: 2 }];
		// Seeded by flight and destination instead of drawn at random, so that the offer belongs
		// to the flight.
		const isOffered = seeded('self-transfer', leg.airline, leg.number, to.code).chance(0.3);
		const unrelated = isOffered && nextFlight(leg, onward, 2.5 * hour, 9 * hour);
		// Index 1 is the onward leg, where the traveller rechecks the bags.
		return unrelated ? [{ legs: [leg, unrelated], flown: 2, secondTicketFrom: 1 }] : [];
	});
}

/** From a small airport to another: by the nearest hubs, whichever airlines that takes. */
export async function withTwoStops(from: Airport, to: Airport, date: string): Promise<Journey[]> {
	const all = (await hubs()).filter((hub) => hub !== from && hub !== to);
	// Filtering first makes a new array, so sorting leaves the shared list of hubs alone.
	const nearest = (airport: Airport) =>
		all
			.filter((hub) => airlinesBetween(airport, hub).length > 0)
			.sort((one, other) => distance(airport, one) - distance(airport, other))
			.slice(0, 4);
	// Up to four hubs at each end make at most 16 pairs.
	const pairs = nearest(from).flatMap((first) => nearest(to).map((second) => ({ first, second })));
	return pairs.flatMap(({ first, second }) =>
		nonstops(from, first, date).flatMap((leg): Journey[] => {
			const middle = nextFlight(leg, onTwoDays(first, second, date), 50 * minute, 9 * hour);
			// The middle flight may land on a later day, so the last one is sought from the local
			// date of landing, not from the date of the search.
			const landed = middle && localDate(middle.landing, second.timeZone);
			const last =
				landed && nextFlight(middle, onTwoDays(second, to, landed), 50 * minute, 12 * hour);
			return last ? [{ legs: [leg, middle, last], flown: 3 }] : [];
		}),
	);
}
