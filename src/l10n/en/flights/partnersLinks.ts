export const partnersLinks = {
	flights_booking_partners_links_step: 'TODO flights booking partners links step {{number}}',
	flights_booking_partners_links_booking_links: 'TODO flights booking partners links booking links',
	flights_booking_partners_links_direct_booking_title:
		'TODO flights booking partners links direct booking title',
	flights_booking_partners_links_alternate_booking_step_1: {
		one: 'Tap on the button in order to book this flight!',
		other: 'Open one of the links below to go to the airline’s website',
	},
	flights_booking_partners_links_alternate_booking_step_1_v2:
		'TODO flights booking partners links alternate booking step 1 v2',
	flights_booking_partners_links_alternate_booking_step_3:
		'TODO flights booking partners links alternate booking step 3',
	flights_booking_partners_links_alternate_booking_step_3_v2:
		'TODO flights booking partners links alternate booking step 3 v2',
	flights_booking_partners_links_price_discrepancy_notice:
		'TODO flights booking partners links price discrepancy notice',
	flights_booking_partners_links_tips_title: 'TODO flights booking partners links tips title',
	flights_booking_partners_links_tips_text_1: 'TODO flights booking partners links tips text 1',
	flights_booking_partners_links_tips_text_1_v2:
		'TODO flights booking partners links tips text 1 v2',
	flights_booking_partners_links_tips_text_2: 'TODO flights booking partners links tips text 2',
	flights_booking_partners_links_tips_text_3: 'TODO flights booking partners links tips text 3',
	flights_booking_partners_links_alternate_booking_step_2_title:
		'TODO flights booking partners links alternate booking step 2 title',
	flights_booking_partners_links_alternate_booking_step_2_from:
		'TODO flights booking partners links alternate booking step 2 from',
	flights_booking_partners_links_alternate_booking_step_2_to:
		'TODO flights booking partners links alternate booking step 2 to',
	flights_booking_partners_links_alternate_booking_step_2_one_way:
		'TODO flights booking partners links alternate booking step 2 one way',
	flights_booking_partners_links_alternate_booking_step_2_type:
		'TODO flights booking partners links alternate booking step 2 type',
	flights_booking_partners_links_alternate_booking_step_2_round_trip:
		'TODO flights booking partners links alternate booking step 2 round trip',
	flights_booking_partners_links_alternate_booking_step_2_date:
		'TODO flights booking partners links alternate booking step 2 date',
	flights_booking_partners_links_alternate_booking_step_2_departure_date:
		'TODO flights booking partners links alternate booking step 2 departure date',
	flights_booking_partners_links_alternate_booking_step_2_return_date:
		'TODO flights booking partners links alternate booking step 2 return date',
} as const;
