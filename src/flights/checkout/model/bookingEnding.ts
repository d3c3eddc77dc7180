import { isAboutCard, isCardRefused } from '@/booking/model/isCardRefused';
import type { BackendRefusal } from '@/core/backend/ApiResponse';
import { textOf } from '@/core/backend/sentValues';
import { convertPrice } from '@/core/prices/convertPrice';
import { stripTags } from '@/core/text/markup';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { type FlightReservation, readFlightReservation } from './FlightReservation';

/** A status message about a running booking. */
export type BookingStatusTrace = {
	/** Decides how the booking continues, if the app knows the type. */
	type?: string;
	/** Shown to the traveller during the booking. */
	message?: string;
	data?: TraceData | null;
};

type TraceData = FlightReservation & {
	displayed_cost?: number;
	displayed_currency?: string;
	error?: string;
	error_code?: string;
	error_message?: string;
	/** The page of the traveller's bank that confirms the payment. */
	url?: string;
};

/** Without a currency, the amount is in that of the checkout. */
export interface AskedPrice {
	amount: number;
	currency?: string;
}

/** The result of a booking. */
export type BookingEnding =
	| { type: 'complete' | 'pending'; reservation: FlightReservation }
	/** The traveller can accept the warning and book again. */
	| { type: 'warning'; text: string; reason?: string }
	/** There may be a booking. */
	| { type: 'unknown'; text: string; reason: string }
	| FailedBooking;

export type FailedBooking = {
	type: 'failed';
	title?: string;
	text: string;
	/** For analytics. */
	reason?: string;
	/** The next step after the traveller has closed the message. */
	next?: 'leave' | 'refreshPrice' | 'renewQuote' | 'changeCard';
	/** The airline's new price. */
	price?: AskedPrice;
};

const { errors } = LocalizedStrings.flights.booking;

/** The result that a status message stands for, if it ends the booking. */
export function endingOf({ type, data }: BookingStatusTrace): BookingEnding | undefined {
	switch (type) {
		case 'reservation':
			return { type: 'complete', reservation: readFlightReservation(data) };
		case 'ticket_pending':
			return { type: 'pending', reservation: readFlightReservation(data) };
		case 'processing_too_long':
			return overdueEnding();
		case 'processing_too_late':
			return failure('long_processing', errors.tooLong, errors.tryAgainLater);
		case 'unexpected_currency':
			return { ...failure(type, errors.unexpectedCurrency), next: 'refreshPrice' };
		case 'unexpected_cost':
			return { ...dearer(data ?? {}), next: 'refreshPrice' };
		case 'trip_not_found':
			return { ...failure(type, errors.tripNotFound), next: 'leave' };
		case 'unexpected_error':
			return errorEnding(data ?? {});
		default:
			return undefined;
	}
}

const failure = (reason: string, ...sentences: string[]): FailedBooking => ({
	type: 'failed',
	text: sentences.join(' '),
	reason,
});

/** Doesn't suggest to try again, because that could book twice. */
export const unknownEnding = (): BookingEnding => ({
	type: 'unknown',
	text: errors.checkEmail,
	reason: 'no_answer',
});

export const overdueEnding = (): BookingEnding => ({
	type: 'unknown',
	text: `${errors.tooLong} ${errors.checkEmail}`,
	reason: 'long_processing',
});

function dearer({
	displayed_cost: amount,
	displayed_currency: currency,
}: TraceData): FailedBooking {
	if (!amount) return failure('unexpected_cost', errors.priceIncreasedV2);
	// By default prices are written in the user's currency, which may differ from the checkout's.
	const text = currency
		? errors.priceIncreased(convertPrice(amount, {}, 1, currency))
		: errors.priceIncreasedV2;
	return { ...failure('unexpected_cost', text), price: { amount, currency } };
}

function errorEnding({ error, error_code: code, error_message }: TraceData): BookingEnding {
	const isWarning = code === 'warning';
	const text = ((error || isWarning) && textOf(error_message)) || errors.unexpected;
	const reason = code || text;
	if (isWarning) return { type: 'warning', text: stripTags(text), reason };
	return { ...failure(reason, text), next: nextAfter(error, code) };
}

function nextAfter(error?: string, code?: string): FailedBooking['next'] {
	if (error === 'too_late') return 'leave';
	if (code === 'insurance_fail') return 'renewQuote';
	return isAboutCard(`${error} ${code}`) ? 'changeCard' : undefined;
}

/** The backend has refused the booking, sometimes with a reason. */
export function refusalOf(refusal: BackendRefusal, code?: string): BookingEnding {
	const error = isCardRefused(refusal) ? 'card' : 'custom';
	return errorEnding(
		refusal.message ? { error, error_message: refusal.message, error_code: code } : {},
	);
}
