export const guarantee = {
	guarantee_product_name: 'Tarvolin Guarantee',
	guarantee_landing_how_it_works: 'TODO guarantee landing how it works',
	guarantee_landing_what_is_guarantee: 'TODO guarantee landing what is guarantee',
	guarantee_landing_how_guarantee_works: 'Something wrong?',
	guarantee_landing_how_guarantee_works_description:
		"If your trip didn’t go as planned, simply {{complain}} within 24 hours, and we'll take it from there.",
	guarantee_landing_how_guarantee_works_highlight: 'file a claim',
	guarantee_landing_guarantee_deals: 'TODO guarantee landing guarantee deals {{city}}',
	guarantee_landing_guarantee_deals_title: 'Great deals you can count on.',
	guarantee_landing_guarantee_deals_subtitle: 'TODO guarantee landing guarantee deals subtitle',
	guarantee_landing_why_tarvolin: 'TODO guarantee landing why tarvolin',
	guarantee_landing_testimonials: 'Real reviews from real travelers',
	guarantee_landing_understand_coverage: 'Understand your coverage',
	guarantee_landing_frequently_asked_questions: 'Frequently Asked Questions',
	guarantee_landing_join_millions: 'Ready to get going?',
	guarantee_landing_search_flights: 'Search Flights',
	guarantee_landing_flight_guaranteed: 'This flight is Tarvolin Guaranteed',
	guarantee_landing_service_fee_disclaimer:
		'The service fee allows us to offer Tarvolin Guarantee and operate the Tarvolin platform.',
	guarantee_landing_savings_without_stress:
		'TODO guarantee landing savings without stress {{productName}}',
	guarantee_landing_discover_title: 'TODO guarantee landing discover title {{productName}}',
	guarantee_landing_explainer1: 'TODO guarantee landing explainer1',
	guarantee_landing_explainer2: 'TODO guarantee landing explainer2 {{percent}}',
	guarantee_landing_see_whats_covered: 'See full coverege',
	guarantee_landing_terms: '*Terms & conditions apply',
	guarantee_landing_coverage_title: 'Coverage you can count on',
	guarantee_landing_coverage_subtitle: 'TODO guarantee landing coverage subtitle',
	guarantee_landing_coverage_title2: 'What’s Covered',
	guarantee_landing_press_title: 'As seen in',
	guarantee_landing_footnotes:
		'¹ Newly booked flight needs to be equivalent to your original booked flight class and type.',
	guarantee_landing_coverage_item1: 'Ticket Cancellations',
	guarantee_landing_coverage_item2: 'Route Changes',
	guarantee_landing_coverage_item3: 'Missed Connections',
	guarantee_why_tarvolin_unique_deals_header: 'TODO guarantee why tarvolin unique deals header',
	guarantee_why_tarvolin_unique_deals_description:
		'TODO guarantee why tarvolin unique deals description',
	guarantee_why_tarvolin_built_by_travelers_header:
		'TODO guarantee why tarvolin built by travelers header',
	guarantee_why_tarvolin_built_by_travelers_description:
		'TODO guarantee why tarvolin built by travelers description {{price}}',
	guarantee_why_tarvolin_more_than_flights_header:
		'TODO guarantee why tarvolin more than flights header',
	guarantee_why_tarvolin_more_than_flights_description:
		'TODO guarantee why tarvolin more than flights description',
	guarantee_explainers_destination_guaranteed_title:
		'TODO guarantee explainers destination guaranteed title',
	guarantee_explainers_destination_guaranteed_body:
		'TODO guarantee explainers destination guaranteed body {{percent}}',
	guarantee_explainers_cover_difference_title: 'TODO guarantee explainers cover difference title',
	guarantee_explainers_cover_difference_body: 'TODO guarantee explainers cover difference body',
	guarantee_explainers_trusted_by_millions_title:
		'TODO guarantee explainers trusted by millions title',
	guarantee_explainers_trusted_by_millions_body:
		'TODO guarantee explainers trusted by millions body',
	guarantee_how_it_works_start_claim: 'Start a Claim',
	guarantee_how_it_works_step1_header: 'Book your ticket with Tarvolin',
	guarantee_how_it_works_step2_header: 'If something goes wrong, book a new ticket.¹',
	guarantee_how_it_works_step3_header:
		'Submit a reimbursed claim within 24 hours of your original departure along with your original receipt of your new booking.',
	guarantee_loading_banner_worried: 'TODO guarantee loading banner worried',
	guarantee_loading_banner_covered: 'TODO guarantee loading banner covered {{productName}}',
	guarantee_flights_banner_text: 'Automatic protection on every flight. The {{productName}}.',
	guarantee_flights_banner_cta: 'Learn More',
	guarantee_flights_cell_text: 'TODO guarantee flights cell text {{productName}}',
	guarantee_faq_question1: 'What is the Tarvolin Guarantee?',
	guarantee_faq_answer1: 'TODO guarantee faq answer1',
	guarantee_faq_question2: 'How does the Tarvolin Guarantee work?',
	guarantee_faq_answer2: 'TODO guarantee faq answer2',
	guarantee_faq_question3: 'Which issues are covered by the Tarvolin Guarantee?',
	guarantee_faq_answer3: 'TODO guarantee faq answer3',
	guarantee_faq_question4: 'What should I do if my ticket is flagged at the airport?',
	guarantee_faq_answer4: 'TODO guarantee faq answer4',
	guarantee_faq_question5: 'TODO guarantee faq question5',
	guarantee_faq_answer5: 'TODO guarantee faq answer5',
	guarantee_faq_question6: 'How do I apply for reimbursement?',
	guarantee_faq_answer6: 'TODO guarantee faq answer6',
	guarantee_faq_question7: 'Will I be reimbursed for my original flight as well?',
	guarantee_faq_answer7: 'TODO guarantee faq answer7',
	guarantee_faq_question8: 'Is the Tarvolin Guarantee included in every ticket purchase?',
	guarantee_faq_answer8: 'TODO guarantee faq answer8',
	guarantee_coverage_instance: 'Instance',
	guarantee_coverage_covered: 'Covered?',
	guarantee_coverage_ticket_cancellation_title: 'Ticket cancellation by airline',
	guarantee_coverage_ticket_cancellation_description:
		'TODO guarantee coverage ticket cancellation description',
	guarantee_coverage_reroute_title: 'Airline reroutes your flight',
	guarantee_coverage_reroute_description: 'TODO guarantee coverage reroute description',
	guarantee_coverage_missed_connection_title: 'Missed connections',
	guarantee_coverage_missed_connection_description:
		'TODO guarantee coverage missed connection description',
	guarantee_coverage_no_id_description: 'Ticket cancelled due to no passport/ID at check in',
	guarantee_coverage_checked_bag_description: 'Tried to check a bag on a hidden city ticket',
	guarantee_coverage_rebooked_description:
		'Airline cancels/delays your flight, but rebooks you on a later flight to your intended destination.',
} as const;
