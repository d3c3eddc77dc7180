import { cardHolder, digitsOf } from '@/booking/model/cards';
import {
	isSavedMethodData,
	type PaymentFormData,
	type PaymentInformationParams,
} from '@/booking/model/PaymentData';
import { payerOf } from '@/booking/model/payment';
import type { TravelerInformationData } from '@/booking/model/travelerInformation';
import type { FormRecord } from '@/core/backend/encodeData';
import type { FareClass } from '@/core/passengers/FareClass';
import { type CheckoutState, seatsOf, selectedFare } from './CheckoutState';
import { addOnsOf, currencyOf, expectedSubtotal, feeOf } from './charges';

/** The prices that the traveller has agreed to, for the backend to compare. */
type FlightBookCost = {
	fee?: { amount: number; display?: string };
	expected?: number;
	currency: string;
	fare_class?: FareClass;
};

function costOf(state: CheckoutState): FlightBookCost {
	const fee = feeOf(state);
	return {
		fee: fee ? { ...fee } : undefined,
		expected: expectedSubtotal(state) || undefined,
		currency: currencyOf(state),
		fare_class: selectedFare(state)?.fare_class,
	};
}

/**
 * Saved travellers may have frequent-flyer numbers. Hidden-city bookings must not contain them: the
 * airline would learn who skips the last flight, and might cancel the miles.
 */
function travelersOf({ travelers, details }: CheckoutState): TravelerInformationData | undefined {
	if (!travelers || !details.misc.isHiddenCity) return travelers;
	const travellers = travelers.travellers.map(({ ff_numbers, ...traveler }) => traveler);
	return { ...travelers, travellers };
}

/** Contains the card, if one is used. Only for the two requests that need it. */
function paymentOf({ payment, affiliateMode }: CheckoutState): PaymentInformationParams {
	const { card, address, parts } = payerOf(payment);
	const billing = {
		address: address?.address_components ? address : address?.formatted_address,
		address_manual: parts ?? undefined,
	};
	if (affiliateMode) return { ...billing, useCredit: true };
	if (!isSavedMethodData(card)) return { ...billing, ...cardOf(card) };
	return { ...billing, cvc_code: card.securityCode, saved_card_id: card.id };
}

const cardOf = (card: PaymentFormData): PaymentInformationParams => ({
	cvc_code: card.securityCode,
	card_holder: cardHolder(card.name),
	card_number: digitsOf(card.cardNumber),
	expires: { month: card.expiryMonth, year: card.expiryYear },
});

/** The request that prepares the payment. */
export const intentRequestOf = (state: CheckoutState, tiny: string): FormRecord => ({
	tiny,
	cost: costOf(state),
	payment_information: paymentOf(state),
	traveler_information: {
		email: state.travelers?.email ?? '',
		phone_number: state.travelers?.phone_number ?? '',
	},
});

interface Booking {
	tiny: string;
	/** The id of the prepared payment. */
	paymentIntent?: string;
	/** From the fraud-prevention service. */
	deviceId?: string;
	/** The traveller has accepted the backend's warning. */
	skipWarning: boolean;
}

export const bookRequestOf = (
	state: CheckoutState,
	{ tiny, paymentIntent, deviceId, skipWarning }: Booking,
): FormRecord => ({
	stripe_payment_intent: paymentIntent,
	device_id: deviceId,
	tiny,
	traveler_information: travelersOf(state),
	cost: costOf(state),
	valid: true,
	skip_warning: skipWarning,
	seat_selection: state.hasSeats ? { flight_seats: seatsOf(state), seat_preference: null } : null,
	payment_information: paymentOf(state),
	marketing_selected: state.wantsMarketing,
	price_protection: priceProtectionOf(state),
	...(!state.affiliateMode && addOnRequestOf(state)),
});

/** Undefined if the fares have no price protection. */
function priceProtectionOf(state: CheckoutState): boolean | undefined {
	const isOffered = selectedFare(state)?.price_protection_available;
	if (isOffered === undefined) return undefined;
	return isOffered && state.hasPriceProtection;
}

function addOnRequestOf(state: CheckoutState): FormRecord {
	const { insuranceData, baggageService } = addOnsOf(state);
	return { insurance: insuranceData, baggage_service: baggageService };
}

/** The insurer's request for a quote; undefined until everything in it is filled in. */
export function quoteRequestOf(state: CheckoutState, tiny: string): FormRecord | undefined {
	const { payment, affiliateMode } = state;
	const travelers = travelersOf(state);
	const { address, parts } = payerOf(payment);
	if (!travelers || !payment.isValid || !address) return undefined;
	return {
		tiny,
		traveler_information: travelers,
		payment_information: {
			address: address.formatted_address,
			address_manual: parts ?? null,
		},
		cost: costOf(state),
		valid: true,
		insurance: affiliateMode ? null : addOnsOf(state).insuranceData,
	};
}

/** What the insurer's quote depends on. The card isn't part of it. */
export function insuredPartsOf(state: CheckoutState) {
	const { address, parts } = payerOf(state.payment);
	return [state.travelers, address, parts, state.fareClass, currencyOf(state)];
}
