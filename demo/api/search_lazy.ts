/*
 * Takes a departure the user has chosen, read back from its hash, and prices the journeys that can
 * bring them home. The search runs between the airports around the trip's two ends, drops what
 * leaves too early, and hangs the remaining offers on the departure as `inbound`. A first request
 * gets only part of them and is marked partial, so that the client polls for the rest.
 */
import { neighborsOf } from '../data/places';
import { text } from '../fields';
import { findJourneys, type PricedJourney, priced } from '../flights/findJourneys';
import { readFlightHash } from '../flights/flightHash';
import { firstLeg, landingOf, lastFlownLeg } from '../flights/Journey';
import { partyOf, priceFactor } from '../flights/Party';
import { roundOf } from '../flights/rounds';
import { cheapestFirst, cheapestWith, isSoldAlone, togetherFare } from '../flights/roundTrips';
import { type Offer, searchReply } from '../flights/searchReply';
import type { Operation } from '../Operation';

/**
 * A fare for both ways together wins over separate tickets. Without one, the way back is offered
 * at its own fare only if both journeys are sold alone; otherwise the empty array makes `flatMap`
 * drop it.
 */
function returnOffer(there: PricedJourney, back: PricedJourney, factor: number): Offer[] {
	const together = togetherFare(there, back);
	const alone = isSoldAlone(there) && isSoldAlone(back) ? back.fare : undefined;
	if (together)
		return [{ priced: back, prices: { round_trip_price: Math.round(together * factor) } }];
	return alone ? [{ priced: back, prices: { one_way_price: Math.round(alone * factor) } }] : [];
}

/** The ways back for one chosen departure. */
export const POST: Operation = async ({ fields, session }) => {
	const journey = await readFlightHash(text(fields.trip));
	if (!journey) return { success: false, message: 'Unknown flight' };

	const there = priced(journey);
	const factor = priceFactor(partyOf(fields));
	// The neighbours of both ends are searched too, so a way back may leave from or land at
	// another airport than the departure used.
	const from = { title: '', airports: await neighborsOf(firstLeg(journey).from) };
	const to = { title: '', airports: await neighborsOf(lastFlownLeg(journey).to) };
	const found = cheapestFirst(await findJourneys(to.airports, from.airports, text(fields.return)));
	// Strictly later: a flight that takes off at the very moment of landing is left out.
	const back = found.filter((one) => firstLeg(one.journey).takeOff > landingOf(journey));

	const search = [session?.id, fields.trip, fields.return].join('|');
	// While partial, three of every five offers are kept: of ten, those at 0, 1, 2, 5, 6 and 7.
	// The index counts offers, not journeys, as unpriced ones are already gone.
	const isPartial = roundOf(search, text(fields.poll) === 'true') === 0;
	const inbound = back
		.flatMap((one) => returnOffer(there, one, factor))
		.filter((_, index) => !isPartial || index % 5 < 3);
	// Uses the whole of `back` rather than the thinned `inbound`, so the minimum is the same in
	// the partial and the complete reply.
	const cheapest = cheapestWith(there, back);
	const prices = {
		...(cheapest && { min_round_trip_price: Math.round(cheapest * factor) }),
		...(isSoldAlone(there) && { one_way_price: Math.round(there.fare * factor) }),
	};
	return searchReply({ from, to }, [{ priced: there, prices, inbound }], [], isPartial);
};
