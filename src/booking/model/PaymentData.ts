import { textOf } from '@/core/backend/sentValues';
import type { AddressComponents, BillingAddress } from './BillingAddress';

/** A card as typed. Number and code stay in memory, and only while the checkout is open. */
export type PaymentFormData = {
	name?: string;
	/** Only digits outside the form. */
	cardNumber?: string;
	expiryMonth?: string;
	/** Four digits outside the form. */
	expiryYear?: string;
	securityCode?: string;
};

export type CardType = 'AMERICAN_EXPRESS' | 'DISCOVER' | 'MASTER_CARD' | 'VISA';

/** A saved card. */
export type PaymentMethod = {
	/** Absent until the card is saved. */
	id?: string;
	cardNumber: string;
	name: string;
	expiryMonth: string;
	expiryYear: string;
	address: BillingAddress;
	addressComponents?: AddressComponents;
	/** Absent if the number tells the type. */
	cardType?: CardType;
	isPreferred?: boolean;
};

/** A saved card chosen for the payment, with its typed security code. */
export type SavedPaymentData = PaymentMethod & { id: string; securityCode?: string };

/** The card that pays: a typed or a saved one. */
export type PaymentData = PaymentFormData | SavedPaymentData;

/** A card being saved has an empty `id`, a typed one has none. */
export const isSavedMethodData = (data?: PaymentData | null): data is SavedPaymentData =>
	Boolean(data && 'id' in data && data.id !== undefined);

/** The payment in a booking request. The backend returns a part of it for the next attempt. */
export type PaymentInformationParams = {
	address?: string | BillingAddress;
	address_manual?: AddressComponents;
	card_holder?: string;
	card_number?: string;
	expires?: { month?: string | number; year?: string | number };
	cvc_code?: string | number;
	/** Travel credit or a saved card instead of a typed one. */
	useCredit?: boolean;
	saved_card_id?: string;
};

/**
 * Converts the card of an earlier attempt for the form. Any part may be missing. Without its number
 * another card may follow, so only the name is kept.
 */
export const convertPaymentInformationParamsToFormData = ({
	card_holder,
	card_number,
	expires,
	cvc_code,
}: PaymentInformationParams): PaymentFormData => ({
	name: textOf(card_holder),
	...(textOf(card_number) && {
		cardNumber: textOf(card_number),
		expiryMonth: textOf(expires?.month),
		expiryYear: textOf(expires?.year),
		securityCode: textOf(cvc_code),
	}),
});
