/*
 * Turns a table into getters and setters for the backend's settings: HotelCheckoutEnabled gives
 * getHotelCheckoutEnabled and its setter, stored under CONFIG_hotel_checkout. The property is the
 * app's name and the argument the backend's, so changing an argument orphans the values already
 * stored. Entries made by the two helpers have no default, unlike two of the game's.
 */
import { accessors, isFlag, isText, setting } from './setting';

/** Keys contain the backend's names. */
const flag = (name: string) => setting(`CONFIG_${name}`, isFlag);
/**
 * Checks only for text: the start and end of travel_tuesday aren't tested to be dates.
 */
const text = (name: string) => setting(`CONFIG_${name}`, isText);

/** The backend's settings for this installation. */
export const serverFeatures = accessors({
	ConfigNeedsUpdate: flag('needs_update'),
	RequiresCaptcha: flag('requires_captcha'),
	BwtEnabled: flag('bwt_enabled'),
	BwtNewFareClassFormatEnabled: flag('bwt_new_fare_class_format_enabled'),
	StagingUpdatesEnabled: flag('staging_updates_enabled'),
	FareClassSelectionEnabled: flag('fare_class_selection_enabled'),
	HotelCheckoutEnabled: flag('hotel_checkout'),
	HotelsApplePayEnabled: flag('hotels_apple_pay'),
	BrazeUserID: text('braze_user_id'),
	StoriesExternalBrowserEnabled: flag('stories_in_external_browser'),
	RegionSearchEnabled: flag('region_search'),
	TikTokEnabled: flag('tiktok'),
	TikTokFallbackEnabled: flag('tiktok_fallback'),
	AirlineMilesRedirectEnabled: flag('airline_miles_redirect'),
	TravelTuesdayPromoEnabled: flag('travel_tuesday'),
	TravelTuesdayEnd: text('travel_tuesday_end'),
	TravelTuesdayStart: text('travel_tuesday_start'),
	// Older keys that existing users have in their stores.
	TarvguesserEnabled: setting('TARVGUESSER_ENABLED', isFlag, true),
	TarvguesserDisableNegativatePointsDate: setting(
		'TARVGUESSER_DISABLE_NEGATIVE_POINTS_DATE',
		isText,
	),
	TarvGuesserDisableShowLocationInSummary: setting(
		'TARVGUESSER_DISABLE_LOCATION_IN_SUMMARY',
		isFlag,
		false,
	),
});
