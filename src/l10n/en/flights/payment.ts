export const payment = {
	flights_booking_payment_information_title: 'Payment Information',
	flights_booking_payment_information_ccdisclaimer:
		'Tarvolin does not retain your credit card information. Data\u00a0collected in this form is passed directly to the airline',
	flights_booking_payment_information_summary_affiliate: 'Pay with your Tarvolin rewards',
	flights_booking_payment_information_summary_address: 'Address',
	flights_booking_payment_information_summary_card: 'Card ending in {{card}}',
	flights_booking_payment_information_toc: 'I agree to the {{tocLink}}, and {{privacyPolicyLink}}.',
	flights_booking_payment_information_toc2:
		'I agree to the {{tocLink}}, {{privacyPolicyLink}}, and {{tarvolinGuaranteeLink}}.',
	flights_booking_payment_information_toc_toc_link: 'Terms and Conditions',
	flights_booking_payment_information_toc_privacy_policy_link: 'Privacy Policy',
	flights_booking_payment_information_toc_tarvolin_toc_link:
		'Tarvolin Guarantee Terms and Conditions',
	flights_booking_payment_information_marketing:
		'I agree to receive marketing emails from Tarvolin',
	flights_booking_payment_information_recommended: 'Recommended',
	flights_booking_payment_information_save_card: 'Save Payment Method',
	flights_booking_payment_information_use_credits: 'Use Rewards',
	flights_booking_payment_information_new_card: 'New Credit or Debit card',
	flights_booking_payment_information_card_selection_title: 'Pay with',
	flights_bookings_payment_information_form_name: 'Name on Card',
	flights_bookings_payment_information_form_number: 'Card Number',
	flights_bookings_payment_information_form_expiration: 'Expiration Date',
	flights_bookings_payment_information_form_month: 'MM',
	flights_bookings_payment_information_form_year: 'YY',
	flights_bookings_payment_information_form_cvv: 'Security Code',
	flights_booking_payment_information_affiliate_title: 'Pay with your Tarvolin rewards!',
	flights_booking_payment_information_affiliate_header_balance: 'Available Balance',
	flights_booking_payment_information_affiliate_header_redemption: 'Redeemed',
	flights_booking_payment_information_affiliate_note_signin: 'Sign In',
	flights_booking_payment_information_affiliate_note_signin_text:
		'Sign In to discover your available balance!',
	flights_booking_payment_information_affiliate_note_balance:
		'Your balance will be {{price}} after you use your rewards.',
	flights_booking_payment_information_affiliate_note_redemption:
		'You are using {{price}} of your rewards.\nThere is nothing left to pay.',
	flights_booking_payment_information_affiliate_note_not_enough:
		'You do not have enough rewards to redeem.',
	flights_booking_payment_information_affiliate_note_not_enough_details:
		'You do not have enough rewards to redeem. Rewards can only be used if they cover the entire cost, since airlines do not support mixing this payment method.',
	flights_booking_payment_information_affiliate_note_unavailable_currency:
		'Sorry, {{currencySymbol}} is not supported at this time.',
	flights_booking_payment_information_affiliate_note_rewards_disabled:
		'Rewards cannot be used for this booking.',
	flights_booking_payment_information_tab_credit_card: 'Pay with Credit Card',
	flights_booking_payment_information_tab_travel_credits: 'Use Rewards',
	flights_booking_payment_information_address_summary: 'Billing Address',
	flights_booking_payment_information_address_manual_info: 'or enter it manually below',
	flights_booking_payment_information_address_street: 'Street address',
	flights_booking_payment_information_address_city: 'City',
	flights_booking_payment_information_address_state: 'State / Region',
	flights_booking_payment_information_address_zipcode: 'Postal Code',
	flights_booking_payment_information_address_country: 'Country',
	flights_booking_seat_selection_title: 'Seat Selection',
	flights_booking_seat_selection_select_seat: 'Select Seat',
	flights_booking_seat_selection_select_seat_not_available: 'N/A',
	flights_booking_seat_selection_disclaimer: '*Seat selection is requested however not guaranteed*',
	flights_booking_seat_selection_traveler: 'Traveler {{no}} - {{type}}',
	flights_booking_seat_selection_flight_format: 'Flight {{no}}',
	flights_booking_seat_selection_no_seats: 'Seats not available for this flight.',
	flights_booking_seat_selection_header_travelers: { one: 'Traveler', other: 'Travelers' },
	flights_booking_seat_selection_header_flights: { one: 'Flight', other: 'Flights' },
	flights_booking_seat_selection_header_seats: { one: 'Seat', other: 'Seats' },
	flights_booking_seat_selection_upsell_alert_copy:
		'Seat selection is not available for your fare class. Do you want to upgrade for {{cost}}/person?',
	flights_booking_seat_selection_upsell_alert_confirm: 'Upgrade',
	flights_booking_seat_selection_upsell_alert_cancel: 'Cancel',
	flights_booking_seat_selection_info_done: 'Done',
	flights_booking_seat_selection_info_next: 'Next Flight',
	flights_booking_seat_selection_info_back: 'Back',
	flights_booking_seat_selection_summary_traveler: 'Seat Summary',
	flights_booking_seat_selection_summary_seat: 'Seat',
} as const;
