import type { HotelDetailsResponse } from '../HotelDetails';
import type { HotelBookConfirmationParams } from '../HotelReservation';

/** Sample data for developers who want to see the confirmation without booking. */
export const sampleConfirmation = (
	{ id, name, address, ratings }: HotelDetailsResponse,
	checkin: string,
	checkout: string,
): HotelBookConfirmationParams => ({
	booking_id: 123456,
	email: 'robin@example.com',
	hotelName: 'Hotel Name',
	reservation: {
		itinerary: { id: 98765, status: 'Confirmed', check_in: checkin, check_out: checkout },
		itinerary_details: {
			room_type: 'Room Type',
			num_rooms: 1,
			num_nights: 1,
			customer: {
				name: 'Robin Traveler',
				email: 'robin@example.com',
				phone_number: '2125550100',
				card_last_four: '1234',
				card_type: 'Visa',
				address: {
					address_line_one: '5 Elm Street',
					address_line_two: 'Apartment 2',
					city_name: 'Springfield',
					state_code: 'IL',
					country_code: 'US',
					zip: '62701',
				},
			},
		},
		hotel: { id, name, address, ratings },
		price_details: {
			display_price: 122.04,
			display_sub_total: 122.04,
			display_taxes: 51.01,
			display_total: 173.05,
			display_property_fee: 100,
		},
		important_information: [
			{ title: 'Cancellation Policy', paragraph: 'This sample cannot be cancelled.' },
			{ title: 'Age Restriction Disclosure', paragraph: 'Guests must be 18 to check in.' },
		],
		credit: 123,
		discount: 10,
	},
});
