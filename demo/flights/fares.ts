import type { FareClass } from '@/core/passengers/FareClass';
import { airlines } from '../data/airlines';
import { type Airport, distance } from '../data/airports';
import { drifting, remembered, seeded } from '../data/seeded';
import { type Field, type Fields, number, record, text } from '../fields';
import {
	durationOf,
	firstLeg,
	isHiddenCity,
	type Journey,
	keyOf,
	landingOf,
	lastFlownLeg,
} from './Journey';
import { hour, localDate } from './localTime';

/** Fridays, Sundays, the summer and the end of the year are more expensive. */
const byWeekday = [1.05, 1, 0.97, 0.96, 0.99, 1.04, 1.01];
const byMonth = [0.9, 0.92, 0.97, 1, 1.05, 1.14, 1.2, 1.14, 1, 0.96, 0.99, 1.12];

function dayFactor(date: string) {
	const day = new Date(`${date}T00:00:00Z`);
	const month = day.getUTCMonth();
	const [ofMonth = 1, ofNext = 1] = [byMonth[month], byMonth[(month + 1) % 12]];
	const season = ofMonth + ((ofNext - ofMonth) * day.getUTCDate()) / 31;
	return season * (byWeekday[day.getUTCDay()] ?? 1);
}

/** Dollars for an average one-way ticket; domestic flights have more competition. */
function usualFare(from: Airport, to: Airport) {
	const domestic = from.countryCode === to.countryCode ? 0.72 : 1;
	return 30 + 0.78 * distance(from, to) ** 0.74 * domestic;
}

const roundToCents = (dollars: number) => Math.round(dollars * 20) * 5;

/**
 * Dollars for a ticket to the traveller's own destination. Changes a little from day to day, and a
 * lot over weeks.
 */
function ordinaryFare({ legs, flown, secondTicketFrom }: Journey) {
	const journey = { legs: legs.slice(0, flown), flown, secondTicketFrom };
	const flights = keyOf(journey);
	const { airline, from, takeOff } = firstLeg(journey);
	const { to } = lastFlownLeg(journey);
	const date = localDate(takeOff, from.timeZone);
	const demand = drifting(date, 0.88, 1.14, from.city, to.city) * dayFactor(date);
	const ofFlights = drifting(date, 0.9, 1.25, flights) * (airlines[airline]?.price ?? 1);
	const comfort = [1.12, 0.92][flown - 1] ?? 0.86;
	const slow = 1 - Math.min(0.18, (durationOf(journey) / hour) * 0.004);
	const twoTickets = secondTicketFrom ? seeded('two tickets', flights).between(0.75, 0.95) : 1;
	return usualFare(from, to) * demand * ofFlights * comfort * slow * twoTickets;
}

export interface PricedJourney {
	journey: Journey;
	/** US cents for one adult in economy. */
	fare: number;
	/** How much cheaper this fare is than a ticket that ends at the traveller's destination. */
	saving: number;
}

export function priced(journey: Journey): PricedJourney {
	const dollars = ordinaryFare(journey);
	const share = isHiddenCity(journey) ? seeded('share', keyOf(journey)).between(0.62, 0.88) : 1;
	const fare = roundToCents(dollars * share);
	return { journey, fare, saving: roundToCents(dollars) - fare };
}

/** The travellers and their fare class. */
export interface Party {
	adults: number;
	children: number;
	infantsLap: number;
	infantsSeat: number;
	fareClass: FareClass;
}

const fareClasses: Record<FareClass, number> = {
	'basic-economy': 0.88,
	economy: 1,
	premium: 1.55,
	business: 3.1,
	first: 4.6,
};

const isFareClass = (name: string): name is FareClass => Object.hasOwn(fareClasses, name);

export function fareClassOf(field: Field | undefined): FareClass {
	const name = text(field);
	return isFareClass(name) ? name : 'economy';
}

/** Reads the party from the fields of a search. */
export function partyOf(fields: Fields): Party {
	const counts = record(fields.counts);
	return {
		adults: number(counts.adults, 1),
		children: number(counts.children),
		infantsLap: number(counts.infants_lap),
		infantsSeat: number(counts.infants_seat),
		fareClass: fareClassOf(fields.fare_class),
	};
}

/** The price for the whole party, relative to one adult in economy. */
export const priceFactor = ({ adults, children, infantsLap, infantsSeat, fareClass }: Party) =>
	(adults + (children + infantsSeat) * 0.8 + infantsLap * 0.1) * fareClasses[fareClass];

const priceLevel = (code: string) => airlines[code]?.price ?? 1;

/** The lowest price of a round-trip ticket, relative to two one-way tickets. */
const bestFactor = 0.9;

/**
 * The price of one ticket with both airlines, relative to two separate tickets; undefined when they
 * don't sell any together.
 */
const factorBetween = remembered(
	(one: string, other: string) => [one, other].sort().join(),
	(one, other) => {
		if (one === other) return bestFactor;
		const random = seeded('together', ...[one, other].sort());
		const areFull = priceLevel(one) > 0.8 && priceLevel(other) > 0.8;
		return areFull && random.chance(0.45) ? random.between(0.95, 1.2) : undefined;
	},
);

const isOneOrdinaryTicket = ({ journey }: PricedJourney) =>
	!isHiddenCity(journey) && !journey.secondTicketFrom;

/** Whether this way is also sold as a one-way ticket. */
export const isSoldAlone = (priced: PricedJourney) =>
	!isOneOrdinaryTicket(priced) || priceLevel(firstLeg(priced.journey).airline) < 0.97;

/** Cents for both ways on one ticket; undefined when there is no such ticket. */
export function togetherFare(there: PricedJourney, back: PricedJourney): number | undefined {
	if (!isOneOrdinaryTicket(there) || !isOneOrdinaryTicket(back)) return undefined;
	const factor = factorBetween(firstLeg(there.journey).airline, firstLeg(back.journey).airline);
	return factor && Math.round(((there.fare + back.fare) * factor) / 5) * 5;
}

/**
 * Cents for the cheapest trip with this departure, on one ticket or two. `returns` must be sorted
 * by price: the loop stops at the first that can't be cheaper.
 */
export function cheapestWith(there: PricedJourney, returns: PricedJourney[]): number | undefined {
	const landing = landingOf(there.journey);
	let cheapest = Number.POSITIVE_INFINITY;
	for (const back of returns) {
		if ((there.fare + back.fare) * bestFactor >= cheapest) break;
		if (firstLeg(back.journey).takeOff <= landing) continue;
		const together = togetherFare(there, back) ?? Number.POSITIVE_INFINITY;
		const apart = isSoldAlone(there) && isSoldAlone(back) ? there.fare + back.fare : together;
		cheapest = Math.min(cheapest, together, apart);
	}
	return Number.isFinite(cheapest) ? cheapest : undefined;
}

export const cheapestFirst = (journeys: PricedJourney[]) =>
	journeys.toSorted((one, other) => one.fare - other.fare);
