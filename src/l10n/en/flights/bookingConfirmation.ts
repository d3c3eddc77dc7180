/**
 * Supplies the English text for a screen shown after a flight is booked, in one wording for a
 * completed booking and another for a ticket still pending. Names in double braces are slots for
 * runtime values and must keep their spelling: the booked text takes `recordLocator` where the
 * pending text takes `reference`, and `hours` = 24 reads "You have 24 hours to cancel free of
 * charge." The promo highlight repeats words found inside the promo disclaimer, so both must
 * change together. Every key also appears in `confirmation` with identical text, so an edit made
 * in one place leaves the other with the old wording.
 */
export const bookingConfirmation = {
	flights_booking_confirmation_title: 'Booking Confirmation',
	flights_booking_confirmation_header: 'Thank you for booking with Tarvolin!',
	flights_booking_confirmation_header_partner: 'Your booking will be fulfilled by {{partner}}.',
	flights_booking_confirmation_pending: 'Ticket Pending',
	flights_booking_confirmation_locator: 'Record Locator:',
	flights_booking_confirmation_support: 'Support: {{phone}}',
	flights_booking_confirmation_leaverating1: 'Want to say thanks?',
	flights_booking_confirmation_leaverating2: 'Leave us a rating!',
	flights_booking_confirmation_description_start: 'Your flights are booked.',
	flights_booking_confirmation_description_locator:
		'Your confirmation number is {{recordLocator}}, which you can use to look up your reservation.',
	flights_booking_confirmation_description_end: 'Thank you so much for booking with Tarvolin!',
	flights_booking_confirmation_description_partner_tarv:
		'You will receive an email confirmation soon.',
	flights_booking_confirmation_description_partner_phone:
		'Our partner, {{partner}}, will send you an email confirmation soon and you can contact them for customer service by calling {{supportNumber}}.',
	flights_booking_confirmation_description_partner_partner:
		'Our partner, {{partner}}, will send you an email confirmation soon.',
	flights_booking_confirmation_description_default_phone:
		'The airline will send you an email confirmation in a few hours and you can contact them for customer service by calling {{supportNumber}}.',
	flights_booking_confirmation_description_partner_default:
		'The airline will send you an email confirmation in a few hours.',
	flights_booking_confirmation_description_refund_today:
		'You have time until midnight to cancel free of charge.',
	flights_booking_confirmation_description_refund_other:
		'You have {{hours}} hours to cancel free of charge.',
	flights_booking_confirmation_pending_description_start:
		'We have successfully submitted your reservation details.',
	flights_booking_confirmation_pending_description_locator:
		'Your confirmation number is {{reference}}, which you can use to look up your reservation.',
	flights_booking_confirmation_pending_description_end:
		'Thank you so much for booking with Tarvolin!',
	flights_booking_confirmation_pending_description_partner_tarv:
		'You will receive an email confirmation soon.',
	flights_booking_confirmation_pending_description_partner_partner_phone:
		'Our partner, {{partner}}, will send you a follow-up email and you can contact them for customer service by calling {{supportNumber}}',
	flights_booking_confirmation_pending_description_partner_partner:
		'Our partner, {{partner}}, will send you a follow-up email.',
	flights_booking_confirmation_promo_countdown_ribbon_text: 'save an extra',
	flights_booking_confirmation_promo_countdown_desc: 'when you use this promo code',
	flights_booking_confirmation_promo_countdown_tap_to_copy: 'Tap to copy',
	flights_booking_confirmation_promo_countdown_title: 'Offer ends in',
	flights_booking_confirmation_promo_redeem: 'Redeem',
	flights_booking_confirmation_promo_disclaimer: '*Only applicable to Exclusive Rate hotels',
	flights_booking_confirmation_promo_disclaimer_highlight: 'Exclusive Rate',
	flights_booking_confirmation_promo_days: 'days',
	flights_booking_confirmation_promo_hours: 'hours',
	flights_booking_confirmation_promo_minutes: 'minutes',
	flights_booking_confirmation_promo_seconds: 'seconds',
} as const;
