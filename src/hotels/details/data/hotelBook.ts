import { acceptReply } from '@/core/backend/ApiResponse';
import { backendAddress } from '@/core/backend/backendAddress';
import { Router } from '@/core/backend/Router';
import { type HotelBookReply, type HotelBookResponse, readHotelBook } from '../model/HotelBook';

const addressOf = (link: string) => new URL(link, backendAddress()).href;

/** Only rooms sold by the backend can be booked in the app. Other links lead to partners' pages. */
export const isSoldByBackend = (link: string) => addressOf(link).startsWith(`${backendAddress()}/`);

/**
 * Starts a booking session. All further requests name it by this token, which must not be logged.
 */
export async function requestBookingToken(link: string): Promise<string> {
	const reply = await Router.requestURL(`${addressOf(link)}&redirect=false`);
	const token = readToken(await reply.text());
	if (!token) throw new Error('Incorrect tiny');
	return token;
}

/** Replaces the error of `JSON.parse`, which would quote parts of the reply. */
function readToken(text: string) {
	try {
		const { tiny } = JSON.parse(text);
		return typeof tiny === 'string' ? tiny : undefined;
	} catch {
		throw new SyntaxError('The reply is not JSON');
	}
}

/** Requests the current price and the booking rules of a rate. */
export async function requestBookDetails(
	ppn_bundle: string,
	signal?: AbortSignal,
): Promise<HotelBookResponse> {
	const reply = await Router.requestJSON<HotelBookReply>('HOTEL_BOOK', { ppn_bundle }, signal);
	const details = readHotelBook(acceptReply(reply), ppn_bundle);
	if (!details) throw new Error('Cannot fetch book details');
	return details;
}
