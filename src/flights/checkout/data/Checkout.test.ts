/*
 * Runs a real `Checkout` against a backend that answers only on command. The replaced
 * `Router.requestJSON` puts each request into `waiting`, and `answer` settles the latest one of a
 * type, so a test decides the order of the replies and sees what was asked. `open` empties that
 * shared list and returns a checkout in the sample state. The tests then change fares, seats,
 * payment or prices and check the state, the charges and the requests that follow.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { seatsOf } from '../model/CheckoutState';
import { protectionOffers } from '../model/protection';
import { readBookDetails } from '../model/readBookDetails';
import { sampleCheckout, sampleDetails } from '../model/sampleCheckout.fixture';
import { Checkout } from './Checkout';

const trip = sampleTrip({ segments: ['AA1 JFK 2030-01-10T08:00:00Z LAX 2030-01-10T13:00:00Z'] });

/** Requests that wait for `answer`. */
const waiting: { type: RequestType; data: object; settle: (reply: object | Error) => void }[] = [];

jest.spyOn(AnalyticsHelper, 'handleError').mockImplementation(() => {});
jest.spyOn(Router, 'requestJSON').mockImplementation(
	(type, data = {}, signal) =>
		new Promise((resolve, reject) => {
			const settle = (reply: object | Error) =>
				reply instanceof Error ? reject(reply) : resolve(reply);
			// An abort rejects the promise at once, so a later `settle` can't change its result.
			// The entry stays in `waiting`, though.
			signal?.addEventListener('abort', () => reject(new Error('Aborted')));
			waiting.push({ type, data, settle });
		}),
);

/** Answers the latest request of a type and returns what it was sent with. */
async function answer(type: RequestType, reply: object | Error) {
	// Takes the latest, since requests that were replaced by a newer one are still in the list.
	const request = waiting.findLast((one) => one.type === type);
	if (!request) throw new Error(`Nobody has asked for ${type}`);
	// An answered request leaves the list, so another `answer` for its type throws if nothing else
	// of that type is waiting.
	waiting.splice(waiting.indexOf(request), 1);
	request.settle(reply);
	// Lets the promise callbacks between the router and the checkout run, so that the caller can
	// check the state right away.
	await new Promise(process.nextTick);
	return request.data;
}

/**
 * Opens a checkout with the details in `reply`, then puts the sample state over it. The baggage
 * product is requested during `checkout.open`, before the sample state is set, so it depends on
 * `reply` alone.
 */
function open(reply = sampleDetails()) {
	waiting.length = 0;
	const details = readBookDetails(reply);
	if (!details) throw new Error('No details');
	const checkout = new Checkout({ tiny: 'token', details, trip, srcCode: 'JFK', dstCode: 'LAX' });
	expect(checkout.open()).toBe(true);
	checkout.store.setState(sampleCheckout());
	return checkout;
}

const quote = (output: string) => ({
	quote: { status: { code: 'Success' }, products: [], locations: [{ output }] },
});
const offered = ({ state }: Checkout) => protectionOffers(state.protection).insurerPage;

test('only the quote for the latest choice is used', async () => {
	const checkout = open();
	checkout.chooseFare('economy');
	// The first entry is the request for the baggage product, sent on opening. The second is the
	// quote for economy.
	const [, older] = waiting;
	checkout.chooseFare('basic-economy');
	const asked = await answer('FLIGHT_BOOK_INSURANCE', quote('basic'));
	expect(asked).toMatchObject({ cost: { fare_class: 'basic-economy', expected: 200 } });
	older?.settle(quote('economy'));
	await new Promise(process.nextTick);
	expect(offered(checkout)).toBe('basic');

	// Choosing the same fare again would send nothing, because the insured parts haven't changed.
	// So the quote is renewed directly, and its failure has to remove the offer shown before.
	checkout.renewQuote();
	await answer('FLIGHT_BOOK_INSURANCE', new Error('Timeout'));
	expect(offered(checkout)).toBeUndefined();
});

test('no service for checked bags is offered on the way to a hidden city', () => {
	const { misc, ...reply } = sampleDetails();
	open({ ...reply, misc: { ...misc, isHiddenCity: true } });
	// The list is completely empty because opening doesn't ask for a quote either. Only later
	// changes do.
	expect(waiting).toEqual([]);
});

test('an accepted insurance stays if only the card changes', async () => {
	const checkout = open();
	const { payment } = checkout.state;
	// Even an unchanged payment asks for a quote here, because no insured parts have been
	// remembered yet.
	checkout.changePayment(payment);
	await answer('FLIGHT_BOOK_INSURANCE', quote('offer'));
	checkout.answerInsurance(true);

	const paymentInformation = { ...payment.paymentInformation, name: 'Ada King' };
	checkout.changePayment({ ...payment, paymentInformation });
	// The name on the card isn't one of the insured parts, so no request is waiting and `answer`
	// itself throws.
	await expect(answer('FLIGHT_BOOK_INSURANCE', new Error('Timeout'))).rejects.toThrow('Nobody');
	expect(checkout.charges.insuranceData?.selected).toBe(true);

	const moved = { ...payment, billingAddress: { formatted_address: '2 Main Street' } };
	// The new address needs a new quote. Its failure makes the checkout forget the insured parts,
	// so the same address asks again in the second round. If it didn't, `answer` would throw.
	for (const _ of ['at first', 'after a failure']) {
		checkout.changePayment(moved);
		await answer('FLIGHT_BOOK_INSURANCE', new Error('Timeout'));
	}
});

test('if the chosen fare class is sold out, the traveller chooses and agrees again', async () => {
	const checkout = open();
	checkout.chooseFare('economy');
	checkout.openPayment();
	// Not awaited yet, since the refresh can't finish before its request is answered below.
	const refresh = checkout.refreshPrice();
	const reply = sampleDetails({ cost: 220 });
	reply.itinerary?.misc?.fares?.pop();
	await answer('FLIGHT_BOOK_WITH_TARVOLIN_DETAILS', reply);
	await refresh;
	expect(checkout.state).toMatchObject({ openSection: 'fare_classes', hasAgreedToTerms: false });
	// The quote for economy was never answered and still waits. Getting basic-economy here proves
	// that the refresh has sent a newer request.
	expect(await answer('FLIGHT_BOOK_INSURANCE', {})).toMatchObject({
		cost: { fare_class: 'basic-economy' },
	});
});

test('each fare class gets its seats back', () => {
	const checkout = open();
	checkout.changeSeats([['1A']]);
	checkout.chooseFare('economy');
	expect(seatsOf(checkout.state)).toEqual([]);
	checkout.chooseFare('basic-economy');
	expect(seatsOf(checkout.state)).toEqual([['1A']]);
});

test('a way to pay is reported once it is complete, not with each key in the form', () => {
	const checkout = open();
	const { misc, ...reply } = sampleDetails();
	// The checkout sends no sales event for details without a search request, so an empty one is
	// added.
	checkout.store.setState(sampleCheckout({}, { ...reply, misc: { ...misc, searchRequest: {} } }));
	const { payment } = checkout.state;
	const report = jest.spyOn(AnalyticsHelper, 'addPaymentInfoEvent');
	// Changes the form and returns the `affiliateMode` of each report that this one change has
	// caused.
	const reportsAfter = (isValid: boolean, name: string) => {
		report.mockClear();
		const paymentInformation = { ...payment.paymentInformation, name };
		checkout.changePayment({ ...payment, paymentInformation, isValid });
		return report.mock.calls.map(([charges]) => charges.affiliateMode);
	};
	expect(reportsAfter(false, 'Ada')).toEqual([]);
	expect(reportsAfter(true, 'Ada L')).toEqual([false]);
	expect(reportsAfter(true, 'Ada Lo')).toEqual([]);
	checkout.toggleAffiliateMode(true);
	expect(reportsAfter(true, 'Ada Lo')).toEqual([true]);
	expect(reportsAfter(false, 'Ada')).toEqual([]);
	// The mode equals the one reported last, but the form was incomplete in between, so the
	// payment counts as new.
	expect(reportsAfter(true, 'Ada Lo')).toEqual([true]);
});

test('a price in another currency loads new offers and clears the answers to the old ones', async () => {
	const checkout = open();
	const product = { ProductPrice: 5, ProductCode: 'B', CurrencyCode: 'USD', BagCoverage: 1000 };
	await answer('FLIGHT_BOOK_INSURANCE_BLUE_RIBBON', { products: [product] });
	checkout.answerBaggage(true);
	// The sample's total is 208, as the last test shows. Accepting the product with a price of 5
	// adds 10.
	expect(checkout.charges.total).toBe(218);

	const refresh = checkout.refreshPrice();
	const euros = { currency: { currency_code: 'EUR', rate: 0.9 }, cost: 180 };
	await answer('FLIGHT_BOOK_WITH_TARVOLIN_DETAILS', sampleDetails(euros));
	await refresh;
	expect(checkout.charges).toMatchObject({ total: 188, baggageService: { selected: false } });
	// The first baggage request was answered above and is gone from the list, so this one must
	// come from the refresh.
	expect(await answer('FLIGHT_BOOK_INSURANCE_BLUE_RIBBON', {})).toMatchObject({ currency: 'EUR' });
	expect(await answer('FLIGHT_BOOK_INSURANCE', {})).toMatchObject({ cost: { currency: 'EUR' } });
});

test('a reply without a price changes nothing, and an older refresh doesn’t end a newer one', async () => {
	const checkout = open();
	const first = checkout.refreshPrice();
	const second = checkout.refreshPrice();
	// Ends without an answer: the second refresh has aborted the first, which then returns quietly
	// and leaves `isReloadingPrice` to its successor.
	await first;
	expect(checkout.state.isReloadingPrice).toBe(true);
	// The expectation is attached before the answer, so that the rejection has a handler when it
	// happens.
	const failure = expect(second).rejects.toThrow('Session expired');
	const reply = { success: false, message: 'Session expired' };
	await answer('FLIGHT_BOOK_WITH_TARVOLIN_DETAILS', reply);
	await failure;
	expect(checkout.state.isReloadingPrice).toBe(false);
	expect(checkout.charges.total).toBe(208);
});
