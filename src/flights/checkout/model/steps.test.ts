/*
 * Checks the rules that decide which checkout steps appear, which one is open, how each is
 * displayed and when booking is possible. Each case changes one or two things in a complete
 * checkout from sampleCheckout and asks the functions in steps again. All of them derive their
 * answer from the state alone, so no order of calls matters.
 */
import type { CheckoutState } from './CheckoutState';
import { sampleCheckout, sampleDetails } from './sampleCheckout.fixture';
import { availableSections, canBook, lacksAnswers, settleOpenSection, stepOf } from './steps';

/**
 * Offers one product, the baggage service, without an answer yet: wantsBaggageService is absent.
 */
const protection = {
	hasRefusedInsurance: false,
	baggageProduct: { ProductPrice: 5, ProductCode: 'B', CurrencyCode: 'USD', BagCoverage: 1000 },
};
/**
 * Kept so that a case can replace a single part of a valid payment, since sampleCheckout replaces
 * payment as a whole.
 */
const { payment } = sampleCheckout();
const invalid = { paymentInformation: {}, isValid: false };

// The last column leaves out the traveller and payment steps, which apply in every state. Trip
// protection needs three things at once: a product, a valid payment and no travel credit.
test.each<[string, Partial<CheckoutState>, string[]]>([
	['all', { protection }, ['fare_classes', 'seat_selection', 'trip_protection']],
	['no seats', { protection, hasSeats: false }, ['fare_classes', 'trip_protection']],
	['nothing to protect the trip with', {}, ['fare_classes', 'seat_selection']],
	['paying with credit', { protection, affiliateMode: true }, ['fare_classes', 'seat_selection']],
	['no payment yet', { protection, payment: invalid }, ['fare_classes', 'seat_selection']],
])('steps that apply: %s', (_, change, optional) => {
	const names = availableSections(sampleCheckout(change));
	expect(names).toEqual(expect.arrayContaining(['traveler_information', 'payment_information']));
	// Removes the two permanent steps, so the comparison also covers the order of the remaining
	// ones.
	expect(names.filter((name) => !/^(traveler|payment)/.test(name))).toEqual(optional);
});

test('when the open step no longer applies, the next one opens, or else the last', () => {
	const openAfter = (change: Partial<CheckoutState>) =>
		settleOpenSection(sampleCheckout(change)).openSection;
	// The open step still applies here, so losing the seats must not move the user.
	expect(openAfter({ openSection: 'payment_information', hasSeats: false })).toBe(
		'payment_information',
	);
	// Seats are gone, and payment is the first later step that applies.
	expect(openAfter({ openSection: 'seat_selection', hasSeats: false })).toBe('payment_information');
	// No step follows trip protection, so the fallback goes back to payment.
	expect(openAfter({ openSection: 'trip_protection' })).toBe('payment_information');
});

test('a step is shown as done only if it is complete', () => {
	// Payment is the open step. Fares before it are always complete, travellers are missing, and
	// trip protection comes after it and never counts as complete.
	const state = sampleCheckout({ protection, travelers: undefined });
	const shown = (['fare_classes', 'traveler_information', 'trip_protection'] as const).map(
		(name) => stepOf(name, { ...state, openSection: 'payment_information' }).displayState,
	);
	expect(shown).toEqual(['summary', 'incomplete', 'inactive']);
});

const inEuros = sampleDetails({ currency: { currency_code: 'EUR', rate: 0.9 } });
const withoutRewards = sampleDetails();
// Assigned afterwards because the parameter of sampleDetails reaches only the charge data.
Object.assign(withoutRewards.misc ?? {}, { rewards: { enabled: false, message: 'Not today' } });

// Paying with credit adds two conditions: rewards must be enabled and the currency accepted. In
// the case of the split address, isValid is still true, and only the missing address components
// hold the booking back.
test.each<[string, boolean, CheckoutState]>([
	['everything is complete', true, sampleCheckout()],
	['no travellers', false, sampleCheckout({ travelers: undefined })],
	['no payment', false, sampleCheckout({ payment: invalid })],
	['the terms are not accepted', false, sampleCheckout({ hasAgreedToTerms: false })],
	['credit pays', true, sampleCheckout({ affiliateMode: true })],
	['credit pays in euros', false, sampleCheckout({ affiliateMode: true }, inEuros)],
	[
		'the address is still being split',
		false,
		sampleCheckout({ payment: { ...payment, billingAddressComponents: undefined } }),
	],
	['credit is not accepted', false, sampleCheckout({ affiliateMode: true }, withoutRewards)],
])('%s: can book is %s', (_, isPossible, state) => {
	expect(canBook(state)).toBe(isPossible);
});

test('add-ons need an answer unless travel credit pays', () => {
	expect(lacksAnswers(sampleCheckout({ protection }))).toBe(true);
	expect(lacksAnswers(sampleCheckout({ protection, affiliateMode: true }))).toBe(false);
	// Declining is an answer too: false settles the question, while undefined leaves it open.
	const answered = { ...protection, wantsBaggageService: false };
	expect(lacksAnswers(sampleCheckout({ protection: answered }))).toBe(false);
});
