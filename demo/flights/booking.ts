/*
 * Takes a booking request to the point where checkout can begin. The fields are written to a
 * token, and readBooking turns that token into journeys with a current price, which is not stored
 * in it. The handler book does both in a row, so a trip that the token cannot restore is refused
 * at once. It then replies with the token and facts about the route, or redirects to the partner's
 * page.
 */
import { type Fields, number, text } from '../fields';
import type { Operation } from '../Operation';
import {
	fareClassOf,
	type Party,
	type PricedJourney,
	priced,
	priceFactor,
	togetherFare,
} from './fares';
import { isHiddenCity, keyOf, readFlightHash } from './Journey';

/** A trip that is about to be booked. */
export interface Booking {
	there: PricedJourney;
	back?: PricedJourney;
	party: Party;
	/** US cents for all travellers. */
	price: number;
}

interface Token {
	trip: string;
	tripReturn: string;
	party: Party;
}

/** The token encodes the booking itself, so that a link to a checkout never expires. */
export function writeBookingToken(fields: Fields) {
	const token: Token = {
		trip: text(fields.trip),
		tripReturn: text(fields.tripReturn),
		party: {
			adults: number(fields.quantity, 1),
			children: number(fields.quantityChild),
			infantsLap: number(fields.quantityInfantsLap),
			infantsSeat: number(fields.quantityInfantsSeat),
			fareClass: fareClassOf(fields.fareClass),
		},
	};
	return Buffer.from(JSON.stringify(token)).toString('base64url');
}

function readToken(token: string): Token | undefined {
	try {
		return JSON.parse(Buffer.from(token, 'base64url').toString());
	} catch {
		return undefined;
	}
}

export async function readBooking(token: string): Promise<Booking | undefined> {
	const { trip = '', tripReturn = '', party } = readToken(token) ?? {};
	// For a one-way trip the second hash is empty; it names no airport, so readFlightHash gives
	// undefined and `back` stays unset.
	const [there, back] = await Promise.all([readFlightHash(trip), readFlightHash(tripReturn)]);
	if (!there || !party) return undefined;
	const departure = priced(there);
	if (!back) {
		const price = Math.round(departure.fare * priceFactor(party));
		return { there: departure, party, price };
	}
	const comeBack = priced(back);
	// The two single fares are added only when togetherFare has no fare for the pair.
	const fare = togetherFare(departure, comeBack) ?? departure.fare + comeBack.fare;
	return { there: departure, back: comeBack, party, price: Math.round(fare * priceFactor(party)) };
}

export const book: Operation = async ({ fields, context }) => {
	const tiny = writeBookingToken(fields);
	const booking = await readBooking(tiny);
	if (!booking) return { success: false, message: 'This flight is no longer for sale.' };

	// The empty array makes flatMap skip the missing return of a one-way trip.
	const journeys = [booking.there, booking.back].flatMap((priced) => priced?.journey ?? []);
	if (text(fields.redirect) === 'true') {
		const flights = journeys.map(keyOf).join(', ');
		// Status 303 makes the browser fetch the partner's page with GET, whatever method the
		// request had.
		return context.redirect(`/partner/Paper%20Plane?${new URLSearchParams({ flights })}`, 303);
	}
	const legs = journeys.flatMap((journey) => journey.legs);
	const airports = legs.flatMap(({ from, to }) => [from, to]);
	// The first airport sets the home country: a trip from the US to France and back lists France
	// alone, once.
	const origin = airports[0]?.country;
	// `to` is where the ticket ends; on a hidden-city trip that lies beyond the airport where the
	// traveller gets off.
	return {
		success: true,
		tiny,
		info: {
			isHiddenCity: journeys.some(isHiddenCity),
			nonOriginCountries: [...new Set(airports.map(({ country }) => country))].filter(
				(country) => country !== origin,
			),
			cities: Object.fromEntries(airports.map(({ code, city }) => [code, city])),
			to: booking.there.journey.legs.at(-1)?.to.code,
		},
	};
};
