/*
 * Books a flight in three stages: it prepares the payment, sends the booking and polls the
 * resulting job until there is an ending. Errors become endings that the traveller can be shown,
 * so the caller gets a `BookingEnding`, or undefined after a cancellation. A failure before the
 * booking request is a plain failure, whereas a booking request without an answer has an unknown
 * ending, because the booking may exist. The signal is checked again after each wait, since a step
 * may finish even though the checkout was closed.
 */
import { requestDeviceId } from '@/booking/data/bookingFacts';
import { sendBooking } from '@/booking/data/sendBooking';
import type { PaymentIntentReply } from '@/booking/data/useStripeWrapper';
import { missingBooking, UnansweredBooking } from '@/booking/model/bookingAnswer';
import { isCardRefused } from '@/booking/model/isCardRefused';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { BackendRefusal } from '@/core/backend/ApiResponse';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { Config } from '@/core/config/Config';
import { pause } from '@/core/delay';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { bookRequestOf, intentRequestOf } from '../model/BookingRequest';
import { type BookingEnding, refusalOf, unknownEnding } from '../model/bookingEnding';
import { followBooking, type NextStep } from '../model/bookingProgress';
import type { CheckoutState } from '../model/CheckoutState';
import { requestBooking, requestIntent, requestTraces } from './requests';

interface Attempt {
	tiny: string;
	/** The checkout when the booking began. Later replies don't change it. */
	order: CheckoutState;
	/** The traveller has accepted the backend's warning. */
	skipWarning: boolean;
	/** Completes what the payment service still requires, such as the bank's check. */
	confirmPayment: (reply: PaymentIntentReply) => Promise<string | undefined>;
	/**
	 * Called after each poll, also after a failed one and after the one that brings the ending.
	 */
	onStep: (step: NextStep) => void;
	signal: AbortSignal;
}

/**
 * Milliseconds before each poll, including the first.
 */
const POLL_DELAY = 1000;

/** Prepares the payment, books, and polls until the booking has ended. Undefined if cancelled. */
export async function bookFlight(attempt: Attempt): Promise<BookingEnding | undefined> {
	const { tiny, order, signal, skipWarning } = attempt;
	const deviceId = await requestDeviceId();
	let paymentIntent: string | undefined;
	// Kept apart from the booking below: an error here means that no booking was sent, so the
	// ending is never unknown.
	try {
		paymentIntent = await preparePayment(attempt);
	} catch (error) {
		if (signal.aborted) return undefined;
		AnalyticsHelper.handleError('FlightsBook._createPaymentIntent', error);
		return failureOf(error);
	}
	// The request for the intent doesn't get the signal, so it can succeed after the checkout was
	// closed. Without this check the code would go on to book.
	if (signal.aborted) return undefined;

	// Taken before the request, so the time until the backend accepts the booking counts as well.
	const since = Date.now();
	try {
		const request = bookRequestOf(order, { tiny, paymentIntent, deviceId, skipWarning });
		return await sendBooking(async () => {
			const { job_id, code, ...reply } = await requestBooking(request, signal);
			// The reply may bring a new token, which the polls must then use. Without one the old
			// token stays valid for them.
			if (job_id) return awaitEnding({ ...attempt, tiny: reply.tiny || tiny }, job_id, since);
			// For flights a reply with only a message is a refusal.
			const isRefused = reply.message || code || missingBooking(reply) instanceof BackendRefusal;
			return isRefused ? refusalOf(new BackendRefusal(reply), code) : unknownEnding();
		});
	} catch (error) {
		if (signal.aborted) return undefined;
		AnalyticsHelper.handleError('RequestType.FLIGHT_BOOK_WITH_TARVOLIN', error);
		// An unanswered request may still have led to a booking, so it must not be shown as a
		// failure.
		return error instanceof UnansweredBooking ? unknownEnding() : failureOf(error);
	}
}

/**
 * Requests the intent in any case, so a failure of that request stops the booking. With the switch
 * off the reply isn't used, and the booking is sent without an intent.
 */
async function preparePayment({ order, tiny, confirmPayment }: Attempt) {
	const reply = await requestIntent(intentRequestOf(order, tiny));
	return Config.getBooleanValue('isFlightBookIntentEnabled') ? confirmPayment(reply) : undefined;
}

/** A failure before anything was booked. The payment service words its errors for travellers. */
const failureOf = (error: unknown): BookingEnding => ({
	type: 'failed',
	title: LocalizedStrings.alerts.error,
	text: Object(error).localizedMessage || printableErrorMessage(error, Object(error).message),
	next: isCardRefused(error) ? 'changeCard' : undefined,
});

/**
 * Polls until `followBooking` reports an ending, passing on the progress from one poll to the
 * next. It rejects if the signal is aborted, which `bookFlight` turns into undefined.
 */
async function awaitEnding(
	{ tiny, onStep, signal }: Attempt,
	jobId: string | number,
	since: number,
): Promise<BookingEnding> {
	let progress: NextStep['progress'] = { since, traces: [] };
	for (;;) {
		await pause(POLL_DELAY, signal);
		// A failed poll says nothing about the booking itself. It counts as a poll without traces,
		// so the loop goes on and the elapsed time is still checked.
		const traces = await requestTraces(tiny, jobId, signal).catch((error) => {
			if (signal.aborted) throw error;
			AnalyticsHelper.handleError('RequestType.FLIGHT_BOOK_WITH_TARVOLIN_POLLING', error);
			return undefined;
		});
		// Prevents a step from being reported to a checkout that was closed during the request.
		if (signal.aborted) throw new Error('Aborted');
		const step = followBooking(progress, traces, Date.now());
		onStep(step);
		if (step.ending) return step.ending;
		progress = step.progress;
	}
}
