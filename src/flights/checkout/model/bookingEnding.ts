import { isAboutCard } from '@/booking/model/isCardRefused';
import { convertPrice } from '@/core/prices/convertPrice';
import { stripTags } from '@/core/text/markup';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { FlightReservation } from './FlightReservation';

/** One thing that has become of a booking. */
export type BookingStatusTrace = {
	/** Decides how the booking goes on, if it is a known one. */
	type?: string;
	/** For the traveller who waits. */
	message?: string;
	data?: TraceData | null;
};

type TraceData = FlightReservation & {
	displayed_cost?: number;
	displayed_currency?: string;
	error?: string;
	error_code?: string;
	error_message?: string;
	/** Where the traveller's bank asks who pays. */
	url?: string;
};

/** Without a currency: in that of the checkout. */
export interface AskedPrice {
	amount: number;
	currency?: string;
}

/** How a booking ended. */
export type BookingEnding =
	| { type: 'complete' | 'pending'; reservation: FlightReservation }
	/** Whoever accepts it books again. */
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
	/** What the checkout does once the traveller has read that. */
	next?: 'leave' | 'refreshPrice' | 'renewQuote' | 'changeCard';
	/** The price that the airline asks for now. */
	price?: AskedPrice;
};

const { errors } = LocalizedStrings.flights.booking;

/** What a trace means, if it ends the booking. */
export function endingOf({ type, data }: BookingStatusTrace): BookingEnding | undefined {
	switch (type) {
		case 'reservation':
			return { type: 'complete', reservation: data ?? {} };
		case 'ticket_pending':
			return { type: 'pending', reservation: data ?? {} };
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

/** Doesn't invite to try again: a second booking may be one too many. */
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

function dearer({ displayed_cost: amount, displayed_currency }: TraceData): FailedBooking {
	if (!amount) return failure('unexpected_cost', errors.priceIncreasedV2);
	const text = errors.priceIncreased(convertPrice(amount, {}, 1, displayed_currency));
	return { ...failure('unexpected_cost', text), price: { amount, currency: displayed_currency } };
}

function errorEnding({ error, error_code: code, error_message }: TraceData): BookingEnding {
	const isWarning = code === 'warning';
	const text = ((error || isWarning) && error_message) || errors.unexpected;
	const reason = code || text;
	if (isWarning) return { type: 'warning', text: stripTags(text), reason };
	return { ...failure(reason, text), next: nextAfter(error, code) };
}

function nextAfter(error?: string, code?: string): FailedBooking['next'] {
	if (error === 'too_late') return 'leave';
	if (code === 'insurance_fail') return 'renewQuote';
	return isAboutCard(`${error} ${code}`) ? 'changeCard' : undefined;
}

/** The backend took no booking, and says why if it can. */
export const refusalOf = (message?: string | null, code?: string): BookingEnding =>
	errorEnding(message ? { error: 'custom', error_message: message, error_code: code } : {});
