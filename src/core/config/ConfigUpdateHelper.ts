import { Router } from '@/core/backend/Router';
import { flagOf } from '@/core/backend/sentValues';
import { publish } from '@/core/bus/bus';
import { EVENTS_FEATURES_DID_CHANGE } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import type { ApiResponse } from '../backend/ApiResponse';

/** The backend may also send 1, 0 or a text: read it with `flagOf`. */
type Flag = unknown;

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** The backend's settings for this installation and this user. */
export type ConfigResponse = ApiResponse &
	Sent<{
		needs_update: Flag;
		/** The user's id at the customer-engagement service. */
		braze_user_id: string;
		features: Sent<{
			requires_captcha: Flag;
			bwt_enabled: Flag;
			staging_updates_enabled: Flag;
			bwt_new_fare_class_format_enabled: Flag;
			fare_class_selection_enabled: Flag;
			hotel_checkout: Flag;
			hotels_apple_pay: Flag;
			stories_in_external_browser: Flag;
			region_search: Flag;
			/** Set when the user has a code to claim. */
			unclaimed_hotel_promo_code: Flag;
			tarvguesser_enabled: Flag;
			/** "YYYY-MM-DD", as every date here. */
			tarvguesser_disable_negative_points_date: string;
			tarvguesser_disable_show_location_in_summary: Flag;
			tiktok: Flag;
			tiktok_fallback: Flag;
			airline_miles_redirect: Flag;
			travel_tuesday: Flag;
			travel_tuesday_end: string;
			travel_tuesday_start: string;
		}>;
	}>;

type Setter<Value> = (value: Value | null) => void;

/** Stores the backend's settings for `Config`. Throws if the reply has no features. */
function storeServerFeatures({ needs_update, features }: ConfigResponse): void {
	const store = LocalDataStorage;
	storeFlag(needs_update, store.setConfigNeedsUpdate);
	if (!features) throw new Error('The reply has no features.');
	storeFlag(features.requires_captcha, store.setRequiresCaptcha);
	storeFlag(features.bwt_enabled, store.setBwtEnabled);
	storeFlag(features.staging_updates_enabled, store.setStagingUpdatesEnabled);
	storeFlag(features.bwt_new_fare_class_format_enabled, store.setBwtNewFareClassFormatEnabled);
	storeFlag(features.fare_class_selection_enabled, store.setFareClassSelectionEnabled);
	storeFlag(features.hotel_checkout, store.setHotelCheckoutEnabled);
	storeFlag(features.hotels_apple_pay, store.setHotelsApplePayEnabled);
	storeFlag(features.stories_in_external_browser, store.setStoriesExternalBrowserEnabled);
	storeFlag(features.region_search, store.setRegionSearchEnabled);
	storeFlag(features.tarvguesser_enabled, store.setTarvguesserEnabled);
	storeIfSent(
		features.tarvguesser_disable_negative_points_date,
		store.setTarvguesserDisableNegativatePointsDate,
	);

	// A missing value turns these off.
	store.setTarvGuesserDisableShowLocationInSummary(
		flagOf(features.tarvguesser_disable_show_location_in_summary),
	);
	store.setTikTokEnabled(flagOf(features.tiktok) ?? false);
	store.setTikTokFallbackEnabled(flagOf(features.tiktok_fallback) ?? false);
	store.setAirlineMilesRedirectEnabled(flagOf(features.airline_miles_redirect) ?? false);

	// A missing value keeps the stored dates of the promotion.
	storeIfSet(flagOf(features.travel_tuesday), store.setTravelTuesdayPromoEnabled);
	storeIfSet(features.travel_tuesday_end, store.setTravelTuesdayEnd);
	storeIfSet(features.travel_tuesday_start, store.setTravelTuesdayStart);
}

/** Null restores the built-in value; undefined keeps the stored one. */
function storeIfSent<Value>(value: Value | null | undefined, set: Setter<Value>): void {
	if (value !== undefined) set(value);
}

const storeFlag = (sent: unknown, set: Setter<boolean>) =>
	storeIfSent(sent === null ? null : flagOf(sent), set);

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
