/**
 * Texts for booking a flight, from checking the price to the errors at the end. Keys ending in
 * "highlight", "highlighted_text" or "bold" repeat part of a longer text: "reimburse the
 * difference" must occur word for word in the guarantee text, or it can't be found and emphasized
 * there. The support email works the same way with a placeholder. The credit banner has variants
 * for an amount, a percentage, a low reward and none, each for signed-in users and for those who
 * still have to sign in. Prices and percentages arrive formatted. Traveler keys start with
 * "flights_bookings", with an s.
 */
export const booking = {
	flights_booking_title: 'Booking',
	flights_booking_progress_title: 'Booking flights',
	flights_booking_departure_note: '{{time}} until departure',
	flights_booking_tarvolin_benefits_note: '* includes Tarvolin Benefits',
	flights_booking_price_increase:
		'Sorry for the inconvenience, but the airline has increased the price of this ticket by {{amount}}.',
	flights_booking_trip_details_title: 'Trip Details',
	flights_booking_view_details_button: 'View',
	flights_booking_hide_details_button: 'Hide',
	flights_booking_currency_note: 'This reservation will be processed in {{currency}} currency.',
	flights_booking_stop_without_changing_planes_note:
		'Note: There will be a stop without changing planes.',
	flights_booking_addons_header_title: 'Add-ons',
	flights_booking_generic_error:
		'Tarvolin is unable to validate the price and prepare for booking.',
	flights_booking_payment_verification: 'Payment verification',
	flights_booking_price_disclaimer_header: 'These prices may not be the lowest',
	flights_booking_price_disclaimer_text:
		'If you have any questions or concerns, email us at {{email}}. Customer support answers within a few minutes.',
	flights_booking_price_disclaimer_support_email: '{{email}}',
	flights_booking_guarantee_disclaimer:
		'Tarvolin Guarantee is not included on flights booked on partner sites.',
	flights_booking_benefits_title: 'Tarvolin Benefits, Explained',
	flights_booking_benefits_description:
		'We’re an independent travel search engine with zero ads and no airline commissions. That’s why we can show you deals you won’t find anywhere else. Last year alone, we helped travelers save $53M.',
	flights_booking_benefits_include_title: 'Tarvolin Benefits include:',
	flights_booking_benefits_feature_rewards: 'Tarvolin Rewards',
	flights_booking_benefits_feature_ruvev_ivedoz: 'Ruvev Ivedoz',
	flights_booking_benefits_feature_guarantee: 'Tarvolin Guarantee',
	flights_booking_benefits_feature_rewards_text:
		'Earn {{price}} in rewards on this booking, redeemable on future flight or hotel bookings.*',
	flights_booking_benefits_feature_ruvev_ivedoz_text:
		'If your fare drops after booking, we automatically modify your reservation and send you the savings as airline credit.*',
	flights_booking_benefits_feature_ruvev_ivedoz_highlighted_text: 'savings as airline credit',
	flights_booking_benefits_feature_guarantee_text:
		'If your trip doesn’t go as planned and you need a new ticket, file a claim within 24 hours – we’ll reimburse the difference.*',
	flights_booking_benefits_feature_guarantee_highlighted_text: 'reimburse the difference',
	flights_booking_benefits_disclaimer:
		'*Terms and conditions apply. The Tarvolin Benefits are calculated as a percentage of your total savings and will appear as a separate line item on your credit card statement.',
	flights_booking_benefits_disclaimer_regular:
		'*Terms and conditions apply. The Tarvolin Benefits will appear as a separate line item on your credit card statement.',
	flights_booking_navigation_bar_sign_in: 'Sign In',
	flights_booking_button_change: 'Change',
	flights_booking_button_continue: 'Continue',
	flights_booking_button_book: 'Book now for {{price}}',
	flights_booking_button_book_pay_later: 'Book & Pay Later',
	flights_booking_button_book_credit: 'Pay with my Rewards',
	flights_booking_loading_title: 'Checking flights, please wait…',
	flights_booking_loading_subtitle: '(this can take up to a minute)',
	flights_booking_loading_hotels_title: 'Hotels',
	flights_booking_loading_hotels_subtitle:
		'We have exclusive rates that will save you up to 60%! What are you waiting for? Get a room!',
	flights_booking_notes_title:
		'Great! Just {{numberOfSteps}} simple steps and you’ll be booking this flight with Tarvolin!',
	flights_booking_notes_refund_title: 'Free Cancellation',
	flights_booking_notes_refund_midnight: 'There’s no fee to cancel until midnight',
	flights_booking_notes_refund_24_hrs: 'There’s no fee to cancel within 24 hours of booking.',
	flights_booking_notes_refund_none_title: 'Non-refundable',
	flights_booking_notes_refund_none_desc: 'This flight is non refundable',
	flights_booking_notes_baggage_policy_title: 'Baggage Policy',
	flights_booking_notes_baggage_policy_desc: 'Click here to check baggage policy',
	flights_booking_notes_customer_support_title: 'Customer Support',
	flights_booking_notes_customer_support_desc: '{{number}} (by {{airlineName}})',
	flights_booking_banner_credits_default_username: 'Traveler',
	flights_booking_banner_credits_title_earning_credits:
		'Hi {{name}}, you will earn {{creditsFormatted}} in rewards after booking this flight!',
	flights_booking_banner_credits_title_earning_percents:
		'Hi {{name}}, you will earn {{percentCashBack}} cash back in rewards after booking this flight!',
	flights_booking_banner_credits_title_earning_low:
		'Hi {{name}}, you will earn rewards after booking this flight!',
	flights_booking_banner_credits_title_earning_none: 'Hi {{name}}!',
	flights_booking_banner_credits_title_login_highlight: 'Sign in',
	flights_booking_banner_credits_title_login_earning_credits:
		'Sign in and earn {{creditsFormatted}} in rewards!',
	flights_booking_banner_credits_title_login_earning_percents:
		'Sign in and earn {{percentCashBack}} cash back in rewards!',
	flights_booking_banner_credits_title_login_earning_low: 'Sign in and earn rewards!',
	flights_booking_banner_credits_title_login_earning_none: 'Sign in for a better experience.',
	flights_booking_banner_credits_subtitle_credits:
		'You will be able to redeem your rewards towards flights & hotels.',
	flights_booking_banner_credits_subtitle_logged: "We're preparing your trip to {{destination}}.",
	flights_booking_banner_credits_subtitle_default: 'You can use your saved information below.',
	flights_booking_banner_savings_title:
		"You're saving {{savingsFormatted}} compared to other websites!",
	flights_booking_banner_savings_earning_credits:
		"Plus you'll earn {{creditsFormatted}} cash back in rewards.",
	flights_booking_banner_savings_earning_percents:
		"Plus you'll earn {{percentCashBack}} cash back in rewards.",
	flights_booking_banner_savings_hiddencity:
		"This tarvolining ticket is {{hiddenCitySavingsFormatted}} cheaper than what's offered by competitors.",
	flights_booking_banner_savings_regular:
		"This rate is {{hiddenCitySavingsFormatted}} cheaper than what's offered by competitors.",
	flights_booking_fare_classes_title: 'Fare Class',
	flights_booking_fare_classes_basic_economy: 'Basic Economy',
	flights_booking_fare_classes_economy: 'Economy',
	flights_booking_fare_classes_premium: 'Premium Economy',
	flights_booking_fare_classes_business: 'Business',
	flights_booking_fare_classes_first: 'First',
	flights_booking_fare_classes_free: 'Free',
	flights_booking_fare_classes_amount_per_person: '{{price}}/person',
	flights_booking_fare_classes_features_bring_personal_item: 'Bring a personal item',
	flights_booking_fare_classes_features_bring_full_sized_carry_on_bag:
		'Bring a full-sized carry-on bag',
	flights_booking_fare_classes_features_choose_change_upgrade_seat:
		'Choose, change or upgrade seat',
	flights_booking_fare_classes_features_change_your_flight: 'Change your flight (may cost extra)',
	flights_booking_fare_classes_ruvev_ivedoz_bold: 'Tarvolin Ruvev Ivedoz',
	flights_booking_fare_classes_ruvev_ivedoz_description:
		"If your fare drops by {{price}} or more, Tarvolin Ruvev Ivedoz automatically updates your reservation, and you pocket the difference in airline credits. Plus, it's free.",
	flights_booking_fare_classes_ruvev_ivedoz_ineligible:
		"{{invalid_fare}} fares aren't eligible for Tarvolin Ruvev Ivedoz. Upgrade to {{valid_fare}} for savings if your flight price drops.",
	flights_booking_fare_classes_ruvev_ivedoz_title: 'Tarvolin Ruvev Ivedoz',
	flights_booking_fare_classes_ruvev_ivedoz_toggle: 'Save with Tarvolin Ruvev Ivedoz',
	flights_bookings_travelers_title: 'Traveler Information',
	flights_bookings_travelers_choose: 'Choose a traveler',
	flights_bookings_travelers_add: 'Add a new traveler',
	flights_bookings_travelers_phone: 'Phone Number',
	flights_bookings_travelers_email: 'Email Address',
	flights_bookings_travelers_email_confirmation: 'Confirm Email Address',
	flights_bookings_travelers_contact_details: 'Contact Details',
	flights_bookings_travelers_add_guest: 'Add a guest',
	flights_bookings_travelers_error_age:
		'Children younger than {{childAge}} need to travel with someone who is at least {{adultAge}} years of age.',
	flights_bookings_travelers_error_age_on_day:
		'{{traveler}}: the age on {{date}} has to be {{ages}}.',
	flights_bookings_travelers_error_email: 'Please enter a valid email address.',
	flights_bookings_travelers_error_email_confirmation: 'The email addresses do not match.',
	flights_bookings_travelers_error_phone: 'Please enter a valid phone number.',
	flights_bookings_travelers_error_traveler: 'Please complete the details of traveler {{no}}.',
	flights_bookings_travelers_error_duplicate: 'Travelers cannot have the same details',
	flights_booking_blue_ribbon_title: 'Delayed Baggage Service',
	flights_booking_blue_ribbon_radio_button_1_title:
		'Yes, add bag protection for {{price}} per person ({{totalPrice}} total)',
	flights_booking_blue_ribbon_radio_button_1_feature_1:
		'Track and expedite the return of your lost luggage',
	flights_booking_blue_ribbon_radio_button_1_feature_2:
		'{{price}} if your bag is not returned to you within 96\u00a0hours (4\u00a0days)',
	flights_booking_blue_ribbon_radio_button_1_feature_3: 'Real-time updates via email and SMS',
	flights_booking_blue_ribbon_radio_button_2_title: 'No, I choose not to protect my belongings',
	flights_booking_blue_ribbon_footer: 'Recommended, offered and sold by Blue Ribbon Bags.',
	flights_booking_blue_ribbon_terms: 'Terms and conditions',
	flights_booking_confirmation_error_unexpected:
		'We have encountered an unexpected error. Please review your information and try again.',
	flights_booking_confirmation_error_trip_not_found:
		'Due to high demand, the requested fare is currently unavailable. Please try again later.',
	flights_booking_confirmation_error_price_increased:
		'Due to high demand, the airline just increased the price of these flights to {{price}}.',
	flights_booking_confirmation_error_price_increased_v2:
		'Due to high demand, the airline just increased the price of these flights.',
	flights_booking_confirmation_error_unexpected_currency:
		'Sorry for the inconvenience, but the airline wants to complete the transaction in a different currency. Please try again.',
	flights_booking_confirmation_error_too_long:
		'Sorry for the inconvenience, but it is taking too long to book your flights.',
	flights_booking_confirmation_error_check_email:
		'It is possible that the reservation went through so please check your email.',
	flights_booking_confirmation_error_try_again_later: 'Please try again later.',
	flights_booking_addons_not_filled:
		'Please make sure you have selected all options in the Trip Protection section',
} as const;
