/*
 * Keeps flight reservations in memory and answers the operations that show them, cancel them and
 * mail them again. A reservation is filed under its e-mail address and a locator computed from the
 * outbound journey; showing and cancelling find it under the same key, while sending again
 * searches by token. Cancelling changes the stored object itself, so later replies show the new
 * state. The map lasts as long as the process, and a reservation must be kept before an operation
 * can find it.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { FlightConfirmationReply } from '@/account/model/trips/FlightConfirmation';
import type { FareClass } from '@/core/passengers/FareClass';
import { sendMail } from '../account/mailbox';
import { seeded } from '../data/seeded';
import { type Fields, text } from '../fields';
import type { Operation } from '../Operation';
import type { Booking } from './booking';
import { bookedTrip, partnerOf, searchOf } from './checkout';
import { firstLeg, keyOf, lastFlownLeg } from './Journey';
import { localDate } from './localTime';

export interface FlightReservation {
	booking: Booking;
	/** The token of the booking, which also opens its checkout. */
	tiny: string;
	email: string;
	/** What the traveller chose at the checkout, and its price in US dollars. */
	order?: { fareClass: FareClass; total: number };
	/** For example "confirmed" or "pending_ticket". */
	status: string;
	/** Whether cancelling works at once or needs the airline's approval. */
	cancellation?: 'now' | 'onRequest';
	/** Set when the booking is shown late or not at all. */
	answer?: 'late' | 'refusal';
}

/** Found by locator and e-mail address. */
const reservations = new Map<string, FlightReservation>();

/** Depends only on the flights. */
export const locatorOf = ({ there }: Booking) =>
	seeded('locator', keyOf(there.journey))
		.whole(36 ** 5, 36 ** 6 - 1)
		.toString(36)
		.toUpperCase();

/**
 * The address is trimmed and lowercased but the locator is not, so it must come in the upper case
 * that locatorOf produces.
 */
const keyFor = (email: string, locator: string) => `${email.trim().toLowerCase()} ${locator}`;

/**
 * The locator ignores the way back, so a second reservation with the same address and outbound
 * journey replaces the first.
 */
export const keepFlight = (reservation: FlightReservation) =>
	reservations.set(keyFor(reservation.email, locatorOf(reservation.booking)), reservation);

const find = ({ email, identifier }: Fields) =>
	reservations.get(keyFor(text(email), text(identifier)));

const unknown = { success: false, message: 'We do not know this booking.' };

const patience = 5000;

export const showFlight: Operation = async ({ fields, context }) => {
	const reservation = find(fields);
	if (!reservation) return unknown;
	const { booking, tiny, order, status, cancellation, answer } = reservation;
	if (answer === 'refusal') {
		const message_localized = 'The airline keeps this booking to itself. Please call them.';
		return { success: false, message: 'no_access', message_localized };
	}
	// The late reply is complete; it is only held back for 5000 milliseconds.
	if (answer === 'late') await wait(patience);
	const reply: FlightConfirmationReply = {
		booking: {
			status,
			cancelable: cancellation === 'now',
			always_cancelable: cancellation === 'onRequest',
		},
		locator: locatorOf(booking),
		tiny,
		jobId: locatorOf(booking),
		info: {
			response: bookedTrip(booking),
			misc: {
				fareClass: order?.fareClass,
				searchRequest: searchOf(booking),
				airline: partnerOf(booking, new URL(context.req.url).origin),
			},
		},
	};
	return { success: true, ...reply };
};

export const cancelFlight: Operation = ({ fields }) => {
	const reservation = find(fields);
	// Also catches a reservation that was cancelled before, because its option has been cleared.
	if (!reservation?.cancellation) {
		return { success: false, message: 'This booking can no longer be cancelled.' };
	}
	// With "onRequest" the status stays as it was, for example "confirmed".
	if (reservation.cancellation === 'now') reservation.status = 'canceled';
	// Makes a second attempt fail and both cancelable flags in showFlight false.
	reservation.cancellation = undefined;
	return { success: true };
};

export const sendFlightAgain: Operation = ({ fields }) => {
	// The token is not part of the map's key, so this has to go through the values.
	const reservation = [...reservations.values()].find(({ tiny }) => tiny === text(fields.tiny));
	if (!reservation || !text(fields.captcha)) return unknown;
	const { there } = reservation.booking;
	sendMail({
		to: text(fields.to),
		subject: `Your flight to ${lastFlownLeg(there.journey).to.city}`,
		text: `Your booking ${locatorOf(reservation.booking)} is ${reservation.status}. Have a good trip!`,
	});
	return { success: true };
};

/** The reservation's entry in the list of the user's bookings. */
export function listedFlight({ booking, tiny, email, order }: FlightReservation, origin: string) {
	const { there, back, price } = booking;
	const start = firstLeg(there.journey);
	// Stays undefined for a one-way booking, which makes whenBack null below.
	const comeBack = back && firstLeg(back.journey);
	const end = lastFlownLeg(there.journey).to;
	const locator = locatorOf(booking);
	// An order's total is in dollars but the booking's price in cents, so only the latter is
	// divided: 12345 without an order becomes "123.45".
	return {
		type: 0,
		create_at: new Date().toISOString(),
		when: localDate(start.takeOff, start.from.timeZone),
		whenBack: comeBack ? localDate(comeBack.takeOff, comeBack.from.timeZone) : null,
		infoMain: `${start.from.city} - ${end.city}`,
		infoSub1: `${start.airline} ${start.number}`,
		cost: (order?.total ?? price / 100).toFixed(2),
		locator,
		tiny,
		email,
		url: `${origin}/partner/${encodeURIComponent(partnerOf(booking, origin).name)}?reservation=${locator}`,
		imageCity: end.code,
	};
}
