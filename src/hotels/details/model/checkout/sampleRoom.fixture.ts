/*
 * Builds checkout data for tests, from a priced room up to a complete order. The book goes through
 * the real reader, so tests see the shape that the app works with. Route and order share their
 * hotel details, and the route repeats the dates of the book; change them together.
 */
import { type HotelBookReply, readHotelBook } from '../HotelBook';
import type { HotelPriceDetails } from '../HotelPriceDetails';
import type { HotelOrder } from './HotelBookRequest';
import { type HotelCheckoutState, startHotelCheckout } from './HotelCheckoutState';

/** Two nights at our own rate. The partner charges 100 per night. */
export const samplePrices: HotelPriceDetails = {
	display_price: 80,
	display_sub_total: 160,
	display_taxes: 40,
	display_total: 200,
};

export function sampleBook(
	prices: Partial<HotelPriceDetails> = {},
	room: HotelBookReply['room_info'] = {},
) {
	// Single prices can be replaced through `prices`. `room` is spread last, so a `price_details`
	// in it replaces the merged prices as a whole.
	const price_details = { ...samplePrices, ...prices };
	const room_info = { title: 'Twin', num_nights: 2, benchmark_price: 100, price_details, ...room };
	// The reader may return nothing. Throwing here makes a broken fixture fail at once and narrows
	// the type for the spread below.
	const book = readHotelBook({ type: 'deal', credits: 8, room_info }, 'rate');
	if (!book) throw new Error('No book details');
	// The dates lie two nights apart, in line with `num_nights`.
	return { ...book, check_in: '2030-05-08', check_out: '2030-05-10' };
}

/** What the checkout's route says of the room. */
export const sampleRoute = () => ({
	details: sampleOrder().details,
	ppn_bundle: 'rate',
	link: '/room',
	checkin: '2030-05-08',
	checkout: '2030-05-10',
	numberOfRooms: 1,
	hotelName: 'Grand Hotel',
	listItemId: '',
});

/** An order with all steps filled in. */
export function sampleOrder(
	change: Partial<HotelCheckoutState> = {},
	book = sampleBook(),
): HotelOrder {
	// Both guests share a last name and differ in the first.
	const guests = ['Ada', 'Bea'].map((name_first) => ({ name_first, name_last: 'Lovelace' }));
	// The card's name and number keep uneven spaces and a dash, as a person might type them, and
	// the month has one digit. `change` comes last and replaces whole steps: passing `travelers`
	// drops the guests, email and phone number given here.
	return {
		tiny: 'token',
		book,
		details: {
			id: 42,
			name: 'Grand Hotel',
			photos: [],
			amenity_codes: [],
			amenity_map: {},
			ratings: {},
			rooms: [],
		},
		state: {
			...startHotelCheckout(),
			openStep: 'payment_information',
			hasAgreedToTerms: true,
			travelers: { travellers: guests, email: 'ada@example.com', phone_number: '5550100' },
			payment: {
				isValid: true,
				billingAddress: { formatted_address: '1 Main Street' },
				billingAddressComponents: { line_1: '1 Main Street', zipcode: '10001' },
				paymentInformation: {
					name: ' Ada  King Lovelace ',
					cardNumber: '4012-8888 88881881',
					expiryMonth: '1',
					expiryYear: '2099',
					securityCode: '123',
				},
			},
			...change,
		},
	};
}
