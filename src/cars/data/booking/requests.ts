import { type QueryClient, queryOptions } from '@tanstack/react-query';
import { sendBooking } from '@/booking/data/sendBooking';
import { missingBooking } from '@/booking/model/bookingAnswer';
import { type ApiResponse, acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { recordFailure } from '@/core/errors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { readCarBookInfo } from '../../model/booking/CarBookInfo';
import type { CarBookPostInfo } from '../../model/booking/CarBookPostInfo';
import { readCarReview, updatedReview } from '../../model/booking/CarReview';
import type { CarsBookConfirmationParams, CarsBookParams } from '../../routes';

const texts = LocalizedStrings.cars.booking;

type Offer = Pick<CarsBookParams, 'contract_token' | 'cust_country_code'>;

export const carBookQuery = ({ contract_token, cust_country_code }: Offer) =>
	queryOptions({
		queryKey: ['car_book', 'CAR_BOOK', contract_token, cust_country_code],
		queryFn: ({ signal }) => askForContract({ contract_token, cust_country_code }, signal),
		meta: { reportAs: 'RequestType.CAR_BOOK' },
		refetchOnWindowFocus: false,
		// Each time the screen opens, check whether the car is still available.
		gcTime: 0,
	});

async function askForContract(offer: Offer, signal: AbortSignal) {
	const { contract } = await Router.requestJSON<{ contract: unknown }>(
		'CAR_BOOK',
		{ ...offer, source: 'ridevadir' },
		signal,
	);
	return readCarBookInfo(contract) ?? fail(texts.errorBookUnavailable);
}

type BookedCar = Pick<CarsBookConfirmationParams, 'email' | 'reference'>;

/** Links contain the reference as text, replies may contain a number. */
const requestOf = ({ email, reference }: BookedCar) => ({ email, reference: String(reference) });

export function carReviewQuery(booking: BookedCar) {
	const request = requestOf(booking);
	return queryOptions({
		queryKey: ['car_review', 'CAR_REVIEW', request.email, request.reference],
		queryFn: ({ signal }) => askForReview(request, signal),
		meta: { reportAs: 'RequestType.CAR_REVIEW' },
		refetchOnWindowFocus: false,
	});
}

async function askForReview(request: ReturnType<typeof requestOf>, signal: AbortSignal) {
	const { review } = await Router.requestJSON<{ review: unknown }>('CAR_REVIEW', request, signal);
	return readCarReview(review) ?? fail(texts.errorBookUnexpected);
}

interface Answer {
	success: boolean;
	/** A code such as "card_declined". */
	reason: string;
}

/**
 * Books the car, or throws the backend's reason. Not a mutation of the request cache, which would
 * keep the card. The booked car is cached even if the screen has closed.
 */
export const bookCar = (cache: QueryClient, request: CarBookPostInfo): Promise<BookedCar> =>
	sendBooking(async () => {
		const { booking, review, ...reply } = await Router.requestJSON<{
			booking: Partial<Answer & BookedCar>;
			review: unknown;
		}>('CAR_BOOK_POST', request);
		acceptReply(reply);
		const answer = acceptReply(readAnswer(booking));
		const { email, reference } = booking ?? {};
		if (!reference) throw missingBooking(answer.reason ? answer : reply);
		const booked = { email: email || request.email || '', reference };
		cache.setQueryData(carReviewQuery(booked).queryKey, readCarReview(review));
		return booked;
	});

/** Cancels a booked car, or throws the backend's reason. */
export const cancelCar = (cache: QueryClient, booking: BookedCar) =>
	recordFailure('RequestType.CAR_REVIEW_DELETE', cancel(cache, booking)).finally(() => {
		// Also after a failure: the backend may have cancelled and only the reply got lost.
		cache.invalidateQueries({ queryKey: carReviewQuery(booking).queryKey });
	});

async function cancel(cache: QueryClient, booking: BookedCar) {
	const { queryKey } = carReviewQuery(booking);
	const {
		cancel: answer,
		review,
		...reply
	} = await Router.requestJSON<{
		cancel: Partial<Answer> | null;
		review: unknown;
	}>('CAR_REVIEW_DELETE', requestOf(booking));
	const { success, reason } = readAnswer(answer ?? undefined);
	// Both the reply and the answer inside it can refuse, and either may hold the reason.
	acceptReply(
		{ ...reply, reason: reason || reply.reason, success: reply.success !== false && success },
		{ mustConfirm: true },
	);
	// A running request may still return the booking as it was before.
	await cache.cancelQueries({ queryKey });
	cache.setQueryData(
		queryKey,
		(held) => held && updatedReview({ ...held, status: 'CANCELLED' }, review),
	);
}

/** This reply has the usual form, but its reason is a code. */
const readAnswer = ({ success, reason }: Partial<Answer> = {}): ApiResponse => ({
	success,
	reason: reason?.replaceAll('_', ' '),
});

function fail(message?: string): never {
	throw new Error(message);
}
