import ExpoConstants from 'expo-constants';
import { pageAddress } from '@/platform/page';

/**
 * Settings of a build, from `app.config.ts`. An origin is scheme and host without a closing "/". An
 * empty origin, or an address that begins with "/", belongs to the web site.
 */
export type BuildSettings = {
	webSiteOrigin: string;
	/** Domain of the session cookie and of the backend's addresses. */
	webDomain: string;
	/** Sent as "Host" to a backend outside the web domain. */
	virtualHost: string;
	/** Subdomains of the other servers that developers can choose. */
	developerServers: readonly string[];
	developerAccessCode: string;
	shortLinkOrigin: string;
	imageServerOrigin: string;
	/** A JSON file with settings that the app reads at each start; empty to use the built-in ones. */
	remoteConfigUrl: string;
	newsletterOrigin: string;
	googleMapsOrigin: string;
	airlineMilesOrigin: string;
	baggagePartnerOrigin: string;
	carPartnerOrigin: string;
	carPartnerReferralId: string;
	carsInsuranceUrl: string;
	hotelPartnerOrigin: string;
	hotelClickTrackerOrigin: string;
	hotelCampaignReference: string;
	hiddenCityFaqUrl: string;
	selfTransferFaqUrl: string;
	separateTicketsFaqUrl: string;
	helpCenterOrigin: string;
	supportEmail: string;
	/** In reverse-domain form; the stores know the app by it. */
	appId: string;
	appStoreId: string;
	/** Shared storage of the app and its home-screen widgets. */
	appGroupId: string;
	merchantId: string;
	stripeLiveKey: string;
	stripeTestKey: string;
	forterId: string;
	googleMapsKey: string;
	recaptchaSiteKey: string;
	/** The deployments that script updates come from. */
	updateKeys: { staging: string; production: string };
	/** Whether iPhones ask for permission to track the user across apps. */
	asksForTracking: boolean;
	travelTuesdayPromoCode: string;
	isMaestroTest: boolean;
	isMaestroScreenshotTest: boolean;
};

const given: BuildSettings = ExpoConstants.expoConfig?.extra?.settings;

// Without a configured site, the app uses the server that delivered it.
const [servedFrom = ''] = /^https?:\/\/[^/]+/.exec(pageAddress) ?? [];
const webSiteOrigin = given.webSiteOrigin || servedFrom;
const webDomain = given.webDomain || webSiteOrigin.replace(/^https?:\/\//, '');
const onWebSite = (address: string) =>
	address === '' || address.startsWith('/') ? webSiteOrigin + address : address;

export const buildSettings: BuildSettings = {
	...given,
	webSiteOrigin,
	webDomain,
	virtualHost: given.virtualHost || webDomain,
	imageServerOrigin: onWebSite(given.imageServerOrigin),
	remoteConfigUrl: given.remoteConfigUrl && onWebSite(given.remoteConfigUrl),
	newsletterOrigin: onWebSite(given.newsletterOrigin),
	googleMapsOrigin: onWebSite(given.googleMapsOrigin),
	airlineMilesOrigin: onWebSite(given.airlineMilesOrigin),
	baggagePartnerOrigin: onWebSite(given.baggagePartnerOrigin),
	carPartnerOrigin: onWebSite(given.carPartnerOrigin),
	carsInsuranceUrl: onWebSite(given.carsInsuranceUrl),
	hotelPartnerOrigin: onWebSite(given.hotelPartnerOrigin),
	hotelClickTrackerOrigin: onWebSite(given.hotelClickTrackerOrigin),
	hiddenCityFaqUrl: onWebSite(given.hiddenCityFaqUrl),
	selfTransferFaqUrl: onWebSite(given.selfTransferFaqUrl),
	separateTicketsFaqUrl: onWebSite(given.separateTicketsFaqUrl),
	helpCenterOrigin: onWebSite(given.helpCenterOrigin),
};
