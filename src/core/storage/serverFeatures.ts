import { isFlag, isText, setting } from './setting';

/** The keys carry the backend's own names. */
const flag = (name: string) => setting(`CONFIG_${name}`, isFlag);
const text = (name: string) => setting(`CONFIG_${name}`, isText);

const needsUpdate = flag('needs_update');
const requiresCaptcha = flag('requires_captcha');
const bwtEnabled = flag('bwt_enabled');
const bwtNewFareClassFormatEnabled = flag('bwt_new_fare_class_format_enabled');
const stagingUpdatesEnabled = flag('staging_updates_enabled');
const fareClassSelectionEnabled = flag('fare_class_selection_enabled');
const hotelCheckout = flag('hotel_checkout');
const hotelsApplePay = flag('hotels_apple_pay');
const brazeUserId = text('braze_user_id');
const storiesInExternalBrowser = flag('stories_in_external_browser');
const regionSearch = flag('region_search');
const tiktok = flag('tiktok');
const tiktokFallback = flag('tiktok_fallback');
const airlineMilesRedirect = flag('airline_miles_redirect');
const travelTuesday = flag('travel_tuesday');
const travelTuesdayEnd = text('travel_tuesday_end');
const travelTuesdayStart = text('travel_tuesday_start');
// Older keys, as they are in the stores of existing users.
const gameEnabled = setting('TARVGUESSER_ENABLED', isFlag);
const noNegativePointsFrom = setting('TARVGUESSER_DISABLE_NEGATIVE_POINTS_DATE', isText);
const gameLocationHidden = setting('TARVGUESSER_DISABLE_LOCATION_IN_SUMMARY', isFlag);

/** What the backend has decided about this installation. */
export const serverFeatures = {
	getConfigNeedsUpdate: needsUpdate.get,
	setConfigNeedsUpdate: needsUpdate.set,
	getRequiresCaptcha: requiresCaptcha.get,
	setRequiresCaptcha: requiresCaptcha.set,
	getBwtEnabled: bwtEnabled.get,
	setBwtEnabled: bwtEnabled.set,
	getBwtNewFareClassFormatEnabled: bwtNewFareClassFormatEnabled.get,
	setBwtNewFareClassFormatEnabled: bwtNewFareClassFormatEnabled.set,
	getStagingUpdatesEnabled: stagingUpdatesEnabled.get,
	setStagingUpdatesEnabled: stagingUpdatesEnabled.set,
	getFareClassSelectionEnabled: fareClassSelectionEnabled.get,
	setFareClassSelectionEnabled: fareClassSelectionEnabled.set,
	getHotelCheckoutEnabled: hotelCheckout.get,
	setHotelCheckoutEnabled: hotelCheckout.set,
	getHotelsApplePayEnabled: hotelsApplePay.get,
	setHotelsApplePayEnabled: hotelsApplePay.set,
	getBrazeUserID: brazeUserId.get,
	setBrazeUserID: brazeUserId.set,
	getStoriesExternalBrowserEnabled: storiesInExternalBrowser.get,
	setStoriesExternalBrowserEnabled: storiesInExternalBrowser.set,
	getRegionSearchEnabled: regionSearch.get,
	setRegionSearchEnabled: regionSearch.set,
	getTikTokEnabled: tiktok.get,
	setTikTokEnabled: tiktok.set,
	getTikTokFallbackEnabled: tiktokFallback.get,
	setTikTokFallbackEnabled: tiktokFallback.set,
	getAirlineMilesRedirectEnabled: airlineMilesRedirect.get,
	setAirlineMilesRedirectEnabled: airlineMilesRedirect.set,
	getTravelTuesdayPromoEnabled: travelTuesday.get,
	setTravelTuesdayPromoEnabled: travelTuesday.set,
	getTravelTuesdayEnd: travelTuesdayEnd.get,
	setTravelTuesdayEnd: travelTuesdayEnd.set,
	getTravelTuesdayStart: travelTuesdayStart.get,
	setTravelTuesdayStart: travelTuesdayStart.set,
	getTarvguesserEnabled: () => gameEnabled.get(true),
	setTarvguesserEnabled: gameEnabled.set,
	getTarvguesserDisableNegativatePointsDate: () => noNegativePointsFrom.get(),
	setTarvguesserDisableNegativatePointsDate: noNegativePointsFrom.set,
	getTarvGuesserDisableShowLocationInSummary: () => gameLocationHidden.get(false),
	setTarvGuesserDisableShowLocationInSummary: gameLocationHidden.set,
};
