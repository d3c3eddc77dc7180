/**
 * Provides the English notices a traveler acknowledges before booking a ticket on which the
 * remaining flights are skipped: bags, passport, visa and general notes. One template fits inside
 * another: city "Chicago" and code "ORD" form "Chicago (ORD)", which suits the `destination` slot
 * of the second header. In the bag and passport texts `city` is instead the place the traveler
 * does not go to, where checked bags end up, so the two must not be swapped. The separator keeps
 * its outer spaces so that two country names join as "Canada and Mexico". The bold entry repeats
 * words of the first header and must match them exactly.
 */
export const hiddenCity = {
	flights_booking_hidden_city_checkboxes_title: 'Important information',
	flights_booking_hidden_city_checkboxes_header1: 'This is a tarvolining ticket!',
	flights_booking_hidden_city_checkboxes_header2:
		'You will get off in {{destination}} and skip the remaining flight(s).',
	flights_booking_hidden_city_checkboxes_header_destination: '{{city}} ({{airportCode}})',
	flights_booking_hidden_city_checkboxes_header_bold: 'tarvolining ticket',
	flights_booking_hidden_city_checkboxes_proceed_button: 'Proceed',
	flights_booking_hidden_city_checkboxes_master_checkbox: 'I have read and understood these notes.',
	flights_booking_hidden_city_checkboxes_no_affiliation:
		'Disclaimer: Tarvolin is not affiliated with, endorsed or sponsored by, or associated with any airline. We simply show you the lowest prices.',
	flights_booking_hidden_city_checkboxes_bags_checkbox:
		'I understand that I cannot check my bag(s)',
	flights_booking_hidden_city_checkboxes_bags_title: 'Backpack only',
	flights_booking_hidden_city_checkboxes_bags_description:
		'We recommend only bringing a backpack that can fit under the seat in front of you. Anything larger risks getting checked at the gate, and all checked bags will end up in {{city}}!',
	flights_booking_hidden_city_checkboxes_passport_checkbox:
		'I understand that I need to bring my passport',
	flights_booking_hidden_city_checkboxes_passport_title: 'Required to bring your passport',
	flights_booking_hidden_city_checkboxes_passport_description:
		"If you don't bring your passport, you WILL be denied boarding, even if you are not going to {{city}}. If you do not have a passport, do not book this flight, as you will not be able to board.",
	flights_booking_hidden_city_checkboxes_visa_checkbox:
		'I understand that I may need a visa depending on my nationality',
	flights_booking_hidden_city_checkboxes_visa_title: 'You may need a visa',
	flights_booking_hidden_city_checkboxes_visa_description:
		'This depends on both the country you’re going to and the final destination. In your case, you may need a visa to {{country}} if it’s required for your nationality.',
	flights_booking_hidden_city_checkboxes_visa_countries_separator: ' and ',
	flights_booking_hidden_city_checkboxes_notes_frequent_flyer_title:
		"Don't associate a frequent flyer account",
	flights_booking_hidden_city_checkboxes_notes_frequent_flyer_description:
		"If you do, the airline might invalidate any miles you've accrued with them.",
	flights_booking_hidden_city_checkboxes_notes_proof_of_return_title: 'Proof of return',
	flights_booking_hidden_city_checkboxes_notes_proof_of_return_description:
		'If the airline requires you to have proof of a return ticket during check-in, simply buy a refundable return ticket, or buy a regular return ticket and cancel within 24 hours.',
	flights_booking_hidden_city_checkboxes_notes_bad_weather_title: 'Bad weather',
	flights_booking_hidden_city_checkboxes_notes_bad_weather_description:
		'In rare times of irregular operations such as bad weather, your itinerary may change at the discretion of the airline. If that happens, ask to be changed to a similar itinerary!',
	flights_booking_hidden_city_checkboxes_notes_angry_airlines_title: 'Angry airlines',
	flights_booking_hidden_city_checkboxes_notes_angry_airlines_description:
		"Airlines don’t like when you miss flights to save money so don't do this often.",
	flights_booking_hidden_city_checkboxes_new_header3:
		'In the last 12 months, {{total}} travelers were Tarvolining with a success rate of {{percents}}.',
	flights_booking_hidden_city_checkboxes_new_next: 'Next',
	flights_booking_hidden_city_checkboxes_new_back: 'Back',
	flights_booking_hidden_city_checkboxes_new_learn_more: 'Learn more',
	flights_booking_hidden_city_checkboxes_new_bags_description:
		'Bring only a backpack that fits under your seat to avoid gate-checking; larger items may end up in {{city}}.',
	flights_booking_hidden_city_checkboxes_new_passport_description:
		"If you don't bring your passport, you WILL be denied boarding, even if you are not going to {{city}}. If you do not have a passport, do not book this flight, as you will not be able to board.",
	flights_booking_hidden_city_checkboxes_new_visa_description:
		'It depends on your destination countries; you may need a visa for {{country}} based on your nationality.',
	flights_booking_hidden_city_checkboxes_new_visa_countries_separator: ' and ',
	flights_booking_hidden_city_checkboxes_new_notes_frequent_flyer_description:
		'If so, your accrued airline miles may be invalidated.',
	flights_booking_hidden_city_checkboxes_new_notes_proof_of_return_description:
		'Purchase a refundable or cancelable return ticket if needed.',
	flights_booking_hidden_city_checkboxes__newnotes_bad_weather_description:
		'Request a similar itinerary if bad weather alters your flights.',
	flights_booking_hidden_city_checkboxes_new_notes_angry_airlines_description:
		'Airlines don’t like when you miss flights so don’t do this often.',
} as const;
