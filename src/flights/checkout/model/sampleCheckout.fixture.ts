/*
 * Builds the data that checkout tests start from: a reply, one traveller and a state in which
 * every required step is filled in. sampleCheckout runs the reply through readBookDetails and
 * startCheckout, so tests work on a state made the same way as from a real reply. Tests pass only
 * what they want to differ.
 */
import { type CheckoutState, startCheckout } from './CheckoutState';
import type { ChargeData } from './FlightBookDetails';
import { type BookDetailsReply, readBookDetails } from './readBookDetails';

/** Basic economy for $200, economy for $25 more; two adults and an infant on a lap. */
export const sampleDetails = (chargeData: Partial<ChargeData> = {}): BookDetailsReply => ({
	misc: {
		chargeData: { cost: 200, quote: 200, numAdults: 2, numInfantsLap: 1, ...chargeData },
		fareClass: 'basic-economy',
		credits: 0,
		airline: { name: 'Ant Air', refund: 2 },
	},
	itinerary: {
		misc: {
			fares: [
				{ fare_class: 'basic-economy', name: '', upsell_per_person: 0, fee: { amount: 8 } },
				{
					fare_class: 'economy',
					name: '',
					upsell_per_person: 25,
					fee: { amount: 10 },
					price_protection_available: true,
				},
			],
		},
	},
});

/**
 * The type is marked as constant so that it stays the literal "adult" and doesn't widen to string.
 */
export const ada = {
	name_first: 'Ada',
	name_last: 'Lovelace',
	birthday: '1990-12-10',
	gender: 'F',
	type: 'adult' as const,
};

/** All steps are complete. */
export function sampleCheckout(change: Partial<CheckoutState> = {}, reply = sampleDetails()) {
	const details = readBookDetails(reply);
	// Happens only for a reply without misc, and narrows the type for the lines below.
	if (!details) throw new Error('No details');
	const state: CheckoutState = {
		...startCheckout(details),
		hasAgreedToTerms: true,
		travelers: { travellers: [ada], email: 'ada@example.com', phone_number: '5550100' },
		payment: {
			isValid: true,
			billingAddress: { formatted_address: '1 Main Street' },
			billingAddressComponents: { line_1: '1 Main Street' },
			paymentInformation: {
				name: ' Ada Lovelace ',
				cardNumber: '4012-8888 88881881',
				expiryMonth: '12',
				expiryYear: '2099',
				securityCode: '123',
			},
		},
	};
	// The change is shallow: passing payment replaces the whole object, so a test that alters one
	// part has to spread the rest itself.
	return { ...state, ...change };
}
