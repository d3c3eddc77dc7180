import type { PaymentIntentReply } from '@/booking/data/useStripeWrapper';
import { acceptReply } from '@/core/backend/ApiResponse';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { isMissing, listOf, numberOf, textOf } from '@/core/backend/sentValues';
import type { BookingStatusTrace } from '../model/bookingEnding';
import type { BaggageProtectionProduct, InsuranceQuote } from '../model/protection';
import { type BookDetailsReply, readBookDetails } from '../model/readBookDetails';

/** Requests the current price of the booking session. Throws if the reply has none. */
export async function requestPrices(tiny: string, signal: AbortSignal) {
	const reply = await Router.requestJSON<BookDetailsReply>(
		'FLIGHT_BOOK_WITH_TARVOLIN_DETAILS',
		{ tiny },
		signal,
	);
	const details = readBookDetails(acceptReply(reply));
	if (!details?.misc.chargeData.cost) throw new Error('No price');
	return details;
}

export async function requestQuote(request: FormRecord, signal: AbortSignal) {
	const { quote } = await Router.requestJSON<{ quote: InsuranceQuote | null }>(
		'FLIGHT_BOOK_INSURANCE',
		request,
		signal,
	);
	return quote ?? undefined;
}

/** The product for delayed bags, if there is one. */
export async function requestBaggageProduct(currency: string, signal: AbortSignal) {
	const { products } = await Router.requestJSON<{ products: BaggageProtectionProduct[] | null }>(
		'FLIGHT_BOOK_INSURANCE_BLUE_RIBBON',
		{ currency, insuranceDeclined: false },
		signal,
	);
	const product = products?.[0];
	const ProductPrice = numberOf(product?.ProductPrice);
	return product && ProductPrice !== undefined ? { ...product, ProductPrice } : undefined;
}

export const requestIntent = (request: FormRecord) =>
	Router.requestJSON<PaymentIntentReply>('FLIGHT_BOOK_INTENT', request);

interface BookReply {
	/** Absent if the backend refuses; `message` says why. */
	job_id: string | number | null;
	/** The token to poll with, if it differs from the checkout's own. */
	tiny: string;
	/** "warning": the traveller may book anyway. */
	code: string;
}

export const requestBooking = (request: FormRecord, signal: AbortSignal) =>
	Router.requestJSON<BookReply>('FLIGHT_BOOK_WITH_TARVOLIN', request, signal);

/** All status messages of a booking so far, oldest first. */
export async function requestTraces(tiny: string, jobId: string | number, signal: AbortSignal) {
	const { trace } = await Router.requestJSON<{ trace: unknown }>(
		'FLIGHT_BOOK_WITH_TARVOLIN_POLLING',
		{ tiny, jobId },
		signal,
	);
	return (
		listOf(trace)
			.filter((one): one is BookingStatusTrace => !isMissing(one))
			// A message of another kind would crash the screen that waits for the booking.
			.map((one) => ({ ...one, message: textOf(one.message) }))
	);
}
