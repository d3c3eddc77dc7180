/*
 * Sells a hotel room: checks promo codes, registers a payment, books the room and describes the
 * result. The offer is read again from the rate id in the `tiny` token instead of being taken from
 * the request's other fields. Prepared payments wait in a map in memory until a booking uses them
 * up or the app gives them up. The reservation's id follows from the token, which ties repeated
 * bookings to one reservation.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { readAddress } from '../booking/operations';
import { toCents } from '../data/currencies';
import { seeded } from '../data/seeded';
import { type Field, type Fields, list, record, text } from '../fields';
import { addDays } from '../flights/localTime';
import type { Operation } from '../Operation';
import { outcomeFor } from './bookingOutcomes';
import { hotelReply } from './hotelReply';
import { discountOf } from './promoCodes';
import { readRate } from './rates';
import { type CardTrace, keepReservation, type Reservation, reservationById } from './reservations';
import { chargesOf, type Offer } from './rooms';

/** The token of a booking session ends in the id of its rate. */
const offerOf = (tiny: Field | undefined) => readRate(text(tiny).split('.')[1] ?? '');

const soldOut = { success: false, message: 'This room is no longer for sale.', redirect: true };

export const checkPromoCode: Operation = async ({ fields }) => {
	const offer = await offerOf(fields.tiny);
	const discount = offer && discountOf(fields.promo_code, offer);
	// A discount of 0 still counts as an accepted code, hence the comparison with undefined and
	// not a test for truthiness.
	return discount === undefined ? { success: false } : { success: true, discount };
};

/**
 * By the first digit of the card number, so 4012 gives `VI`. Other first digits leave the type
 * undefined.
 */
const cardTypes = { 3: 'AX', 4: 'VI', 5: 'MC', 6: 'DS' };

/** Keeps no more of a card than a reservation shows. */
function traceOf(card: Fields): CardTrace {
	const digits = text(card.card_number);
	const type = Object.entries(cardTypes).find(([start]) => digits.startsWith(start))?.[1];
	return digits ? { card_last_four: digits.slice(-4), card_type: type } : {};
}

/** Payments without a booking yet. */
const payments = new Map<string, CardTrace>();

/**
 * The id made here is the key of the payment. Booking and forgetting look it up as
 * `stripe_payment_intent`, so that field needs the bare id, without the `_secret_demo` ending or
 * the `tok_` prefix.
 */
export const prepareRoomPayment: Operation = async ({ fields }) => {
	if (!(await offerOf(fields.tiny))) return soldOut;
	const id = `pi_${crypto.randomUUID().slice(0, 8)}`;
	payments.set(id, traceOf(record(fields.form)));
	return { success: true, client_secret: `${id}_secret_demo`, card_token_id: `tok_${id}` };
};

/**
 * Reports failure when the id is unknown or its payment has already been used or forgotten.
 */
export const forgetRoomPayment: Operation = ({ fields }) => ({
	success: payments.delete(text(fields.stripe_payment_intent)),
});

/**
 * Derived from the token, so that a request repeated after a lost reply gets the same reservation.
 */
const idOf = (tiny: Field | undefined) =>
	seeded('reservation', text(tiny)).whole(10_000_000, 99_999_999);

export const bookRoom: Operation = async ({ fields, session, context }) => {
	// Only announces a payment.
	if (text(fields.nop) === 'true') return { success: true };
	const offer = await offerOf(fields.tiny);
	if (!offer) return soldOut;
	// Has to come before the outcomes and the payment check. The first booking removed its payment
	// from the map, so a repeated request that brings only the payment's id would otherwise be
	// declined.
	const earlier = reservationById(idOf(fields.tiny));
	if (earlier) return answerTo(earlier);

	const outcome = outcomeFor(text(fields.card_holder));
	// Only delays the reply; the booking then goes on like any other.
	if (outcome === 'Slow') await wait(8000);
	if (outcome === 'Late') return soldOut;
	if (outcome === 'Unsure') return { success: false, message: 'unable to retrieve contract data' };
	const payment = payments.get(text(fields.stripe_payment_intent));
	// One of three is enough: a prepared payment, the user's credit or a card number in this
	// request.
	const isPaid = payment || text(fields.useCredit) === 'true' || text(fields.card_number);
	if (outcome === 'Refused' || !isPaid) {
		const message_localized = 'Your card was declined.';
		return { success: false, message: 'card_declined', message_localized };
	}
	payments.delete(text(fields.stripe_payment_intent));
	const reservation = reserve(fields, offer, payment ?? traceOf(fields));
	// The newest booking goes first. Without a session the room is still reserved, but it is added
	// to no list.
	session?.account.bookings.unshift(listedRoom(reservation, context.req.url));
	// By now the reservation is kept, so a repeat after the lost reply finds it above.
	return outcome === 'Lost' ? new Response(null, { status: 504 }) : answerTo(reservation);
};

function reserve(fields: Fields, offer: Offer, card: CardTrace): Reservation {
	// Only the first guest is kept, as the one the reservation is for.
	const [guest] = list(fields.guests).map(record);
	const reservation = {
		id: idOf(fields.tiny),
		offer,
		guest: {
			name: `${text(guest?.name_first)} ${text(guest?.name_last)}`,
			email: text(fields.email),
			phone_number: text(fields.phone_number),
			...card,
		},
		address: readAddress(text(fields.address)),
		discount: fields.promo_code ? discountOf(fields.promo_code, offer) : undefined,
	};
	keepReservation(reservation);
	return reservation;
}

/**
 * The revenue is 8 percent of the price before taxes: a subtotal of 200 gives 16.
 */
const answerTo = ({ id, offer, guest }: Reservation) => ({
	success: true,
	itinerary: { id },
	itinerary_details: { customer: { email: guest.email } },
	revenue: toCents(chargesOf(offer).display_sub_total * 0.08),
});

/** The reservation's entry in the list of the user's bookings. */
export const listedRoom = ({ id, offer, guest, discount = 0 }: Reservation, requestUrl: string) => {
	const { stay } = offer;
	const hotel = hotelReply(offer.hotel, stay, requestUrl);
	const checkout = addDays(stay.checkin, stay.nights);
	// The cost stops at zero when a discount exceeds the total: 320 less 500 is listed as `0`.
	return {
		type: 1,
		create_at: new Date().toISOString(),
		when: stay.checkin,
		whenBack: checkout,
		infoMain: hotel.name,
		cost: String(Math.max(0, toCents(chargesOf(offer).display_total - discount))),
		reference: String(id),
		email: guest.email,
		image: hotel.photos[0],
		hotel_id: hotel.id,
		check_in: stay.checkin,
		check_out: checkout,
	};
};
