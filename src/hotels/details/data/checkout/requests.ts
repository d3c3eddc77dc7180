import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** What a promo code takes off, in US dollars; undefined when the code doesn't count. */
export async function requestDiscount(promo_code: string, tiny: string) {
	const { success, discount } = await Router.requestJSON<{ discount: number | null }>(
		'HOTEL_BOOK_PROMOCODE',
		{ promo_code, tiny },
	);
	return success === false ? undefined : Math.max(0, discount ?? 0);
}

interface IntentReply {
	client_secret: string;
	/** What the payment service knows the card by. */
	card_token_id: string;
}

export async function requestIntent(request: FormRecord) {
	const reply = await Router.requestJSON<IntentReply>('HOTEL_BOOK_INTENT', request);
	const { client_secret, card_token_id } = reply;
	if (client_secret) return { client_secret, card_token_id };
	throw new Error(
		reply.message_localized || reply.message || LocalizedStrings.errors.somethingWentWrong,
	);
}

export const deleteIntent = (stripe_payment_intent: string) =>
	Router.requestJSON('HOTEL_BOOK_INTENT_DELETE', { stripe_payment_intent });

interface BookReply {
	itinerary: { id?: number | string } | null;
	itinerary_details: { customer?: { email?: string } | null } | null;
	/** What the booking earns us. */
	revenue: number;
	/** This checkout has nothing more to sell. */
	redirect: unknown;
}

export const requestBooking = (request: FormRecord) =>
	Router.requestJSON<BookReply>('HOTEL_BOOK_POST', request);
