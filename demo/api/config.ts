/*
 * Gives each request the same switches, without looking at fields or session, so an edit here
 * reaches all clients at once. Entries without a value are null instead of being left out, and the
 * app finds every key.
 */
import type { Operation } from '../Operation';

export const GET: Operation = () => ({
	success: true,
	needs_update: false,
	braze_user_id: null,
	features: {
		requires_captcha: false,
		bwt_enabled: true,
		staging_updates_enabled: false,
		bwt_new_fare_class_format_enabled: true,
		fare_class_selection_enabled: true,
		hotel_checkout: true,
		hotels_apple_pay: false,
		stories_in_external_browser: false,
		region_search: true,
		unclaimed_hotel_promo_code: null,
		tarvguesser_enabled: true,
		tarvguesser_disable_negative_points_date: null,
		tarvguesser_disable_show_location_in_summary: false,
		tiktok: false,
		tiktok_fallback: true,
		airline_miles_redirect: true,
		travel_tuesday: false,
		travel_tuesday_start: null,
		travel_tuesday_end: null,
	},
});
