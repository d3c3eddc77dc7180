/*
 * Tests the e-commerce events of flights, hotels and cars through AnalyticsHelper, and
 * getEcommerceData directly. Sample trips, charges and bookings go in, and the journal shows what
 * reached analytics and the social network. The caches of seen items outlive a test, so tests that
 * fill one also let its pause run out on the fake clock.
 */
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { journal } from '@/platform/journal';
import { AnalyticsHelper } from '../AnalyticsHelper';
import { getEcommerceData } from './flightCheckout';

/**
 * Flight number, origin, departure, destination and arrival, with the time offset of each airport.
 */
const out = 'AA1 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00';
const back = 'DL2 LAX 2030-01-17T08:00:00-08:00 JFK 2030-01-17T16:00:00-05:00';

const oneWay = { src: 'JFK', dst: 'LAX', when: '2030-01-10', counts: { adults: 2 } };
const roundTrip = { ...oneWay, whenBack: '2030-01-17' };
/**
 * Prices are in cents for both adults together: 10,001 is 100.01 dollars, or 50.01 per passenger
 * after rounding, and 30,000 is 150 per passenger.
 */
const departure = sampleTrip({
	segments: [out],
	one_way_price: 10_001,
	min_round_trip_price: 30_000,
});
const separateReturn = sampleTrip({ segments: [back], one_way_price: 12_000 }, departure);

/**
 * Analytics events are shown by their arguments alone; other calls keep the name of the function,
 * so that they can be told apart.
 */
const reported = (service: 'analytics' | 'socialSdk') =>
	journal.read(service).map(({ call, args }) => (call === 'logEvent' ? args : { call, ...args }));

beforeEach(() => {
	// The pause between list reports is a timer, so the tests must control the clock.
	jest.useFakeTimers();
	journal.clear();
});

describe('a flight as an item', () => {
	test('one way: four categories and the price per passenger', () => {
		// toEqual also rules out additional fields with a value, such as a fifth category or an
		// index.
		expect(getEcommerceData(departure, oneWay, { isOneWay: true })).toEqual({
			item_list_id: 'flights/JFK/LAX/2030-01-10',
			item_id: 'flights/JFK/LAX/2030-01-10_AA1',
			item_name: 'FLIGHT_TICKET',
			item_brand: 'AA Airlines',
			item_category: 'flights',
			item_category2: 'JFK',
			item_category3: 'LAX',
			item_category4: '2030-01-10',
			price: 50.01,
			quantity: 2,
		});
	});

	test('a departure of a round trip: with the day back and the lowest round-trip price', () => {
		// Without isOneWay, the day back enters both paths, and the price is that of the round
		// trip, 300 dollars for two, instead of the one-way fare.
		expect(getEcommerceData(departure, roundTrip, { index: 3 })).toMatchObject({
			item_list_id: 'flights/JFK/LAX/2030-01-10/2030-01-17',
			item_id: 'flights/JFK/LAX/2030-01-10/2030-01-17_AA1',
			item_category5: '2030-01-17',
			price: 150,
			index: 3,
		});
	});

	test('no item without a date', () => {
		expect(getEcommerceData(departure, { ...oneWay, when: undefined })).toBeUndefined();
	});
});

test('a trip on two tickets is two items, the second for the return', () => {
	// Each ticket is priced by its own one-way fare: 50.01 for the departure and 120 / 2 = 60 for
	// the return, not the 150 of a round trip. The return swaps the airports and takes whenBack as
	// its date.
	AnalyticsHelper.addFlightViewItemEvent([departure, separateReturn], roundTrip);
	expect(reported('analytics')).toEqual([
		{
			name: 'view_item',
			params: {
				items: [
					expect.objectContaining({ item_category2: 'JFK', price: 50.01 }),
					expect.objectContaining({
						item_category2: 'LAX',
						item_category3: 'JFK',
						item_category4: '2030-01-17',
						price: 60,
					}),
				],
				quantity_adults: 2,
				item_variant: 'basic-economy',
			},
		},
	]);
});

test('a scrolling list reports at most once in 1.5 seconds, and each item once', () => {
	// Object() gives the untyped parameters a type on which items can be read.
	const items = () => journal.read('analytics').map(({ args }) => Object(args.params).items.length);
	const show = (...trips: (typeof departure)[]) =>
		AnalyticsHelper.addFlightsViewItemListEvent(trips, oneWay, 0);
	// The first call reports at once and begins the pause. The next two only fill the cache, where
	// the repeated departure counts once, so two items are waiting.
	show(departure);
	show(departure);
	show(departure, sampleTrip({ segments: [back] }));
	expect(items()).toEqual([1]);
	jest.advanceTimersByTime(1500);
	// Time alone sends nothing. A call without new trips is enough to send the waiting items once
	// the pause is over.
	show();
	expect(items()).toEqual([1, 2]);
	// Ends the pause begun by the second report, so that it doesn't reach into a later test.
	jest.advanceTimersByTime(1500);
});

describe('checkout of a flight', () => {
	// The total is the sum of the parts: 100.02 + 10 + 20 + 8 = 138.02.
	const charge = {
		trip: departure,
		subtotal: 100.02,
		total: 138.02,
		fee: { amount: 10 },
		insuranceData: { selected: true, cost: 20 },
		baggageService: { selected: true, cost: 8 },
		currencyContext: { currency_code: 'EUR' },
	};

	test('a purchase also reports the profit, which is the amount for the social network', () => {
		AnalyticsHelper.addFlightsPurchaseEvent(charge, oneWay, 'economy', 'AA', 'id-1', 0);
		const [purchase, profit] = journal.read('analytics').map(({ args }) => args);
		expect(purchase).toMatchObject({
			name: 'purchase',
			params: {
				value: 138.02,
				currency: 'EUR',
				transaction_id: 'id-1',
				item_affiliation: 'AA',
				items: [
					{ item_name: 'FLIGHT_TICKET', price: 50.01, item_variant: 'economy' },
					{ item_name: 'FLIGHT_SERVICE_FEE', price: 10 },
					{ item_name: 'FLIGHT_INSURANCE', price: 20 },
					{ item_name: 'FLIGHT_BAGGAGE_INSURANCE', price: 8 },
				],
			},
		});
		// toMatchObject ignores additional keys, so the absence needs a check of its own.
		expect(purchase?.params).not.toHaveProperty('upsell_cost');
		// The fee earns 10 * 0.971 - 0.3 = 9.41, the insurance 20 * 0.55 = 11 and the baggage
		// protection 8 * 0.5 = 4, together 24.41. The ticket earns nothing.
		expect(profit).toMatchObject({ name: 'purchase_profit', params: { value: 24.41 } });
		expect(reported('socialSdk')[0]).toEqual({
			call: 'logPurchase',
			amount: 24.41,
			currency: 'EUR',
		});
	});

	test('a purchase with travel credit and without protection has no profit', () => {
		// The charge still contains the fee of 10, which would earn 9.41, but it must not count
		// when travel credit pays.
		const credit = { ...charge, affiliateMode: true, insuranceData: null, baggageService: null };
		AnalyticsHelper.addFlightsPurchaseEvent(credit, oneWay, undefined, 'AA', 'id-2');
		expect(reported('analytics')).toHaveLength(1);
	});

	test('on a redirect the partner is the seller of the ticket', () => {
		AnalyticsHelper.addBeginFlightCheckoutEvent(charge, oneWay, undefined, 'Partner', true);
		const params = journal.read('analytics')[0]?.args.params;
		// The empty objects match anything; they are there because the number of items must be
		// four. Only the ticket is checked for its seller.
		expect(params).toMatchObject({
			item_affiliation: 'Partner',
			item_variant: 'basic-economy',
			items: [{ affiliation: 'Partner' }, {}, {}, {}],
		});
		expect(params).not.toHaveProperty('affiliation');
	});
});

describe('hotels', () => {
	const hotel = {
		id: 7,
		name: 'Café Inn',
		city: 'Lyon, France',
		country: 'France',
		city_id: 5,
		rates: { ridevadir_low_rate: 100, tarvolin_new_rate: 80.5 },
	};
	const booking = { hotel, check_in: '2025-03-08', check_out: '2025-03-10', type: 'deal' };
	const charge = { numRooms: 2, taxes: 40, totalDueNow: 300, discount: -5 };

	test('leaving the list reports at once, unless there are no items', () => {
		const search = { cityName: 'Lyon', checkin: '2025-03-08', checkout: '2025-03-10' };
		AnalyticsHelper.addHotelsViewItemListEvent([hotel], search, 4);
		// The first call has already reported the hotel, so the cache is empty and even a forced
		// call sends nothing.
		AnalyticsHelper.sendHotelsViewItemListEvents(true);
		// Falls into the pause and is held back until the forced call below, which doesn't wait
		// for the pause to end.
		AnalyticsHelper.addHotelsViewItemListEvent([{ ...hotel, id: 8 }], search, 5);
		expect(reported('analytics')).toHaveLength(1);
		AnalyticsHelper.sendHotelsViewItemListEvents(true);
		expect(reported('analytics')).toHaveLength(2);
		// The city path is a slug of "Lyon, France" and the country, hence the double france, and
		// the accent of Café is dropped. The stay includes 9 March 2025, when US clocks go
		// forward, and must still count two nights.
		expect(reported('analytics')[0]).toEqual({
			name: 'view_item_list',
			params: {
				items: [
					{
						item_list_id: 'hotels/5/lyon-france-france-hotels/2025-03-08/2025-03-10',
						item_id: 'hotel/7/cafe-inn/2025-03-08/2025-03-10',
						item_name: 'HOTEL_ROOM',
						item_variant: 'deal',
						item_category: 'hotels',
						item_category2: 'Lyon',
						number_of_nights: 2,
						item_category4: '2025-03-08',
						item_category5: '2025-03-10',
						price: 161,
						quantity: 1,
						index: 4,
					},
				],
			},
		});
		// Lets the pauses run out, since the cache remains after this test.
		jest.runAllTimers();
	});

	test('a purchase reports its revenue, but not to the social network', () => {
		AnalyticsHelper.addHotelsPurchaseEvent(
			charge,
			{ ...booking, revenue: 12.5 },
			'id',
			'list',
			'OFF',
		);
		// The value is the 300 due now less 40 in taxes, and the discount of -5 is reported as a
		// positive 5. The profit is the revenue of the booking, unchanged.
		expect(reported('analytics')).toMatchObject([
			{
				name: 'purchase',
				params: { value: 260, tax: 40, items: [{ price: 110, quantity: 2, discount: 5 }, {}] },
			},
			{
				name: 'hotel_purchase_profit',
				params: { value: 12.5, items: [{ item_name: 'HOTEL_SERVICE_FEE' }] },
			},
		]);
		expect(reported('socialSdk')).toEqual([]);
	});
});

test('a car is reported in whole dollars, once its contract has both dates', () => {
	// There is no dropoff yet, so the first call must report nothing. The missing company is no
	// obstacle.
	const contract = { pickup: { date: '2025-03-08', city: 'Lyon' }, price: { total: '123.45' } };
	const origin = { contractToken: 'token', listId: 'cars/Lyon' };
	AnalyticsHelper.addCarsBeginCheckoutEvent(contract, origin);
	expect(reported('analytics')).toEqual([]);
	const dated = { ...contract, dropoff: { date: '2025-03-11' } };
	AnalyticsHelper.addCarsBeginCheckoutEvent(dated, origin);
	// Both the value and the item price drop the cents of "123.45", and 8 to 11 March counts as
	// three days.
	expect(reported('analytics')).toMatchObject([
		{ name: 'begin_checkout', params: { value: 123, items: [{ price: 123, number_of_days: 3 }] } },
	]);
});
