import { BackendRefusal } from '@/core/backend/ApiResponse';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** The discount of a promo code in US dollars; undefined if the code is invalid. */
export async function requestDiscount(promo_code: string, tiny: string) {
	const { success, discount } = await Router.requestJSON<{ discount: number | null }>(
		'HOTEL_BOOK_PROMOCODE',
		{ promo_code, tiny },
	);
	return success === false ? undefined : Math.max(0, discount ?? 0);
}

interface IntentReply {
	client_secret: string;
	/** The payment service's token for the card. */
	card_token_id: string;
}

export async function requestIntent(request: FormRecord) {
	const reply = await Router.requestJSON<IntentReply>('HOTEL_BOOK_INTENT', request);
	const { client_secret, card_token_id } = reply;
	if (client_secret) return { client_secret, card_token_id };
	const { message, message_localized } = reply;
	throw new BackendRefusal({
		message: message_localized || message || LocalizedStrings.errors.somethingWentWrong,
		// Tells in any language whether the card was refused.
		reason: message,
	});
}

export const deleteIntent = (stripe_payment_intent: string) =>
	Router.requestJSON('HOTEL_BOOK_INTENT_DELETE', { stripe_payment_intent });

interface BookReply {
	itinerary: { id?: number | string } | null;
	itinerary_details: { customer?: { email?: string } | null } | null;
	/** What we earn with the booking, for analytics. */
	revenue: number;
	/** Set if nothing can be booked in this checkout any more. */
	redirect: unknown;
}

export const requestBooking = (request: FormRecord) =>
	Router.requestJSON<BookReply>('HOTEL_BOOK_POST', request);
