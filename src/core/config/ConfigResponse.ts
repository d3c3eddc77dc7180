import type { ApiResponse } from '@/core/backend/ApiResponse';

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** What the backend decides about this installation and this user. */
export type ConfigResponse = ApiResponse &
	Sent<{
		needs_update: boolean;
		/** The user's id at the customer-engagement service. */
		braze_user_id: string;
		features: Sent<{
			requires_captcha: boolean;
			bwt_enabled: boolean;
			staging_updates_enabled: boolean;
			bwt_new_fare_class_format_enabled: boolean;
			fare_class_selection_enabled: boolean;
			hotel_checkout: boolean;
			hotels_apple_pay: boolean;
			stories_in_external_browser: boolean;
			region_search: boolean;
			/** Anything but a false value: the user has a code to claim. */
			unclaimed_hotel_promo_code: unknown;
			tarvguesser_enabled: boolean;
			/** "YYYY-MM-DD", as every date here. */
			tarvguesser_disable_negative_points_date: string;
			tarvguesser_disable_show_location_in_summary: boolean;
			tiktok: boolean;
			tiktok_fallback: boolean;
			airline_miles_redirect: boolean;
			travel_tuesday: boolean;
			travel_tuesday_end: string;
			travel_tuesday_start: string;
		}>;
	}>;
