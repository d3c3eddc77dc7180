/*
 * Runs `bookRoom` against a fake backend and a fake payment service, to check what is sent, in
 * which order, and what the caller gets back. A test sets the replies in `answers`, calls `book`
 * once or several times and then reads the log in `sent`. The shared `payment` carries the id of a
 * card payment from one attempt to the next within a test. Many cases stop an attempt halfway,
 * where the payment has to be kept, used again or cancelled.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { network } from '@/platform/network/network';
import type { HotelOrder } from '../../model/checkout/HotelBookRequest';
import { sampleBook, sampleOrder } from '../../model/checkout/sampleRoom.fixture';
import { bookRoom, type RoomPayment } from './bookRoom';

type Answer = object | Error;

const booked = { success: true, itinerary: { id: '77' }, itinerary_details: {} };

/**
 * The id of the payment is the part before `_secret`: `pi_1_secret_x` belongs to `pi_1`, which the
 * booking and the cancellation must name.
 */
const intent = (id: string) => ({ client_secret: `${id}_secret_x`, card_token_id: 'card' });

let answers: Partial<Record<RequestType, Answer>>;
const sent: [RequestType, object | undefined][] = [];
let payment: RoomPayment;

/**
 * Without further setup these return undefined, so a payment counts as confirmed at once.
 */
const payments = {
	stripeConfirmPayment: jest.fn(),
	stripeConfirmPaymentSheet: jest.fn(),
};
const purchase = jest.spyOn(AnalyticsHelper, 'addHotelsPurchaseEvent').mockImplementation(() => {});
jest.spyOn(AnalyticsHelper, 'handleError').mockImplementation(() => {});

beforeEach(() => {
	jest.clearAllMocks();
	sent.length = 0;
	// `bookRoom` changes this object in place, so each test needs a new one or it would inherit a
	// payment.
	payment = {};
	answers = {
		HOTEL_BOOK_INTENT: intent('pi_1'),
		HOTEL_BOOK_POST: booked,
	};
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type, data) => {
		// Logged before the answer is chosen, so that requests that fail are found in `sent` too.
		// Types without an answer get an empty object, which lets a cancellation succeed by
		// default.
		sent.push([type, data]);
		const answer = answers[type] ?? {};
		if (answer instanceof Error) throw answer;
		return answer;
	});
});

const book = (order: HotelOrder, paysInSheet = false) =>
	bookRoom({ order, paysInSheet, listItemId: 'list', payment }, payments);

/** The payments in the booking requests. */
const paid = () =>
	sent.flatMap(([type, data]) => {
		// `nop` marks the announcement that is sent before paying. It is left out here because it
		// carries no payment. `Object` allows for requests without data.
		const { nop, stripe_payment_intent } = Object(data);
		return type === 'HOTEL_BOOK_POST' && !nop ? [stripe_payment_intent] : [];
	});

/**
 * Without a benchmark price the room isn't paid in the app, so no intent is requested.
 */
const regular = sampleBook({}, { benchmark_price: null });
const card = { card_number: '4012888888881881', expires: '012099', cvc_code: '123' };
const holder = { name_first: 'Ada', name_last: 'Lovelace', card_holder: 'Ada King Lovelace' };

test('a room at the rate of a partner is booked with the card and without a payment', async () => {
	const ending = await book(sampleOrder({ promo: { code: ' SAVE ', discount: 20 } }, regular));
	expect(ending).toEqual({ type: 'booked', booking_id: '77', email: 'ada@example.com' });
	expect(sent).toEqual([['HOTEL_BOOK_POST', expect.objectContaining({ ...card, ...holder })]]);
	const [[, request] = []] = sent;
	expect(request).toMatchObject({
		tiny: 'token',
		ppn_bundle: 'rate',
		postal_code: '10001',
		promo_code: ' SAVE ',
		guests: [
			{ name_first: 'Ada', name_last: 'Lovelace' },
			{ name_first: 'Bea', name_last: 'Lovelace' },
		],
	});
	const [[charges, , transaction] = []] = purchase.mock.calls;
	expect(charges).toMatchObject({ totalDueNow: 180 });
	// The id ends with that of the itinerary, here 77.
	expect(transaction).toMatch(/^[0-9a-f]{32}-77$/);
});

test('a room at our own rate is paid first and booked without the card', async () => {
	await book(sampleOrder({ promo: { code: 'SAVE', discount: 20 } }));
	// The announcement isn't awaited, but it is started before the intent is requested and
	// therefore comes first.
	expect(sent).toEqual([
		['HOTEL_BOOK_POST', expect.objectContaining({ nop: true, ...card })],
		[
			'HOTEL_BOOK_INTENT',
			expect.objectContaining({ promo_code: 'SAVE', form: expect.objectContaining(card) }),
		],
		['HOTEL_BOOK_POST', expect.objectContaining({ stripe_payment_intent: 'pi_1' })],
	]);
	expect(sent[2]?.[1]).not.toHaveProperty('card_number');
	expect(payments.stripeConfirmPayment).toHaveBeenCalledWith('pi_1_secret_x', {
		paymentMethodType: 'Card',
		paymentMethodData: {
			token: 'card',
			billingDetails: expect.objectContaining({ email: 'ada@example.com', phone: '5550100' }),
		},
	});
});

test('travel credit books for the first guest, without a card and without a payment', async () => {
	// With no card holder to take the name from, the request has to fall back on the first guest.
	const payment = { ...sampleOrder().state.payment, paymentInformation: {} };
	await book(sampleOrder({ affiliateMode: true, payment }));
	const firstGuest = { name_first: 'Ada', name_last: 'Lovelace' };
	expect(sent).toEqual([
		['HOTEL_BOOK_POST', expect.objectContaining({ useCredit: true, ...firstGuest })],
	]);
	expect(sent[0]?.[1]).not.toHaveProperty('card_number');
});

test('closing the sheet of the payment service neither pays nor books', async () => {
	const message = 'The payment has been canceled';
	payments.stripeConfirmPaymentSheet.mockRejectedValueOnce({ code: 'Canceled', message });
	expect(await book(sampleOrder(), true)).toEqual({
		type: 'failed',
		text: message,
		endsCheckout: false,
		isCardRefused: false,
	});
	// No cancellation yet: the payment keeps its id without a paid form, and the next attempt
	// would cancel it.
	expect(sent.map(([type]) => type)).toEqual(['HOTEL_BOOK_POST', 'HOTEL_BOOK_INTENT']);
	// The card is typed into the sheet, so the backend must not get one from the form.
	expect(sent[1]?.[1]).toMatchObject({ form: undefined });
});

test.each<[string, object, object]>([
	[
		'its card is refused',
		{ success: false, message: 'card_declined', message_localized: 'Karte abgelehnt' },
		{ text: 'Karte abgelehnt', isCardRefused: true },
	],
	['the reply is empty', {}, { text: expect.stringMatching(/went wrong/), isCardRefused: false }],
])('a room isn’t booked if %s while the payment is prepared', async (_, answer, ending) => {
	// The refusal comes before `payment.id` is set, so there is nothing to cancel either.
	answers.HOTEL_BOOK_INTENT = answer;
	expect(await book(sampleOrder())).toMatchObject({ type: 'failed', ...ending });
	expect(sent.map(([type]) => type)).toEqual(['HOTEL_BOOK_POST', 'HOTEL_BOOK_INTENT']);
});

const retry = "You can retry booking (you won't be charged twice).";

// The last column is `endsCheckout`. A redirect ends the checkout only together with a message, as
// the second and the last row show, and a lost price ends it without a redirect.
test.each<[string, Answer, string | RegExp, boolean]>([
	['says why', { success: false, message: 'Sold out' }, 'Sold out', false],
	['has nothing left', { success: false, message: 'Sold out', redirect: 1 }, 'Sold out', true],
	['speaks two languages', { message: 'x', message_localized: 'Ach' }, `Ach\n\n${retry}`, false],
	['lost the price', { message: 'UNABLE to retrieve contract data' }, /validate the price/, true],
	['says nothing', { message_localized: 'Ach', redirect: true }, /unexpected error/, false],
])('the payment is cancelled when the backend %s', async (_, answer, text, endsCheckout) => {
	// The announcement gets this answer as well, but its outcome is ignored. Only the booking
	// after the payment decides the ending.
	answers.HOTEL_BOOK_POST = answer;
	const ending = await book(sampleOrder());
	expect(ending).toMatchObject({
		type: 'failed',
		text: typeof text === 'string' ? text : expect.stringMatching(text),
		endsCheckout,
	});
	expect(sent.at(-1)).toEqual(['HOTEL_BOOK_INTENT_DELETE', { stripe_payment_intent: 'pi_1' }]);
});

test.each<[string, Answer]>([
	['does not answer', new Error('Timeout')],
	['names no reservation', { success: true, message: 'Thank you' }],
])('the backend %s, so the payment is sent until its card is refused', async (_, answer) => {
	// Either answer leaves open whether a booking exists. `unsent` is already cleared by then, so
	// the payment keeps its id and later attempts send it again.
	answers.HOTEL_BOOK_POST = answer;
	expect(await book(sampleOrder())).toEqual({ type: 'unknown' });
	// This attempt ends before its request is sent, so it adds nothing to the list of payments
	// below.
	jest.spyOn(network, 'isConnected').mockResolvedValueOnce(false);
	await book(sampleOrder());
	// A clear refusal would normally cancel the payment. Here an earlier request may have booked
	// with it, so it stays.
	answers.HOTEL_BOOK_POST = { success: false, message: 'Sold out' };
	expect(await book(sampleOrder())).toMatchObject({ type: 'failed', text: 'Sold out' });
	const message = 'This PaymentIntent could not be captured because it has already been captured.';
	answers.HOTEL_BOOK_POST = { success: false, message };
	expect(await book(sampleOrder())).toEqual({ type: 'unknown' });
	// Only a refused card proves that the payment can't belong to a booking. The id is dropped and
	// the next attempt pays anew.
	answers.HOTEL_BOOK_POST = { success: false, message: 'card_declined' };
	await book(sampleOrder());
	expect(payments.stripeConfirmPayment).toHaveBeenCalledTimes(1);

	answers.HOTEL_BOOK_INTENT = intent('pi_3');
	answers.HOTEL_BOOK_POST = booked;
	await book(sampleOrder());
	// Six attempts, but five payments sent: the second was offline, and the sixth used the new
	// one.
	expect(paid()).toEqual(['pi_1', 'pi_1', 'pi_1', 'pi_1', 'pi_3']);
	// It may belong to a booking.
	expect(sent.map(([type]) => type)).not.toContain('HOTEL_BOOK_INTENT_DELETE');
});

test('nothing is sent while offline, and the traveller can try again', async () => {
	const isConnected = jest.spyOn(network, 'isConnected').mockResolvedValueOnce(false);
	const text = expect.stringMatching(/offline.*try again/s);
	expect(await book(sampleOrder({}, regular))).toMatchObject({ type: 'failed', text });
	expect(sent).toEqual([]);
	// Phones don't always know whether they are connected.
	isConnected.mockResolvedValueOnce(null);
	expect(await book(sampleOrder({}, regular))).toMatchObject({ type: 'booked' });
});

test('a payment whose answer got lost is cancelled before the next one', async () => {
	const order = sampleOrder();
	payments.stripeConfirmPayment.mockRejectedValueOnce({ code: 'Failed', message: 'Timeout' });
	// The id was stored before confirming, with no paid form. The next attempt therefore can't
	// rely on the payment and cancels it first.
	expect(await book(order)).toMatchObject({ type: 'failed' });
	sent.length = 0;
	answers.HOTEL_BOOK_INTENT = intent('pi_2');
	expect(await book(order)).toMatchObject({ type: 'booked' });
	expect(sent[0]).toEqual(['HOTEL_BOOK_INTENT_DELETE', { stripe_payment_intent: 'pi_1' }]);
	expect(paid()).toEqual(['pi_2']);
});

test('a payment is used again if the connection was lost before the booking was sent', async () => {
	// All attempts share this object, because the paid form is compared with `order.state` by
	// identity. An equal copy would count as a changed form.
	const order = sampleOrder();
	jest.spyOn(network, 'isConnected').mockResolvedValueOnce(false);
	const text = expect.stringMatching(/offline.*try again/s);
	expect(await book(order)).toMatchObject({ type: 'failed', text });
	expect(sent.map(([type]) => type)).toEqual(['HOTEL_BOOK_POST', 'HOTEL_BOOK_INTENT']);

	// This time the payment was unsent when the attempt began, so no earlier booking can hold it
	// and the refusal cancels it.
	answers.HOTEL_BOOK_POST = { success: false, message: 'Sold out' };
	await book(order);
	expect(payments.stripeConfirmPayment).toHaveBeenCalledTimes(1);
	expect(sent.slice(2)).toEqual([
		['HOTEL_BOOK_POST', expect.objectContaining({ stripe_payment_intent: 'pi_1' })],
		['HOTEL_BOOK_INTENT_DELETE', { stripe_payment_intent: 'pi_1' }],
	]);
	// The cancelled payment isn't used a third time.
	await book(order);
	expect(payments.stripeConfirmPayment).toHaveBeenCalledTimes(2);
});

// The number counts confirmed payments including the first attempt's: a new payment makes 2,
// credit leaves it at 1. The last column is an error of the cancellation that must not stop the
// booking.
test.each([
	['makes a new payment', { promo: { code: 'SAVE', discount: 20 } }, 2, 'Timeout'],
	['pays with credit', { affiliateMode: true }, 1, 'Unknown payment'],
])('a changed form %s, and gives back one that was never used', async (_, change, times, fault) => {
	jest.spyOn(network, 'isConnected').mockResolvedValueOnce(false);
	await book(sampleOrder());
	sent.length = 0;
	// A lost connection does stop the attempt and keeps the id, so the cancellation is tried again
	// next time. That is why it appears twice in a row below.
	answers.HOTEL_BOOK_INTENT_DELETE = new Error('Network request failed');
	const text = expect.stringMatching(/offline/);
	expect(await book(sampleOrder(change))).toMatchObject({ type: 'failed', text });
	answers.HOTEL_BOOK_INTENT_DELETE = new Error(fault);
	expect(await book(sampleOrder(change))).toMatchObject({ type: 'booked' });
	const cancellation = ['HOTEL_BOOK_INTENT_DELETE', { stripe_payment_intent: 'pi_1' }];
	expect(sent.slice(0, 2)).toEqual([cancellation, cancellation]);
	expect(payments.stripeConfirmPayment).toHaveBeenCalledTimes(times);
});
