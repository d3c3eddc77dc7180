/*
 * Checks the objects that a checkout state is turned into before they are sent to prepare the
 * payment, to book, and to ask for an insurance quote. Each test takes the sample checkout,
 * replaces the parts of the state or of the backend's reply that matter to it, and compares the
 * result. Config overrides are shared between tests, so a test that sets them ends by calling
 * setConfigOverrides without arguments.
 */
import type { FareClass } from '@/core/passengers/FareClass';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { bookRequestOf, intentRequestOf, quoteRequestOf } from './BookingRequest';
import type { CheckoutState } from './CheckoutState';
import { ada, sampleCheckout, sampleDetails } from './sampleCheckout.fixture';

const booking = { tiny: 'token', deviceId: 'device', skipWarning: false };

test('a booking request contains the card, the price and all choices', () => {
	// Seats are stored per fare class. The key must equal the chosen class, or seatsOf finds
	// nothing and the request gets an empty list.
	const state = sampleCheckout({ fareClass: 'economy', seats: { economy: [['12A', null]] } });
	const request = bookRequestOf(state, { ...booking, paymentIntent: 'pi_1' });
	expect(request).toMatchObject({
		stripe_payment_intent: 'pi_1',
		cost: { fee: { amount: 10 }, expected: 250, currency: 'USD', fare_class: 'economy' },
		seat_selection: { flight_seats: [['12A', null]], seat_preference: null },
		payment_information: {
			address: '1 Main Street',
			card_holder: 'Ada Lovelace',
			card_number: '4012888888881881',
			expires: { month: '12', year: '2099' },
			cvc_code: '123',
		},
		price_protection: true,
		insurance: null,
		baggage_service: { selected: false, cost: 0 },
	});
});

test('choices that weren’t offered aren’t sent', () => {
	const state = sampleCheckout({ hasSeats: false, affiliateMode: true });
	const request = bookRequestOf(state, booking);
	// The price protection is false and not undefined because the sample's own fare states that it
	// has none; the traveller's choice is still on.
	expect(request).toMatchObject({ seat_selection: null, price_protection: false });
	expect(request.payment_information).toEqual({
		address: '1 Main Street',
		address_manual: { line_1: '1 Main Street' },
		useCredit: true,
	});
	// In affiliate mode the add-ons aren't spread into the request at all, so the keys themselves
	// must be missing. A null value would fail here.
	expect(request).not.toHaveProperty('insurance');
	expect(request).not.toHaveProperty('baggage_service');
});

test('price protection isn’t sent if the fares only have terms', () => {
	const terms = [{ message: 'Bags', fare_class: ['economy' as const] }];
	const chargeData = { cost: 1, currency: { currency_code: 'EUR', rate: 0.9 } };
	const misc = { chargeData, fareClass: 'economy' as const, airline: { terms } };
	const request = bookRequestOf(sampleCheckout({}, { misc }), booking);
	expect(request.price_protection).toBeUndefined();
	// The rate isn't applied: a cost of 1 with rate 0.9 is sent as 1 EUR.
	expect(request.cost).toMatchObject({ fare_class: 'economy', expected: 1, currency: 'EUR' });
});

test('price protection is also booked where the fare classes are made from the terms', () => {
	LocalDataStorage.setConfigOverrides({ isBwtNewFareClassFormatEnabled: false });
	const { misc, ...reply } = sampleDetails();
	const terms = [{ message: 'Bags', fare_class: ['basic-economy' as const, 'economy' as const] }];
	const sent = { ...reply, misc: { ...misc, upsellCost: 25, airline: { terms } } };
	const protectionIn = (fareClass: FareClass) =>
		bookRequestOf(sampleCheckout({ fareClass }, sent), booking).price_protection;
	// Both states have the same choice of protection, so the false for basic economy comes from
	// its fare.
	expect([protectionIn('economy'), protectionIn('basic-economy')]).toEqual([true, false]);
	LocalDataStorage.setConfigOverrides();
});

test('price protection is booked as it was offered when the checkout opened', () => {
	const protectionOf = (state: CheckoutState) => bookRequestOf(state, booking).price_protection;
	const open = sampleCheckout({ fareClass: 'economy' });
	LocalDataStorage.setConfigOverrides({ isRuvevIvedozEnabled: false });
	const next = sampleCheckout({ fareClass: 'economy' });
	LocalDataStorage.setConfigOverrides();
	LocalDataStorage.setConfigOverrides();
	// Both requests are built after the override has ended. The difference can therefore only come
	// from the fares that each state has kept since it was created.
	expect([open, next].map(protectionOf)).toEqual([true, false]);
});

test.each([
	['to the airline’s city', false, [{ code: 'DL', number: '42' }]],
	['with a hidden city', true, undefined],
])('frequent-flyer numbers in a booking %s', (_, isHiddenCity, ff_numbers) => {
	const saved = { ...ada, ff_numbers: [{ code: 'DL', number: '42' }] };
	const travelers = { travellers: [saved], email: '', phone_number: '5550100' };
	const reply = sampleDetails();
	const state = sampleCheckout({ travelers }, { ...reply, misc: { ...reply.misc, isHiddenCity } });
	// For a hidden city, travelersOf removes the key. The undefined here still matches, since
	// toEqual treats undefined and absent properties alike.
	const sent = { ...travelers, travellers: [{ ...ada, ff_numbers }] };
	expect(bookRequestOf(state, booking).traveler_information).toEqual(sent);
	expect(quoteRequestOf(state, 'token')?.traveler_information).toEqual(sent);
});

test('a found address and a saved card are sent in their own forms', () => {
	const { payment } = sampleCheckout();
	// The empty list is enough to have the whole place sent instead of its formatted text, because
	// paymentOf only tests whether address_components is truthy.
	const place = { formatted_address: '1 Main Street', address_components: [] };
	const saved = { id: 'c1', cardNumber: '1881', name: 'Ada', expiryMonth: '12', expiryYear: '99' };
	const savedCard = { ...saved, address: place, securityCode: '123' };
	// The sample's typed card stays in the payment, so this also shows that a saved card takes
	// precedence. Only its id and security code are sent.
	const state = sampleCheckout({ payment: { ...payment, savedCard } });
	expect(intentRequestOf(state, 'token').payment_information).toEqual({
		address: place,
		saved_card_id: 'c1',
		cvc_code: '123',
	});
});

test('a quote is requested once the payment is complete, without the card', () => {
	const { payment } = sampleCheckout();
	expect(quoteRequestOf(sampleCheckout({ travelers: undefined }), 'token')).toBeUndefined();
	const unpaid = sampleCheckout({ payment: { ...payment, isValid: false } });
	expect(quoteRequestOf(unpaid, 'token')).toBeUndefined();
	// toEqual fails on additional properties with a value, so any card field in the quote request
	// would break this test.
	expect(quoteRequestOf(sampleCheckout(), 'token')?.payment_information).toEqual({
		address: '1 Main Street',
		address_manual: { line_1: '1 Main Street' },
	});
});
