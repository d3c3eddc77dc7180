import type { ExpoConfig } from 'expo/config';
import type { BuildSettings } from './src/core/constants/buildSettings';

// Everything a build may set: the defaults run the app against its own demo backend.
const setting = (name: string, fallback = '') => process.env[`TARVOLIN_${name}`] ?? fallback;

const appId = setting('APP_ID', 'com.tarvolin.app');

const settings: BuildSettings = {
	webSiteOrigin: setting('WEB_SITE_ORIGIN'),
	webDomain: setting('WEB_DOMAIN'),
	virtualHost: setting('VIRTUAL_HOST'),
	developerServers: setting(
		'DEVELOPER_SERVERS',
		'qa,red-dev,amber-dev,green-dev,teal-dev,blue-dev,plum-dev',
	).split(','),
	developerAccessCode: setting('DEVELOPER_ACCESS_CODE', 'developers'),
	shortLinkOrigin: setting('SHORT_LINK_ORIGIN', 'https://link.tarvolin.example'),
	imageServerOrigin: setting('IMAGE_SERVER_ORIGIN'),
	newsletterOrigin: setting('NEWSLETTER_ORIGIN', '/demo'),
	googleMapsOrigin: setting('GOOGLE_MAPS_ORIGIN', '/demo'),
	airlineMilesOrigin: setting('AIRLINE_MILES_ORIGIN', '/partner/airline-miles'),
	carPartnerOrigin: setting('CAR_PARTNER_ORIGIN', '/partner/cars'),
	carPartnerReferralId: setting('CAR_PARTNER_REFERRAL_ID', 'TARVOLINDEMO'),
	carsInsuranceUrl: setting(
		'CARS_INSURANCE_URL',
		'/partner/car-insurance/fs-bin/click?id=TarvolinDem&offerid=1&type=3&subid=0',
	),
	hotelPartnerOrigin: setting('HOTEL_PARTNER_ORIGIN', '/partner/hotels'),
	hotelClickTrackerOrigin: setting('HOTEL_CLICK_TRACKER_ORIGIN', '/partner/hotel-clicks'),
	hotelCampaignReference: setting('HOTEL_CAMPAIGN_REFERENCE', 'demo'),
	hiddenCityFaqUrl: setting('HIDDEN_CITY_FAQ_URL', '/partner/help/hidden-city-flights'),
	selfTransferFaqUrl: setting('SELF_TRANSFER_FAQ_URL', '/partner/help/self-transfer-flights'),
	separateTicketsFaqUrl: setting('SEPARATE_TICKETS_FAQ_URL', '/partner/help/two-booking-links'),
	supportEmail: setting('SUPPORT_EMAIL', 'support@tarvolin.example'),
	appId,
	appStoreId: setting('APP_STORE_ID', '000000000'),
	appGroupId: setting('APP_GROUP_ID', `group.${appId}`),
	merchantId: setting('MERCHANT_ID', `merchant.${appId}`),
	stripeLiveKey: setting('STRIPE_LIVE_KEY'),
	stripeTestKey: setting('STRIPE_TEST_KEY'),
	forterId: setting('FORTER_ID', '000000000000'),
	googleMapsKey: setting('GOOGLE_MAPS_KEY'),
	googleSignInClientId: setting('GOOGLE_SIGN_IN_CLIENT_ID'),
	recaptchaSiteKey: setting('RECAPTCHA_SITE_KEY'),
	updateKeys: {
		ios: {
			staging: setting('IOS_STAGING_KEY', 'ios-staging'),
			production: setting('IOS_PRODUCTION_KEY', 'ios-production'),
		},
		android: {
			staging: setting('ANDROID_STAGING_KEY', 'android-staging'),
			production: setting('ANDROID_PRODUCTION_KEY', 'android-production'),
		},
	},
	travelTuesdayPromoCode: setting('TRAVEL_TUESDAY_PROMO_CODE', 'TUESDAY5'),
	isMaestroTest: setting('MAESTRO_TEST') === 'true',
	isMaestroScreenshotTest: setting('MAESTRO_SCREENSHOT_TEST') === 'true',
};

const config: ExpoConfig = {
	name: 'Tarvolin',
	slug: 'tarvolin',
	scheme: 'tarvolin',
	version: '3.14.0',
	orientation: 'default',
	userInterfaceStyle: 'automatic',
	platforms: ['ios', 'android', 'web'],
	ios: { bundleIdentifier: appId, supportsTablet: true },
	android: { package: appId },
	web: { bundler: 'metro', output: 'single' },
	experiments: { reactCompiler: true },
	extra: { settings },
};

export default config;
