/*
 * Checks the money side of the hotel checkout: the charge summary, the savings and credits of a
 * booking, and the conditions for booking. The sample fixtures supply a valid room and order, and
 * each case overrides just the part under test, so a changed result points to that part.
 */
import { hotelChargeSummaryProps } from './charges';
import { canBook, type HotelCheckoutState, moneyOf } from './HotelCheckoutState';
import { sampleBook, sampleOrder, samplePrices } from './sampleRoom.fixture';

const stay = { title: 'Twin', rooms: 1, nights: 2, checkin: '2030-05-08', checkout: '2030-05-10' };

// The discount is capped at the total: 500 off 200 is reported as -200, leaving 0 due. Its
// percentage refers to the subtotal, as 20 of the 200 total would be 10, not 13. Plain subtraction
// of 0.2 from 1.1 gives 0.9000000000000001, so the exact match needs rounding to cents.
test.each<[string, Parameters<typeof hotelChargeSummaryProps>[0], object]>([
	[
		'a promo code',
		{ ...stay, prices: samplePrices, discount: 20 },
		{ totalDueNow: 180, total: 180, discount: -20, discountPercentOfSubtotal: 13 },
	],
	[
		'a code that is worth more than the room',
		{ ...stay, prices: samplePrices, discount: 500 },
		{ totalDueNow: 0, total: 0, discount: -200 },
	],
	[
		'a code that changes nothing',
		{ ...stay, prices: samplePrices, discount: 0 },
		{ totalDueNow: 200, discount: undefined, discountPercentOfSubtotal: undefined },
	],
	[
		'cents that binary fractions miss',
		{ ...stay, prices: { ...samplePrices, display_total: 1.1 }, discount: 0.2 },
		{ totalDueNow: 0.9, discount: -0.2 },
	],
	[
		'a fee at the hotel',
		{ ...stay, prices: { ...samplePrices, display_property_fee: 25.1 }, discount: 20 },
		{ totalDueNow: 180, propertyFee: 25.1, total: 205.1 },
	],
	[
		'nights that only their prices tell',
		{ ...stay, nights: 0, prices: { ...samplePrices, night_price_data: { a: 1, b: 1, c: 1 } } },
		{ numNights: 3, checkinTimeFormatted: undefined },
	],
	[
		'times in two forms',
		{ ...stay, prices: samplePrices, checkinTime: '3:00 PM', checkoutTime: '9:30' },
		{ checkinTimeFormatted: '3:00 PM', checkoutTimeFormatted: '9:30a' },
	],
])('%s', (_, room, charges) => {
	expect(hotelChargeSummaryProps(room)).toMatchObject(charges);
});

test('savings and credits come from the rate, and a promo code earns no credits', () => {
	// Savings grow with the rooms, 40 for each of the three, while the price stays at the rate's
	// total.
	const book = sampleBook({}, { num_rooms: 3 });
	expect(moneyOf(book)).toMatchObject({ price: 200, savings: 120, credits: 8 });
	// Even a code worth 0 removes the credits, because its presence counts and not its discount.
	const promo = { code: 'HELLO', discount: 0 };
	expect(moneyOf(book, promo)).toMatchObject({ price: 200, savings: 120, credits: 0 });
	expect(moneyOf(sampleBook({}, { benchmark_price: null })).savings).toBeLessThan(0);
});

test('travel credit pays only for rooms of our own, and only in its currencies', () => {
	const { book, state } = sampleOrder({ affiliateMode: true });
	// Without a benchmark price the room no longer counts as our own, which rules out credit but
	// not a card.
	const regular = sampleBook({}, { benchmark_price: null });
	const { state: byCard } = sampleOrder();
	expect(canBook(state, book, 'USD')).toBe(true);
	expect(canBook(state, book, 'EUR')).toBe(false);
	expect(canBook(state, regular, 'USD')).toBe(false);
	expect(canBook(byCard, regular, 'EUR')).toBe(true);
});

/**
 * Spread into the address case below, so that the payment stays valid and the missing address
 * parts alone block the booking.
 */
const { payment } = sampleOrder().state;

test.each<[string, Partial<HotelCheckoutState>, boolean]>([
	['all is there', {}, true],
	['a typed promo code is not applied', { openPromo: 'typed' }, false],
	['a promo code is being checked', { openPromo: 'checking' }, false],
	[
		'the address is being split',
		{ payment: { ...payment, billingAddressComponents: undefined } },
		false,
	],
])('a room can be booked while %s', (_, change, isPossible) => {
	const { book, state } = sampleOrder(change);
	expect(canBook(state, book, 'USD')).toBe(isPossible);
});
