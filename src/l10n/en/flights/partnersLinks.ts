/**
 * Contains the English instructions for finishing a booking on another website: open a link,
 * search with the given criteria, then check the itinerary and pay. The `one` and `other` forms of
 * the first step differ in meaning as well as number: `one` speaks of a single button, `other` of
 * a list of links below, so the count must reflect the links offered. Step 2 labels carry a space
 * on both sides, so a value can follow directly, as in " From: " plus "JFK"; trimming them would
 * run the words together. Step 2 entries come after step 3 here, so declaration order is not
 * display order.
 */
export const partnersLinks = {
	flights_booking_partners_links_step: 'Step {{number}}',
	flights_booking_partners_links_booking_links: 'Booking Links',
	flights_booking_partners_links_direct_booking_title: 'Booking Instructions',
	flights_booking_partners_links_alternate_booking_step_1: {
		one: 'Tap on the button in order to book this flight!',
		other: 'Open one of the links below to go to the airline’s website',
	},
	flights_booking_partners_links_alternate_booking_step_1_v2: 'Open a new tab and go to this link',
	flights_booking_partners_links_alternate_booking_step_3:
		'Look for a matching itinerary and proceed to checkout',
	flights_booking_partners_links_alternate_booking_step_3_v2:
		'Verify your itinerary and proceed with checkout',
	flights_booking_partners_links_price_discrepancy_notice:
		'Prices on partner sites may differ from the ones shown here.',
	flights_booking_partners_links_tips_title: 'Tips',
	flights_booking_partners_links_tips_text_1:
		"Since you're booking for more than one person, the price per ticket might be higher depending on availability.",
	flights_booking_partners_links_tips_text_1_v2:
		"The quoted price is likely available for checkout somewhere. Try another travel website if the instructions aren't helpful.",
	flights_booking_partners_links_tips_text_2:
		'If you are unable to find a matching itinerary online, try calling the airline.',
	flights_booking_partners_links_tips_text_3:
		'You will probably have 24 hrs to cancel a purchase without fees.',
	flights_booking_partners_links_alternate_booking_step_2_title:
		'Search for flights with the following criteria',
	flights_booking_partners_links_alternate_booking_step_2_from: ' From: ',
	flights_booking_partners_links_alternate_booking_step_2_to: ' To: ',
	flights_booking_partners_links_alternate_booking_step_2_one_way: 'One-way',
	flights_booking_partners_links_alternate_booking_step_2_type: ' Type: ',
	flights_booking_partners_links_alternate_booking_step_2_round_trip: 'Round-trip',
	flights_booking_partners_links_alternate_booking_step_2_date: ' Date: ',
	flights_booking_partners_links_alternate_booking_step_2_departure_date: ' Depart date: ',
	flights_booking_partners_links_alternate_booking_step_2_return_date: ' Return date: ',
} as const;
