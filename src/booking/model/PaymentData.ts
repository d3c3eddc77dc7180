import type { AddressComponents, BillingAddress } from './BillingAddress';

/** A card as it is typed. Number and code live in memory only, as long as the checkout is open. */
export type PaymentFormData = {
	name?: string;
	/** Digits only once it leaves the form. */
	cardNumber?: string;
	expiryMonth?: string;
	/** Four digits once it leaves the form. */
	expiryYear?: string;
	securityCode?: string;
};

export type CardType = 'AMERICAN_EXPRESS' | 'DISCOVER' | 'MASTER_CARD' | 'VISA';

/** A saved card. */
export type PaymentMethod = {
	/** Absent until it is saved. */
	id?: string;
	cardNumber: string;
	name: string;
	expiryMonth: string;
	expiryYear: string;
	address: BillingAddress;
	addressComponents?: AddressComponents;
	/** Absent: known by the number. */
	cardType?: CardType;
	isPreferred?: boolean;
};

/** A saved card that pays, with the code typed for it. */
export type SavedPaymentData = PaymentMethod & { id: string; securityCode?: string };

/** What pays: a typed card or a saved one. */
export type PaymentData = PaymentFormData | SavedPaymentData;

/** A card without its code that is on its way into the list has an empty `id`, a typed one has none. */
export const isSavedMethodData = (data?: PaymentData | null): data is SavedPaymentData =>
	Boolean(data && 'id' in data && data.id !== undefined);

/** The payment record of a booking request; an earlier attempt brings it back, as far as the backend kept it. */
export type PaymentInformationParams = {
	address?: string | BillingAddress;
	address_manual?: AddressComponents;
	card_holder?: string;
	card_number?: string;
	expires?: { month?: string | number; year?: string | number };
	cvc_code?: string | number;
	/** Instead of a card: travel credit, or a saved card. */
	useCredit?: boolean;
	saved_card_id?: string;
};

/** A card of an earlier attempt as the form takes it; the backend may have kept but a part of it. */
export const convertPaymentInformationParamsToFormData = ({
	card_holder,
	card_number,
	expires,
	cvc_code,
}: PaymentInformationParams): PaymentFormData => ({
	name: card_holder,
	cardNumber: card_number,
	expiryMonth: expires?.month?.toString(),
	expiryYear: expires?.year?.toString(),
	securityCode: cvc_code?.toString(),
});
