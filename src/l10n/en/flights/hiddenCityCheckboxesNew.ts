/**
 * Groups the shorter wording of the skipped-flight notices, with the step buttons and a
 * success-rate header that takes `total` and `percents`. The header has no percent sign of its
 * own, so the value passed for `percents` has to include it, as in "95%". Each key is also present
 * in `hiddenCity` with the same text, so wording changes belong in both. Because `as const` turns
 * keys and texts into readonly literal types, renaming a key breaks typed lookups that use the old
 * spelling.
 */
export const hiddenCityCheckboxesNew = {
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
