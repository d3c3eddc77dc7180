import { airlines } from '../data/airlines';
import { type Airport, distance } from '../data/airports';
import { remembered, seeded } from '../data/seeded';
import { type Fields, number, record, text } from '../fields';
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

/** Sundays and Fridays are dear, and so are the summer and the end of the year. */
const byWeekday = [1.14, 1, 0.9, 0.91, 1.02, 1.15, 1.03];
const byMonth = [0.88, 0.9, 0.98, 1, 1.02, 1.15, 1.22, 1.17, 0.96, 0.95, 0.97, 1.16];

function dayFactor(date: string) {
	const day = new Date(`${date}T00:00:00Z`);
	return (byWeekday[day.getUTCDay()] ?? 1) * (byMonth[day.getUTCMonth()] ?? 1);
}

/** Dollars that a one-way ticket costs on average; within one country airlines compete harder. */
function usualFare(from: Airport, to: Airport) {
	const domestic = from.countryCode === to.countryCode ? 0.72 : 1;
	return 30 + 0.78 * distance(from, to) ** 0.74 * domestic;
}

const roundToCents = (dollars: number) => Math.round(dollars * 20) * 5;

/** Cents for one adult in economy, one way. */
export function fareOf(journey: Journey): number {
	const first = firstLeg(journey);
	const date = localDate(first.takeOff, first.from.timeZone);
	const random = seeded('fare', keyOf(journey), date);
	if (isHiddenCity(journey)) {
		const ordinary = { ...journey, legs: journey.legs.slice(0, journey.flown) };
		return roundToCents((fareOf(ordinary) / 100) * random.between(0.5, 0.85));
	}
	const ofAirline = airlines[first.airline]?.price ?? 1;
	const comfort = [1.12, 0.92][journey.flown - 1] ?? 0.86;
	const slow = 1 - Math.min(0.18, (durationOf(journey) / hour) * 0.004);
	const twoTickets = journey.secondTicketFrom ? random.between(0.68, 0.95) : 1;
	const usual = usualFare(first.from, lastFlownLeg(journey).to) * dayFactor(date) * ofAirline;
	return roundToCents(usual * comfort * slow * twoTickets * random.between(0.88, 1.35));
}

export interface PricedJourney {
	journey: Journey;
	/** US cents for one adult in economy. */
	fare: number;
	/** What the same flights cost on a ticket that ends where the traveller does, less this fare. */
	saving: number;
}

export function priced(journey: Journey): PricedJourney {
	const fare = fareOf(journey);
	const ordinary = { ...journey, legs: journey.legs.slice(0, journey.flown) };
	return { journey, fare, saving: isHiddenCity(journey) ? fareOf(ordinary) - fare : 0 };
}

/** Who flies, and in which class. */
export interface Party {
	adults: number;
	children: number;
	infantsLap: number;
	infantsSeat: number;
	fareClass: string;
}

const fareClasses: Record<string, number> = {
	'basic-economy': 0.88,
	economy: 1,
	premium: 1.55,
	business: 3.1,
	first: 4.6,
};

/** As searches send it. */
export function partyOf(fields: Fields): Party {
	const counts = record(fields.counts);
	return {
		adults: number(counts.adults, 1),
		children: number(counts.children),
		infantsLap: number(counts.infants_lap),
		infantsSeat: number(counts.infants_seat),
		fareClass: text(fields.fare_class, 'economy'),
	};
}

/** What all of them pay together, against one adult in economy. */
export const priceFactor = ({ adults, children, infantsLap, infantsSeat, fareClass }: Party) =>
	(adults + (children + infantsSeat) * 0.8 + infantsLap * 0.1) * (fareClasses[fareClass] ?? 1);

const priceLevel = (code: string) => airlines[code]?.price ?? 1;

/** No ticket for both ways costs a smaller share of two single ones. */
const bestFactor = 0.9;

/** What two airlines take for one ticket against two separate ones; nothing when they don't sell any together. */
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

/** Whether this way is also sold without the other one. */
export const isSoldAlone = (priced: PricedJourney) =>
	!isOneOrdinaryTicket(priced) || priceLevel(firstLeg(priced.journey).airline) < 0.97;

/** Cents for both ways on one ticket, if there is such a ticket. */
export function togetherFare(there: PricedJourney, back: PricedJourney): number | undefined {
	if (!isOneOrdinaryTicket(there) || !isOneOrdinaryTicket(back)) return undefined;
	const factor = factorBetween(firstLeg(there.journey).airline, firstLeg(back.journey).airline);
	return factor && Math.round(((there.fare + back.fare) * factor) / 5) * 5;
}

/**
 * Cents for the cheapest trip that starts with this departure, on one ticket or on two. The returns come cheapest
 * first, so that most of them need no look.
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
