/*
 * Packs the fields of a booking request into a token and turns such a token back into a priced
 * trip. The token carries flight hashes and the party but no price, so readBooking looks up the
 * flights and works out the price on each read. Its result is undefined when the token cannot be
 * parsed, the party is missing or the outbound flight is not found.
 */
import { type Fields, number, text } from '../fields';
import { type PricedJourney, priced } from './findJourneys';
import { readFlightHash } from './flightHash';
import { type Party, priceFactor } from './Party';
import { togetherFare } from './roundTrips';

/** A trip that someone is about to book. */
export interface Booking {
	there: PricedJourney;
	back?: PricedJourney;
	party: Party;
	/** US cents for everybody. */
	price: number;
}

interface Token {
	trip: string;
	tripReturn: string;
	party: Party;
}

/** The token holds the booking itself, so that a link to a checkout never goes stale. */
export function writeBookingToken(fields: Fields) {
	const token: Token = {
		trip: text(fields.trip),
		tripReturn: text(fields.tripReturn),
		party: {
			adults: number(fields.quantity, 1),
			children: number(fields.quantityChild),
			infantsLap: number(fields.quantityInfantsLap),
			infantsSeat: number(fields.quantityInfantsSeat),
			fareClass: text(fields.fareClass, 'economy'),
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
	const [there, back] = await Promise.all([readFlightHash(trip), readFlightHash(tripReturn)]);
	if (!there || !party) return undefined;
	const departure = priced(there);
	if (!back) {
		// The fare is for one adult in economy: at 20000 cents, two adults and a child in economy
		// pay 20000 * 2.8 = 56000.
		const price = Math.round(departure.fare * priceFactor(party));
		return { there: departure, party, price };
	}
	const comeBack = priced(back);
	// A fare for both ways together takes precedence; without one, the two single fares are added.
	const fare = togetherFare(departure, comeBack) ?? departure.fare + comeBack.fare;
	return { there: departure, back: comeBack, party, price: Math.round(fare * priceFactor(party)) };
}
