/**
 * Holds English text for the flight confirmation screen plus a TikTok rewards flow: a teaser, a
 * landing page and a fallback that links an account by username and a code placed in the bio.
 * Entries with `one` and `other` are plural pairs; `one` has the number 1 written in, so only
 * `other` takes `formatted_number`, and "1,000" with "$5" gives "Just 1,000 views gets you $5!".
 * The highlight and hashtag entries repeat exact pieces of the landing description, in both plural
 * forms, and must stay matching. Several landing descriptions start in lower case because they
 * continue the sentence begun by their header.
 */
export const confirmation = {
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
	flights_booking_confirmation_tiktok_title: 'Post on TikTok.\nEarn Free Trips.',
	flights_booking_confirmation_tiktok_subtitle: {
		one: 'Just 1 view gets you {{price}}!',
		other: 'Just {{formatted_number}} views gets you {{price}}!',
	},
	flights_booking_confirmation_tiktok_button_not_connected: 'See how it works',
	flights_booking_confirmation_tiktok_button_connected: 'View Dashboard',
	flights_booking_confirmation_tiktok_landing_title: 'TikTok',
	flights_booking_confirmation_tiktok_landing_header: 'Post on TikTok.\nEarn Free Trips.',
	flights_booking_confirmation_tiktok_landing_description: {
		one: 'If you love Tarvolin, we want to hear about it. Earn travel credit for every view. It’s that simple. Just 1 view gets you {{price}}!\n#tarvolinpartner',
		other:
			'If you love Tarvolin, we want to hear about it. Earn travel credit for every view. It’s that simple. Just {{formatted_number}} views gets you {{price}}!\n#tarvolinpartner',
	},
	flights_booking_confirmation_tiktok_landing_description_highlight: {
		one: 'Just 1 view gets you {{price}}!',
		other: 'Just {{formatted_number}} views gets you {{price}}!',
	},
	flights_booking_confirmation_tiktok_landing_description_hashtag: '#tarvolinpartner',
	flights_booking_confirmation_tiktok_landing_connect: 'Connect TikTok',
	flights_booking_confirmation_tiktok_landing_view_dashboard: 'View Dashboard',
	flights_booking_confirmation_tiktok_landing_ready_to_earn: 'Ready to earn? Start here.',
	flights_booking_confirmation_tiktok_landing_post_header: 'Post a TikTok',
	flights_booking_confirmation_tiktok_landing_post_description:
		'about why you love Tarvolin and tag us. Keep it fun and positive, and use the hashtag #tarvolinpartner.',
	flights_booking_confirmation_tiktok_landing_link_account_header: 'Link Your Account',
	flights_booking_confirmation_tiktok_landing_link_account_description:
		"so we can track your views, and you can check in on how much you're earning.",
	flights_booking_confirmation_tiktok_landing_earn_credit_header: 'Earn Credit',
	flights_booking_confirmation_tiktok_landing_earn_credit_description:
		'every time someone watches your video. You could earn up to {{price}} in Tarvolin credit.',
	flights_booking_confirmation_tiktok_landing_rewards_ladder_header: 'The Rewards Ladder',
	flights_booking_confirmation_tiktok_landing_rewards_ladder_description:
		'See how your TikTok views translate into real travel credit. The more views you get, the more you earn!',
	flights_booking_confirmation_tiktok_landing_simulate_header: 'Simulate Your TikTok Views:',
	flights_booking_confirmation_tiktok_landing_current_simulated_views: 'Current Simulated Views:',
	flights_booking_confirmation_tiktok_landing_potential_travel_credit: 'Potential Travel Credit:',
	flights_booking_confirmation_tiktok_landing_lifetime_views: 'Lifetime Views',
	flights_booking_confirmation_tiktok_landing_total_credit: 'Total Tarvolin Credit',
	flights_booking_confirmation_tiktok_landing_100_million_views_description:
		'Reach {{numberOfViews}} views and earn up to {{price}} in travel credit!',
	flights_booking_confirmation_tiktok_landing_connect_account_header:
		'Connect your TikTok account now!',
	flights_booking_confirmation_tiktok_landing_connect_account_description:
		"It's simple, fun, and incredibly rewarding. Connect your TikTok account and start your journey to free travel today!",
	flights_booking_confirmation_tiktok_landing_connect_account_terms:
		'By connecting, you agree to our terms and content guidelines. Ensure your posts include #tarvolinpartner.',
	flights_booking_confirmation_tiktok_fallback_link_account:
		'To link your account, please enter your TikTok username',
	flights_booking_confirmation_tiktok_fallback_username_placeholder: 'Enter your TikTok username',
	flights_booking_confirmation_tiktok_fallback_proceed_button: 'Proceed',
	flights_booking_confirmation_tiktok_fallback_add_temporary_verification_code:
		'Add this temporary verification code to your bio on TikTok and then press verify below',
	flights_booking_confirmation_tiktok_fallback_copy_code_button: 'Copy Code',
	flights_booking_confirmation_tiktok_fallback_paste_emojis: 'Paste your emojis code here.',
	flights_booking_confirmation_tiktok_fallback_verify_button: 'Verify',
	flights_booking_confirmation_tiktok_fallback_verification_error:
		'We could not verify your account.\nPlease make sure your bio is updated and try again.',
} as const;
