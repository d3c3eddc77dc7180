/**
 * Texts for the screen after a booking. Several are alternatives of which one fits a given
 * booking: complete or pending, confirmed by the airline or by a named partner, and free to cancel
 * for 24 hours or until midnight. The partner, the city and the phone number are values and have
 * to be supplied by the caller.
 */
export const flightConfirmation = {
	flight_confirmation_airline_will_confirm:
		'The airline will send you an email confirmation in a few hours.',
	flight_confirmation_complete: 'Booking Complete',
	flight_confirmation_confirmation_number: 'Confirmation Number',
	flight_confirmation_contact_customer_service:
		'You can contact customer service by calling {{phone}}.',
	flight_confirmation_details_submitted: 'We have successfully submitted your reservation details.',
	flight_confirmation_flights_booked: 'Your flights are booked!',
	flight_confirmation_free_cancellation: 'You have 24 hours to cancel free of charge.',
	flight_confirmation_free_cancellation_until_midnight:
		'You have time until midnight to cancel free of charge.',
	flight_confirmation_need_hotel: 'Need a hotel in {{city}}?',
	flight_confirmation_partner_will_confirm:
		'Our partner, {{partner}}, will send you an email confirmation soon.',
	flight_confirmation_pending: 'Ticket Pending',
	flight_confirmation_search_hotels: 'Search Hotels',
	flight_confirmation_thank_you: 'Thank you so much for booking with Tarvolin!',
} as const;
