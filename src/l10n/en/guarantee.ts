export const guarantee = {
	guarantee_product_name: 'Tarvolin Guarantee',
	guarantee_landing_how_it_works: 'How it works',
	guarantee_landing_what_is_guarantee: 'What is the Tarvolin Guarantee?',
	guarantee_landing_how_guarantee_works: 'Something wrong? Let’s\u00a0make\u00a0it\u00a0right.',
	guarantee_landing_how_guarantee_works_description:
		"If your trip didn’t go as planned, simply {{complain}} within 24 hours, and we'll take it from there.",
	guarantee_landing_how_guarantee_works_highlight: 'file a claim',
	guarantee_landing_guarantee_deals: 'Guaranteed deals from {{city}}',
	guarantee_landing_guarantee_deals_title: 'Great deals you can count on.',
	guarantee_landing_guarantee_deals_subtitle:
		'Every flight is protected automatically, at no extra\u00a0cost.',
	guarantee_landing_why_tarvolin: 'Why Tarvolin?',
	guarantee_landing_testimonials: 'Real reviews from real travelers',
	guarantee_landing_understand_coverage: 'Understand your coverage',
	guarantee_landing_frequently_asked_questions: 'Frequently Asked Questions',
	guarantee_landing_join_millions: 'Ready to get going?',
	guarantee_landing_search_flights: 'Search Flights',
	guarantee_landing_flight_guaranteed: 'This flight is Tarvolin Guaranteed',
	guarantee_landing_service_fee_disclaimer:
		'The service fee allows us to offer Tarvolin Guarantee and operate the Tarvolin platform.',
	guarantee_landing_savings_without_stress: 'Savings without the stress:\nthe {{productName}}',
	guarantee_landing_discover_title: 'Discover the\n{{productName}}',
	guarantee_landing_explainer1:
		'Tickets get canceled. Routes change. Travelers get stranded. The Tarvolin Guarantee gives you peace of mind when plans change.',
	guarantee_landing_explainer2:
		'{{percent}} of our travelers never run into issues, and the Tarvolin Guarantee is there in case you do.',
	guarantee_landing_see_whats_covered: 'See full coverage',
	guarantee_landing_terms: '*Terms & conditions apply',
	guarantee_landing_coverage_title: 'Coverage you can count on',
	guarantee_landing_coverage_subtitle: 'Included with every Tarvolin\u00a0booking*',
	guarantee_landing_coverage_title2: 'What’s Covered',
	guarantee_landing_press_title: 'As seen in',
	guarantee_landing_footnotes:
		'¹ Newly booked flight needs to be equivalent to your original booked flight class and type.',
	guarantee_landing_coverage_item1: 'Ticket Cancellations',
	guarantee_landing_coverage_item2: 'Route Changes',
	guarantee_landing_coverage_item3: 'Missed Connections',
	guarantee_why_tarvolin_unique_deals_header: 'Deals you won’t find elsewhere',
	guarantee_why_tarvolin_unique_deals_description:
		'We search for the fares that airlines and other travel sites don’t show you.',
	guarantee_why_tarvolin_built_by_travelers_header: 'Built by travelers',
	guarantee_why_tarvolin_built_by_travelers_description:
		'We love to travel and hate to overpay. Last year alone, we helped travelers save {{price}}.',
	guarantee_why_tarvolin_more_than_flights_header: 'More than flights',
	guarantee_why_tarvolin_more_than_flights_description:
		'From Tarvolining to hotels and rental cars, we help you save on the whole trip.',
	guarantee_explainers_destination_guaranteed_title: 'Your destination, guaranteed',
	guarantee_explainers_destination_guaranteed_body:
		'{{percent}} of our travelers arrive without any issues. If you don’t, we help you get there.',
	guarantee_explainers_cover_difference_title: 'We cover the difference',
	guarantee_explainers_cover_difference_body:
		'If you need a new ticket, we pay what it costs on top of your original fare.',
	guarantee_explainers_trusted_by_millions_title: 'Trusted by millions',
	guarantee_explainers_trusted_by_millions_body:
		'Millions of travelers have found a cheaper way to fly with us.',
	guarantee_how_it_works_start_claim: 'Start a Claim',
	guarantee_how_it_works_step1_header: 'Book your ticket with Tarvolin',
	guarantee_how_it_works_step2_header: 'If something goes wrong, book a new ticket.¹',
	guarantee_how_it_works_step3_header:
		'Submit a reimbursement claim within 24 hours of your original departure along with your original receipt of your new booking.',
	guarantee_loading_banner_worried: 'Automatic protection on all flights you book with us.',
	guarantee_loading_banner_covered: 'The {{productName}} has you covered.',
	guarantee_flights_banner_text: 'Automatic protection on every flight.\nThe\u00a0{{productName}}.',
	guarantee_flights_banner_cta: 'Learn More',
	guarantee_flights_cell_text: 'Protected by the\n{{productName}}',
	guarantee_faq_question1: 'What is the Tarvolin Guarantee?',
	guarantee_faq_answer1:
		'It’s our promise that you will reach your destination. If the airline cancels your ticket, changes your route, or makes you miss a connection, we reimburse what a new ticket costs on top of your original fare.',
	guarantee_faq_question2: 'How does the Tarvolin Guarantee work?',
	guarantee_faq_answer2:
		'If something goes wrong, book a comparable new flight to your destination. Then file a claim within 24 hours of your original departure and add the receipt of your new booking. Once your claim is approved, we reimburse the fare difference.',
	guarantee_faq_question3: 'Which issues are covered by the Tarvolin Guarantee?',
	guarantee_faq_answer3:
		'We cover tickets canceled by the airline, route changes that skip your destination, and missed connections. Checked bags on a hidden city ticket, missing travel documents, and delays that still get you to your destination are not covered.',
	guarantee_faq_question4: 'What should I do if my ticket is flagged at the airport?',
	guarantee_faq_answer4:
		'Stay calm and ask the airline’s staff what they need to let you board. If they cancel your ticket, book a comparable new flight and keep the receipt. Then file a claim within 24 hours of your original departure.',
	guarantee_faq_question5: 'What qualifies as a "comparable" flight?',
	guarantee_faq_answer5:
		'A comparable flight takes you to the same destination in the same fare class and with the same type of ticket as your original booking. If you choose a better class, we only cover what a comparable seat would have cost.',
	guarantee_faq_question6: 'How do I apply for reimbursement?',
	guarantee_faq_answer6:
		'Go to our claims portal within 24 hours of the departure you booked. Enter your trip details, tell us what happened, and upload the receipt of your new booking. We will email you as soon as your claim is reviewed.',
	guarantee_faq_question7: 'Will I be reimbursed for my original flight as well?',
	guarantee_faq_answer7:
		'No. The Tarvolin Guarantee covers the difference between your original fare and your new ticket. If the airline canceled your flight, you can ask the airline to refund the original ticket.',
	guarantee_faq_question8: 'Is the Tarvolin Guarantee included in every ticket purchase?',
	guarantee_faq_answer8:
		'Yes, it’s included in every flight that you book with Tarvolin on or after January 1, 2025, at no extra cost. Flights booked on partner sites are not included.',
	guarantee_coverage_instance: 'Instance',
	guarantee_coverage_covered: 'Covered?',
	guarantee_coverage_ticket_cancellation_title: 'Ticket cancellation by airline',
	guarantee_coverage_ticket_cancellation_description:
		'If the airline cancels your ticket, we pay the fare difference of a new one.',
	guarantee_coverage_reroute_title: 'Airline reroutes your flight',
	guarantee_coverage_reroute_description:
		'If your new route skips your destination, we pay the fare difference of a new ticket.',
	guarantee_coverage_missed_connection_title: 'Missed connections',
	guarantee_coverage_missed_connection_description:
		'If you miss a connection on your trip, we pay the fare difference of a new ticket.',
	guarantee_coverage_no_id_description: 'Ticket cancelled due to no passport/ID at check in',
	guarantee_coverage_checked_bag_description: 'Tried to check a bag on a hidden city ticket',
	guarantee_coverage_rebooked_description:
		'Airline cancels/delays your flight, but rebooks you on a later flight to your intended destination.',
} as const;
