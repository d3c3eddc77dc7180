/*
 * Copies the backend's reply field by field into `LocalDataStorage`. What a null or missing field
 * does depends on its group: `storeIfSent` passes null on, `storeIfSet` ignores it, and the direct
 * calls overwrite the stored value either way.
 */
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { ConfigResponse } from './ConfigResponse';

/**
 * Null asks the setter to drop the stored value.
 */
type Setter<Value> = (value: Value | null) => void;

/** Keeps what the backend decided, for `Config` to read. Fails on a reply without features. */
export function storeServerFeatures({
	needs_update,
	features,
	braze_user_id,
}: ConfigResponse): void {
	const store = LocalDataStorage;
	// Comes before the check, so that even a reply without features records whether an update is
	// needed.
	storeIfSent(needs_update, store.setConfigNeedsUpdate);
	// Leaves all later settings and the user id as they were; the caller has to catch this.
	if (!features) throw new Error('The reply has no features.');
	storeIfSent(features.requires_captcha, store.setRequiresCaptcha);
	storeIfSent(features.bwt_enabled, store.setBwtEnabled);
	storeIfSent(features.staging_updates_enabled, store.setStagingUpdatesEnabled);
	storeIfSent(features.bwt_new_fare_class_format_enabled, store.setBwtNewFareClassFormatEnabled);
	storeIfSent(features.fare_class_selection_enabled, store.setFareClassSelectionEnabled);
	storeIfSent(features.hotel_checkout, store.setHotelCheckoutEnabled);
	storeIfSent(features.hotels_apple_pay, store.setHotelsApplePayEnabled);
	storeIfSent(features.stories_in_external_browser, store.setStoriesExternalBrowserEnabled);
	storeIfSent(features.region_search, store.setRegionSearchEnabled);
	storeIfSent(features.tarvguesser_enabled, store.setTarvguesserEnabled);
	storeIfSent(
		features.tarvguesser_disable_negative_points_date,
		store.setTarvguesserDisableNegativatePointsDate,
	);

	// A missing value turns these off.
	store.setBrazeUserID(braze_user_id);
	store.setTarvGuesserDisableShowLocationInSummary(
		features.tarvguesser_disable_show_location_in_summary,
	);
	// Null counts as missing here: a stored true becomes false.
	store.setTikTokEnabled(features.tiktok ?? false);
	store.setTikTokFallbackEnabled(features.tiktok_fallback ?? false);
	store.setAirlineMilesRedirectEnabled(features.airline_miles_redirect ?? false);

	// The promotion keeps its last known dates.
	storeIfSet(features.travel_tuesday, store.setTravelTuesdayPromoEnabled);
	storeIfSet(features.travel_tuesday_end, store.setTravelTuesdayEnd);
	storeIfSet(features.travel_tuesday_start, store.setTravelTuesdayStart);
}

/** Null brings the built-in value back; a field that wasn't sent leaves the stored one. */
function storeIfSent<Value>(value: Value | null | undefined, set: Setter<Value>): void {
	// False and null both reach the setter; only undefined is held back.
	if (value !== undefined) set(value);
}

/**
 * For fields where null must not erase what is known. A false still gets through, so the backend
 * can end the promotion.
 */
function storeIfSet<Value>(value: Value | null | undefined, set: Setter<Value>): void {
	if (value !== undefined && value !== null) set(value);
}
