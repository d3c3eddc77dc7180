/*
 * Checks when a chosen payment method suffices for the booking and what the account fills in. The
 * rows of the table override parts of a default choice and default facts. The order of the checks
 * in `isPaymentComplete` matters: first the address, then credit, then a saved card, then a typed
 * one.
 */
import { isPaymentComplete, type PaymentChoice, welcomePayer } from './payment';

const billingAddress = { formatted_address: '1 Main Street' };
const typed = {
	name: 'Ada Lovelace',
	cardNumber: '4242424242424242',
	expiryMonth: '12',
	expiryYear: '2099',
	securityCode: '123',
};
/**
 * Four digits would fail as a typed number, so this card can pass only by the check of its
 * security code.
 */
const saved = { ...typed, id: '1', cardNumber: '6961', address: billingAddress };

test.each<[string, boolean, Partial<PaymentChoice>, { balance?: number; asksForCard?: boolean }]>([
	['a typed card', true, { paymentInformation: typed }, {}],
	['a card without its code', false, { paymentInformation: { ...typed, securityCode: '' } }, {}],
	['nothing', false, {}, {}],
	['a card that is entered elsewhere', true, {}, { asksForCard: false }],
	['only a first name', false, { paymentInformation: { name: 'Ada' } }, { asksForCard: false }],
	[
		'a blank address',
		false,
		{ paymentInformation: typed, billingAddress: { formatted_address: ' ' } },
		{},
	],
	['a saved card with an address of its own', true, { savedCard: saved, billingAddress: null }, {}],
	[
		'a saved card without its code',
		false,
		{ paymentInformation: typed, savedCard: { ...saved, securityCode: '' } },
		{},
	],
	['just enough credit', true, { affiliateMode: true }, { balance: 100 }],
	['too little credit', false, { affiliateMode: true, paymentInformation: typed }, { balance: 99 }],
	[
		'credit without an address',
		false,
		{ affiliateMode: true, paymentInformation: typed, billingAddress: null },
		{ balance: 100 },
	],
])('%s can pay: %s', (_, isComplete, choice, facts) => {
	const payment = { affiliateMode: false, billingAddress, ...choice };
	// The price is 100, so a balance of 100 pays and 99 doesn't, even beside a complete typed
	// card.
	expect(isPaymentComplete(payment, { balance: 0, price: 100, asksForCard: true, ...facts })).toBe(
		isComplete,
	);
});

test('the account’s address is filled in where there is none, as one line: only found places are sent whole', () => {
	const address_components = [{ types: ['country'], short_name: 'US' }];
	const user = { address: { ...billingAddress, address_components } };
	// `toEqual` ignores the undefined `billingAddressComponents` that `welcomePayer` adds. The
	// name is empty because this user has none.
	expect(welcomePayer({ paymentInformation: {} }, user)).toEqual({
		paymentInformation: { name: '' },
		billingAddress,
	});
	const typedAddress = { formatted_address: '5 Elm Street' };
	// `toBe` demands the same object: an address that is already there passes through unchanged.
	expect(
		welcomePayer({ paymentInformation: {}, billingAddress: typedAddress }, user).billingAddress,
	).toBe(typedAddress);
});
