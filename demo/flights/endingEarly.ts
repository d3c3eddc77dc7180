/*
 * Extends a journey by one leg past its destination, or returns an empty list when that isn't
 * possible. It draws one airport among those the last airline also serves from there and adds that
 * airline's earliest suitable flight. `flown` is copied unchanged, so it stays below the number of
 * legs and marks the added one as not travelled.
 */
import type { Airport } from '../data/airports';
import { distance } from '../data/distance';
import { seeded } from '../data/seeded';
import { type Journey, keyOf } from './Journey';
import { hour, localDate, minute } from './localTime';
import { nextFlight, onTwoDays } from './nextFlight';
import { airlinesBetween } from './timetable';

/** Tickets that only change planes at the destination and go on from there, at a lower price. */
export function endingEarly(journey: Journey, beyond: Airport[]): Journey[] {
	const last = journey.legs.at(-1);
	const start = journey.legs[0]?.from;
	if (!last || !start || journey.secondTicketFrom) return [];
	const random = seeded('hidden city', keyOf(journey));
	if (!random.chance(0.4)) return [];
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
	// A plane landing at 12:00 connects to take-offs from 12:45 to 18:00, both included.
	const unflown = nextFlight(last, sameAirline, 45 * minute, 6 * hour);
	return unflown ? [{ ...journey, legs: [...journey.legs, unflown] }] : [];
}
