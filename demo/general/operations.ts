/*
 * Answers three general requests: a fixed set of feature switches, exchange rates, and short
 * links. Only the link handler changes shared state: it stores the address in `shortLinks`, which
 * belongs to the pages module.
 */
import { rates } from '../data/currencies';
import { seeded } from '../data/seeded';
import { text } from '../fields';
import type { Operations } from '../Operation';
import { shortLinks } from '../pages';

export const generalOperations: Operations = {
	'GET config.php': () => ({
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
			tiktok: true,
			tiktok_fallback: false,
			airline_miles_redirect: true,
			travel_tuesday_start: null,
			travel_tuesday_end: null,
		},
	}),

	'GET currency.php': ({ fields }) => {
		// A currency that isn't in the table leaves `rate` undefined, and `success` becomes false.
		const rate = rates[text(fields.rate_for, 'USD')];
		const alternates = Object.entries(rates).map(([currency, one]) => ({ currency, rate: one }));
		return {
			success: rate !== undefined,
			rate,
			...(fields.include_alternates === 'true' && { alternates }),
		};
	},

	'POST url.php': ({ fields, context }) => {
		const url = text(fields.url);
		// The bounds are the smallest and the largest number with six digits in base 36, `100000`
		// and `zzzzzz`, so that keys have the same length.
		const key = seeded('link', url)
			.whole(36 ** 5, 36 ** 6 - 1)
			.toString(36);
		shortLinks.set(key, url);
		return { success: true, url: `${new URL(context.req.url).origin}/s/${key}` };
	},
};
