import { cardHolder, digitsOf, holderNames } from '@/booking/model/cards';
import type { PaymentData } from '@/booking/model/PaymentData';
import type { FormRecord } from '@/core/backend/encodeData';
import type { HotelCheckoutState, RoomOnSale } from './HotelCheckoutState';

/** The room and the form as they were when the traveller tapped the book button. */
export interface HotelOrder extends RoomOnSale {
	state: HotelCheckoutState;
}

/** Returns undefined until the card is complete. */
function cardOf(card: PaymentData): FormRecord | undefined {
	const { cardNumber, expiryMonth, expiryYear, securityCode, name } = card;
	if (!cardNumber || !expiryMonth || !expiryYear || !securityCode || !name) return undefined;
	return {
		card_number: digitsOf(cardNumber),
		expires: `${expiryMonth.padStart(2, '0')}${expiryYear}`,
		cvc_code: securityCode,
		card_holder: cardHolder(name),
	};
}

/** The fields that all booking requests share. */
function factsOf({ tiny, book, state }: HotelOrder): FormRecord {
	const { payment, travelers, promo, affiliateMode, wantsMarketing } = state;
	const { paymentInformation, billingAddress, billingAddressComponents } = payment;
	const holder = holderNames(paymentInformation.name);
	const [guest] = travelers?.travellers ?? [];
	// Travel credit has no card holder if the account has no name.
	const names = holder.length > 0 ? holder : [guest?.name_first, guest?.name_last];
	return {
		tiny,
		ppn_bundle: book.ppn_bundle,
		name_first: names[0] ?? '',
		name_last: names.length > 1 ? names.at(-1) : undefined,
		email: travelers?.email,
		phone_number: travelers?.phone_number,
		postal_code: billingAddressComponents?.zipcode ?? undefined,
		promo_code: promo?.code,
		type: book.type,
		useCredit: affiliateMode || undefined,
		guests: travelers?.travellers.map(({ name_first, name_last }) => ({ name_first, name_last })),
		address: billingAddress?.formatted_address ?? '',
		card_holder: holder.join(' ') || undefined,
		marketing_selected: wantsMarketing,
	};
}

/** Announces a payment to the backend without booking anything. */
export const announcementOf = (order: HotelOrder): FormRecord => ({
	...factsOf(order),
	nop: true,
	...cardOf(order.state.payment.paymentInformation),
});

/** `payment` is the payment service's id of a payment that was already made. */
export function bookRequestOf(order: HotelOrder, deviceId?: string, payment?: string): FormRecord {
	const { affiliateMode, payment: form } = order.state;
	const card = payment || affiliateMode ? undefined : cardOf(form.paymentInformation);
	return {
		device_id: deviceId,
		...factsOf(order),
		stripe_payment_intent: payment,
		...card,
	};
}

/** Prepares a payment. The card is left out if the payment service asks for it itself. */
export function intentRequestOf({ tiny, state }: HotelOrder, withCard: boolean): FormRecord {
	const { payment, travelers, promo } = state;
	const card = withCard ? cardOf(payment.paymentInformation) : undefined;
	return {
		tiny,
		promo_code: promo?.code,
		form: card && {
			...card,
			address: payment.billingAddress?.formatted_address ?? '',
			email: travelers?.email ?? '',
			phone_number: travelers?.phone_number ?? '',
		},
	};
}
