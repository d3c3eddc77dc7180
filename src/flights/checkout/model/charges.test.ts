/*
 * Tests the prices of a checkout: the tickets, the fee, the add-ons and their total. Sample states
 * go through the functions of `charges`, partly after `takePrices` has put a newer reply of the
 * backend into them. The tests also compare the shown summary with the request that books the
 * flight, which carries unrounded amounts.
 */
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { bookRequestOf } from './BookingRequest';
import { endingOf } from './bookingEnding';
import { takePrices } from './CheckoutState';
import {
	chargeSummaryOf,
	expectedSubtotal,
	priceRise,
	subtotalOf,
	totalOf,
	withReportedPrice,
} from './charges';
import { readBookDetails } from './readBookDetails';
import { sampleCheckout, sampleDetails } from './sampleCheckout.fixture';

// Parts of a cent are rounded up, so 211.331 becomes 211.34. In floating point 1.1 * 100 is
// slightly more than 110; rounding that up without `exact` would give 1.11.
test.each([
	[128.3, 128.3],
	[1.1, 1.1],
	[211.331, 211.34],
	[0, 0],
])('tickets for %s cost %s', (cost, subtotal) => {
	expect(subtotalOf(sampleCheckout({}, sampleDetails({ cost })))).toBe(subtotal);
});

test('a higher class costs more per seat and has its own fee', () => {
	const basic = sampleCheckout();
	const economy = sampleCheckout({ fareClass: 'economy' });
	expect([subtotalOf(basic), totalOf(basic)]).toEqual([200, 208]);
	expect([subtotalOf(economy), totalOf(economy)]).toEqual([250, 260]);
	// An infant with a seat pays the extra price of the class as well: 250 becomes 275.
	const withInfant = sampleDetails({ numInfantsSeat: 1 });
	expect(subtotalOf(sampleCheckout({ fareClass: 'economy' }, withInfant))).toBe(275);
});

test('the airline’s new price applies to its class until the next price refresh', () => {
	// Without a currency, the new price is taken to be in the currency of the checkout.
	const risen = withReportedPrice(sampleCheckout(), { amount: 220 });
	// Only the shown price changes. The expected one stays at 200, the backend's latest price,
	// because the booking is sent with it.
	expect([subtotalOf(risen), expectedSubtotal(risen)]).toEqual([220, 200]);
	const inYen = { amount: 33_000, currency: 'JPY' };
	const data = { displayed_cost: 33_000, displayed_currency: 'JPY' };
	expect(endingOf({ type: 'unexpected_cost', data })).toMatchObject({ price: inYen });
	// The sample isn't charged in yen, so the amount is ignored rather than shown as 33,000 of
	// another currency.
	expect(subtotalOf(withReportedPrice(sampleCheckout(), inYen))).toBe(200);
	expect(subtotalOf({ ...risen, fareClass: 'economy' })).toBe(250);

	// Applies a later reply of the backend to the state that already has the airline's price of
	// 220.
	const refreshed = (charge: Parameters<typeof sampleDetails>[0]) => {
		const latest = readBookDetails(sampleDetails(charge));
		return latest && subtotalOf(takePrices(risen, latest));
	};
	expect(refreshed({ cost: 231 })).toBe(231);
	expect(refreshed({ currency: { currency_code: 'EUR', rate: 0.9 } })).toBe(200);
	// A refresh that brings the same price and currency keeps the airline's price. It was stored
	// as a replacement for 200, which is still what the backend asks.
	expect(refreshed({})).toBe(220);
});

test('new prices update fees and remove fares that are no longer sold', () => {
	const reply = sampleDetails({ currency: { currency_code: 'EUR', rate: 0.9 } });
	// Removes the last fare, the chosen economy class, before the reply is read. The checkout then
	// has to fall back to the class that is left.
	reply.itinerary?.misc?.fares?.pop();
	const latest = readBookDetails(reply);
	const protection = { hasRefusedInsurance: true, wantsBaggageService: true };
	const state = sampleCheckout({ fareClass: 'economy', protection });
	expect(latest && takePrices(state, latest)).toMatchObject({
		fareClass: 'basic-economy',
		protection: { hasRefusedInsurance: false },
	});
});

/**
 * Priced per passenger with a seat: the sample has two, so the service costs 2 * 5.99 = 11.98.
 */
const product = { ProductPrice: 5.99, ProductCode: 'B', CurrencyCode: 'USD', BagCoverage: 1000 };
/**
 * Needs both the status and a page, since an insurance without a visible page can't be selected.
 */
const quote = {
	status: { code: 'Success' },
	products: [{ totalPrice: 30.1 }],
	locations: [{ output: '<p>' }],
};

const route = {
	trip: sampleTrip({ segments: ['AA1 JFK 2030-01-10T08:00:00Z LAX 2030-01-10T13:00:00Z'] }),
	srcCode: 'JFK',
	dstCode: 'LAX',
};

test('travel credit pays no service fee, and no insurance or baggage service is charged unasked', () => {
	// Both offers exist, but neither has an answer. Only an explicit yes adds their cost.
	const protection = { quote, baggageProduct: product, hasRefusedInsurance: false };
	const state = sampleCheckout({ affiliateMode: true, protection });
	expect(chargeSummaryOf(state, route).total).toBe(200);
});

// Each part is rounded before it is added. With halves of a cent, 8.01 + 30.11 + 200 + 11.98 makes
// 250.1, whereas rounding only the final sum would give 250.09 and not match the rows.
test.each([
	['whole cents', 8, 30.1, [200, 8, 30.1, 11.98], 250.08],
	['parts of a cent', 8.004, 30.104, [200, 8, 30.1, 11.98], 250.08],
	['halves of a cent', 8.005, 30.105, [200, 8.01, 30.11, 11.98], 250.1],
])('the rows of the summary add up to its total: %s', (_, fee, insurance, parts, sum) => {
	const protection = {
		quote: { ...quote, products: [{ totalPrice: insurance }] },
		wantsInsurance: true,
		baggageProduct: product,
		wantsBaggageService: true,
		hasRefusedInsurance: false,
	};
	// The earlier quote of 230 against the cost of 200 gives the discount of 30.
	const details = sampleDetails({ quote: 230 });
	const [fare] = details.itinerary?.misc?.fares ?? [];
	// The fee of the selected fare takes precedence over the general one, so it is changed here,
	// before the state is built.
	if (fare) fare.fee = { amount: fee };
	const state = sampleCheckout({ protection }, details);
	const { discount, total, ...charges } = chargeSummaryOf(state, route);
	const { subtotal, insuranceData, baggageService } = charges;
	expect([subtotal, charges.fee?.amount, insuranceData?.cost, baggageService.cost]).toEqual(parts);
	expect([discount, total]).toEqual([30, sum]);
	// The request keeps the fee and the insurance price as they were received; only the summary
	// rounds them.
	expect(bookRequestOf(state, { tiny: 'token', skipWarning: false })).toMatchObject({
		cost: { fee: { amount: fee } },
		insurance: { cost: insurance },
	});
});

// The difference is divided by the rate before it is compared with the minimum of 5 dollars. At a
// rate of 2, a rise of 5 is worth only 2.50 and isn't reported.
test.each([
	[105, 1, 5],
	[104.99, 1, undefined],
	[105, 2, undefined],
	[95, 1, undefined],
])('100 rises to %s at %s per dollar: %s more', (cost, rate, rise) => {
	const details = readBookDetails(
		sampleDetails({ cost, quote: 100, currency: { currency_code: 'X', rate } }),
	);
	expect(details && priceRise(details.misc.chargeData)).toBe(rise);
});
