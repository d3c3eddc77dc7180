import { Router } from '@/core/backend/Router';
import { publish } from '@/core/bus/bus';
import { EVENTS_FEATURES_DID_CHANGE } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import type { ApiResponse } from '../backend/ApiResponse';

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** The backend's settings for this installation and this user. */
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
			/** Truthy when the user has a code to claim. */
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

type Setter<Value> = (value: Value | null) => void;

/** Stores the backend's settings for `Config`. Throws if the reply has no features. */
function storeServerFeatures({ needs_update, features }: ConfigResponse): void {
	const store = LocalDataStorage;
	storeIfSent(needs_update, store.setConfigNeedsUpdate);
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
	store.setTarvGuesserDisableShowLocationInSummary(
		features.tarvguesser_disable_show_location_in_summary,
	);
	store.setTikTokEnabled(features.tiktok ?? false);
	store.setTikTokFallbackEnabled(features.tiktok_fallback ?? false);
	store.setAirlineMilesRedirectEnabled(features.airline_miles_redirect ?? false);

	// A missing value keeps the stored dates of the promotion.
	storeIfSet(features.travel_tuesday, store.setTravelTuesdayPromoEnabled);
	storeIfSet(features.travel_tuesday_end, store.setTravelTuesdayEnd);
	storeIfSet(features.travel_tuesday_start, store.setTravelTuesdayStart);
}

/** Null restores the built-in value; undefined keeps the stored one. */
function storeIfSent<Value>(value: Value | null | undefined, set: Setter<Value>): void {
	if (value !== undefined) set(value);
}

function storeIfSet<Value>(value: Value | null | undefined, set: Setter<Value>): void {
	if (value !== undefined && value !== null) set(value);
}

/**
 * Fetches the server features. Never throws: on failure the stored ones stay and the result is
 * undefined.
 */
async function refresh(): Promise<ConfigResponse | undefined> {
	const isSameSession = watchSession();
	try {
		const reply = await Router.requestJSON<ConfigResponse>('GENERAL_FETCH_CONFIG');
		storeServerFeatures(reply);
		// Otherwise the next user would get the messages for the last one.
		if (isSameSession()) LocalDataStorage.setBrazeUserID(reply.braze_user_id);
		publish(EVENTS_FEATURES_DID_CHANGE);
		return reply;
	} catch (error) {
		reportError('RequestType.GENERAL_FETCH_CONFIG', error);
		return undefined;
	}
}

/** Minimum time between two automatic refreshes, in milliseconds. */
const pause = 60_000;

let lastRefresh = 0;

/**
 * Refreshes at most once a minute. Other refreshes don't count, since only the caller of this one
 * tells the user what the reply asks for.
 */
async function refreshIfNeeded(): Promise<ConfigResponse | undefined> {
	if (Date.now() - lastRefresh <= pause) return undefined;
	// Set before the request, so that a failing backend isn't asked again at once.
	lastRefresh = Date.now();
	return refresh();
}

export const ConfigUpdateHelper = { refresh, refreshIfNeeded };
