/*
 * Plays a booking from payment to ticket, with an ending chosen by the card holder's name.
 * bookFlight settles outcome, price and order up front and encodes them in the job id, together
 * with the start time. followBooking keeps no progress of its own: on each request it rebuilds the
 * list of steps from the time elapsed, the outcome and the bank's answer. The session holds what
 * outlasts an attempt: whether the price has risen, the form data to start again with, and the
 * account's bookings.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { BookingStatusTrace } from '@/flights/checkout/model/bookingEnding';
import { seeded } from '../data/seeded';
import { type Fields, list, record, text } from '../fields';
import type { Operation } from '../Operation';
import type { Session } from '../sessions';
import { bankAnswers } from './bank';
import { type Booking, readBooking } from './booking';
import { type BookingOutcome, outcomeFor } from './bookingOutcomes';
import { chargesOf, orderOf, otherPrice } from './charges';
import { partnerOf } from './checkout';
import { type FlightReservation, keepFlight, listedFlight, locatorOf } from './reservations';

/** Encoded in the job id, so that bookings continue after a restart of this server. */
interface Job {
	/**
	 * Milliseconds since 1970, compared with the clock to tell how far the booking has come.
	 */
	since: number;
	outcome?: BookingOutcome;
	/** The price of the tickets, set when it differs from what the app expected. */
	price?: number;
	email: string;
	order: FlightReservation['order'];
}

/**
 * The base64url alphabet needs no escaping, so the id can stand in the path of the bank's page.
 */
const writeJob = (job: Job) => Buffer.from(JSON.stringify(job)).toString('base64url');

const readJob = (id: string): Job => JSON.parse(Buffer.from(id, 'base64url').toString());

/** Milliseconds; longer than the app's timeout. */
const SILENCE = 65_000;

export const preparePayment: Operation = ({ fields }) => {
	const id = `pi_${seeded('payment', text(fields.tiny)).whole(100_000, 999_999)}`;
	// The same name decides again in bookFlight, so the status here and the later bank step agree
	// as long as the card holder stays the same.
	const asksBank = outcomeFor(text(record(fields.payment_information).card_holder)) === 'Bank';
	return {
		success: true,
		status: asksBank ? 'requires_action' : 'requires_confirmation',
		id,
		client_secret: `${id}_secret_demo`,
	};
};

export const bookFlight: Operation = async ({ fields, session }) => {
	const tiny = text(fields.tiny);
	const booking = await readBooking(tiny);
	if (!booking) return { success: false, message: 'This flight is no longer for sale.' };
	const outcome = outcomeFor(text(record(fields.payment_information).card_holder));
	// After the wait, the booking goes on as it does for an ordinary name.
	if (outcome === 'Silent') await wait(SILENCE);
	// Returns before the attempt is recorded. The app repeats the request with skip_warning set to
	// get past this point.
	if (outcome === 'Warning' && text(fields.skip_warning) !== 'true') {
		const message =
			'You would change planes in <b>45 minutes</b>. Do you want to book all the same?';
		return { success: false, code: 'warning', message };
	}
	// A rise sticks to the booking: once it has happened in this session, another card holder's
	// name does not bring the old price back. The earlier attempt must be read before the next
	// line replaces it.
	const hasRisen = outcome === 'Rise' || session?.attempts.get(tiny)?.hasRisen === true;
	session?.attempts.set(tiny, { hasRisen, cachedParams: withoutCard(fields) });
	const charges = chargesOf(booking, hasRisen);
	// Undefined when the app expects the right amount. If two adults at 200 in total choose a
	// class that costs 20 more each, the price is 240, and an expected 200 makes it differ.
	const price = otherPrice(charges, record(fields.cost));
	const order = orderOf(charges, fields);
	const email = text(record(fields.traveler_information).email);
	return { success: true, job_id: writeJob({ since: Date.now(), outcome, price, email, order }) };
};

/** The form data that the next attempt starts with. Card numbers and codes are never stored. */
function withoutCard({ traveler_information, payment_information }: Fields) {
	const { email, phone_number, travellers } = record(traveler_information);
	// The address comes as plain text or as a record. For a record, text() gives an empty string,
	// and its formatted_address is used instead.
	const { address, address_manual, card_holder, expires } = record(payment_information);
	return {
		traveler_information: {
			email,
			phone_number,
			travellers: list(travellers).map((traveler) => {
				// The parser delivers lists as records with the keys 0, 1, 2; list() makes them
				// arrays again for the app.
				const { ff_numbers, ...person } = record(traveler);
				return { ...person, ff_numbers: list(ff_numbers) };
			}),
		},
		payment_information: {
			address: text(address) || record(address).formatted_address,
			address_manual,
			card_holder,
			expires,
		},
	};
}

/** Returns all steps of the booking so far. */
export const followBooking: Operation = async ({ fields, session, context }) => {
	const id = text(fields.jobId);
	const tiny = text(fields.tiny);
	const booking = await readBooking(tiny);
	if (!booking) return { success: false, message: 'Unknown booking' };
	const { since, outcome, price, email, order } = readJob(id);
	const { origin } = new URL(context.req.url);
	const seconds = (Date.now() - since) / 1000;

	const trace: BookingStatusTrace[] = [{ message: 'Checking the price with the airline' }];
	// The reply shares the trace array, so steps pushed later are part of it at every return
	// below.
	const reply = { success: true, trace };
	if (seconds > 1) trace.push({ message: 'Reserving your seats' });
	// After 1.5 seconds the reply has two steps, the price check and the seats; the ending shows
	// only once 2 seconds have passed.
	if (seconds <= 2) return reply;
	// A different price ends the booking before payment. To accept it, the app has to start a new
	// job.
	if (price) {
		// The currency depends only on the country of departure, so the risen price need not be
		// passed here.
		const displayed_currency = chargesOf(booking).chargeData.currency.currency_code;
		trace.push({ type: 'unexpected_cost', data: { displayed_cost: price, displayed_currency } });
		return reply;
	}
	if (outcome === 'Late') {
		trace.push(soldOut);
		return reply;
	}
	trace.push({ message: 'Paying' });
	if (outcome === 'Bank') {
		const url = `${origin}/demo/bank/${id}`;
		trace.push({ type: '3ds', message: 'Waiting for your bank', data: { url } });
		// The bank's page stores the answer under this job id; until then, each request ends at
		// this step.
		if (!bankAnswers.has(id)) return reply;
	}
	// Only "no" counts as a refusal by the traveller; any other answer lets the payment through.
	const isRefused = outcome === 'Refused' || bankAnswers.get(id) === 'no';
	if (isRefused) {
		trace.push(refusal);
		return reply;
	}
	const isPending = outcome === 'Pending';
	trace.push(ticketOf(booking, origin, isPending));
	const status = isPending ? 'pending_ticket' : 'confirmed';
	reserve({ booking, tiny, email, order, status, cancellation: 'now' }, origin, session);
	return reply;
};

/**
 * Replaces an earlier entry: the app may request the end of a booking repeatedly, and people book
 * the same flight again.
 */
function reserve(reservation: FlightReservation, origin: string, session?: Session) {
	// Comes before the check for a session, so that the reservation is kept without one too.
	keepFlight(reservation);
	if (!session) return;
	const { account } = session;
	// Entries without a token cannot be this flight and stay in the list.
	const isOther = (one: object) => !('tiny' in one && one.tiny === reservation.tiny);
	account.bookings = [listedFlight(reservation, origin), ...account.bookings.filter(isOther)];
}

const failure = (error: string, error_message: string): BookingStatusTrace => ({
	type: 'unexpected_error',
	data: { error, error_message },
});

const soldOut = failure('too_late', 'Somebody else has just bought the last seats on this flight.');
const refusal = failure('payment', 'Your card was declined. Please try another one.');

function ticketOf(booking: Booking, origin: string, isPending: boolean): BookingStatusTrace {
	// Both support contacts are undefined for hidden-city trips, whose partner has none.
	const { name, support_email, support_number } = partnerOf(booking, origin);
	// The same locator is called a reference while the ticket is pending and a record locator once
	// it is issued.
	const locator = locatorOf(booking);
	return {
		type: isPending ? 'ticket_pending' : 'reservation',
		data: {
			partner: name,
			support_number,
			email: support_email,
			...(isPending ? { reference: locator } : { record_locator: locator }),
			lookup_url: `${origin}/partner/${encodeURIComponent(name)}?reservation=${locator}`,
			hotel_promo: { code: 'STAY10', discount: 0.1 },
		},
	};
}
