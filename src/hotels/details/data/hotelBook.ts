import { acceptReply } from '@/core/backend/ApiResponse';
import { backendAddress } from '@/core/backend/backendAddress';
import { Router } from '@/core/backend/Router';
import { type HotelBookReply, type HotelBookResponse, readHotelBook } from '../model/HotelBook';

const addressOf = (link: string) => new URL(link, backendAddress()).href;

/** Only what the backend sells itself can be booked in the app; other addresses are pages of partners. */
export const isSoldByBackend = (link: string) => addressOf(link).startsWith(`${backendAddress()}/`);

/** Begins a booking: the token names it in all further requests. Not for logs. */
export async function requestBookingToken(link: string): Promise<string> {
	const reply = await Router.requestURL(`${addressOf(link)}&redirect=false`);
	const token = readToken(await reply.text());
	if (!token) throw new Error('Incorrect tiny');
	return token;
}

/** Of a reply that isn't JSON the error would quote pieces. */
function readToken(text: string) {
	try {
		const { tiny } = JSON.parse(text);
		return typeof tiny === 'string' ? tiny : undefined;
	} catch {
		return undefined;
	}
}

/** What is to be known of a rate before it is booked. */
export async function requestBookDetails(
	ppn_bundle: string,
	signal?: AbortSignal,
): Promise<HotelBookResponse> {
	const reply = await Router.requestJSON<HotelBookReply>('HOTEL_BOOK', { ppn_bundle }, signal);
	const details = readHotelBook(acceptReply(reply), ppn_bundle);
	if (!details) throw new Error('Cannot fetch book details');
	return details;
}
