import { PixelRatio } from 'react-native';
import { APP_STORE_URL, CARS_SEARCH_URL, MAPS_URL } from '@/core/links/outsideLinks';
import { buildSettings } from './buildSettings';

const { webSiteOrigin, developerServers } = buildSettings;

export const Constants = {
	DATE_FORMAT_API: 'YYYY-MM-DD',
	PASSWORD_MIN_LENGTH: 6,
	DEFAULT_ACTIVATION_CODE_LENGTH: 6,
	/** In points; on narrower screens the calendar fills the width. */
	CALENDAR_MAX_WIDTH: 500,
	/** Scaled by the text size that was set when the app started. */
	FLIGHT_ITEM_HEIGHT: 110 * PixelRatio.getFontScale(),
	/** Placeholder for the user's location in a flight search until the nearest airport is known. */
	CURRENT_LOCATION_REPLACEMENT: '___',
	/** US dollars. */
	TARVGUESSER_PRIZE: 100,
	TARVOLIN_SUCCESS_RATIO: 0.999,

	// Paths below the backend address. Cars have no terms of their own.
	URLS_TERMS_GENERAL: '/terms#general',
	URLS_HOTEL_TERMS: '/terms#hotels',
	URLS_PRIVACY: '/terms#privacy',
	URLS_GUARANTEE_TERMS: '/terms#guarantee',
	URLS_CARS_TERMS: '/terms#hotels',

	URLS_CDN_SERVER_URL: buildSettings.isMaestroTest
		? webSiteOrigin
		: buildSettings.imageServerOrigin,
	TARVOLIN_CUSTOM_PREFIX: 'tarvolin://',
	BRAZE_NEWSLETTER_API_URL: `${buildSettings.newsletterOrigin}/catalogs/Newsletters/items`,
	BAGGAGE_SERVICE_TERMS_URL: `${buildSettings.baggagePartnerOrigin}/ServiceAgreement`,
	CAR_SEARCH_REDIRECT_URL: buildSettings.carPartnerOrigin,
	GUARANTEE_CLAIMS_REDIRECT_URL: `${webSiteOrigin}/guarantee/claim`,
	FLIGHT_POINTS_REDIRECT_URL: buildSettings.airlineMilesOrigin,
	URLS_CARS_INSURANCE: buildSettings.carsInsuranceUrl,
	HIDDEN_CITY_FAQ_URL: buildSettings.hiddenCityFaqUrl,
	SELF_TRANSFER_FAQ_URL: buildSettings.selfTransferFaqUrl,
	SEPARATE_TICKETS_FAQ_URL: buildSettings.separateTicketsFaqUrl,
	HELP_CENTER_URL: `${buildSettings.helpCenterOrigin}/hc/en-us`,
	INSIGHTS_URL: `${webSiteOrigin}/insights`,
	SUPPORT_EMAIL: buildSettings.supportEmail,
	TIKTOK_CALLBACK_URL: webSiteOrigin,
	TIKTOK_SCOPES: ['user.info.basic', 'user.info.stats', 'user.info.profile', 'video.list'],

	APP_STORE_URL,
	MAPS_URL,
	CARS_SEARCH_URL,

	APP_STORE_APP_ID: buildSettings.appStoreId,
	APP_STORE_BUNDLE_ID: buildSettings.appId,
	FORTER_ID: buildSettings.forterId,
	GOOGLE_MAPS_API_KEY: buildSettings.googleMapsKey,
	RECAPTCHA_SITE_KEY: buildSettings.recaptchaSiteKey,
	TRAVEL_TUESDAY_PROMO_CODE: buildSettings.travelTuesdayPromoCode,

	DEV_SETTINGS_ACCESS_CODE: buildSettings.developerAccessCode,
	/** The production server first. */
	SERVER_ADDRESS_OPTIONS: [
		webSiteOrigin,
		...developerServers.map((name) => webSiteOrigin.replace('://', `://${name}.`)),
	],

	/** A build for automated runs on the web site's own server. */
	IS_MAESTRO_TEST: buildSettings.isMaestroTest,
	/** A build for automated screenshots: text fields hide their blinking caret. */
	IS_MAESTRO_SCREENSHOT_TEST: buildSettings.isMaestroScreenshotTest,
} as const;
