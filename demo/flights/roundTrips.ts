import { airlines } from '../data/airlines';
import { remembered } from '../data/remembered';
import { seeded } from '../data/seeded';
import type { PricedJourney } from './findJourneys';
import { firstLeg, isHiddenCity, landingOf } from './Journey';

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
