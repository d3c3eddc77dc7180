export const flightConfirmation = {
	flight_confirmation_airline_will_confirm: 'TODO flight confirmation airline will confirm',
	flight_confirmation_complete: 'TODO flight confirmation complete',
	flight_confirmation_confirmation_number: 'TODO flight confirmation confirmation number',
	flight_confirmation_contact_customer_service:
		'TODO flight confirmation contact customer service {{phone}}',
	flight_confirmation_details_submitted: 'TODO flight confirmation details submitted',
	flight_confirmation_flights_booked: 'TODO flight confirmation flights booked',
	flight_confirmation_free_cancellation: 'TODO flight confirmation free cancellation',
	flight_confirmation_free_cancellation_until_midnight:
		'TODO flight confirmation free cancellation until midnight',
	flight_confirmation_need_hotel: 'TODO flight confirmation need hotel {{city}}',
	flight_confirmation_partner_will_confirm:
		'TODO flight confirmation partner will confirm {{partner}}',
	flight_confirmation_pending: 'TODO flight confirmation pending',
	flight_confirmation_search_hotels: 'TODO flight confirmation search hotels',
	flight_confirmation_thank_you: 'TODO flight confirmation thank you',
} as const;
