import { relative, resolve } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withGradleProperties } from 'expo/config-plugins';
import { en as reasons } from './plugins/permissionReasons.json';
import type { BuildSettings } from './src/core/constants/buildSettings';

/** Reads an environment variable. */
const setting = (name: string, fallback = '') => process.env[`TARVOLIN_${name}`] ?? fallback;

const version = '3.14.0';

const appId = setting('APP_ID', 'com.tarvolin.app');

const webSite = setting('WEB_SITE_ORIGIN');
const { origin = '', host } = webSite ? new URL(webSite) : {};

/** What a release would take from the demo. */
const leftovers: string[] = [];

/** A setting that the demo makes up. A release needs its own. */
const ownSetting = (name: string, madeUp: string) => {
	const own = process.env[`TARVOLIN_${name}`];
	if (webSite && own === undefined) leftovers.push(`TARVOLIN_${name}`);
	return own ?? madeUp;
};

const settings: BuildSettings = {
	webSiteOrigin: origin,
	webDomain: setting('WEB_DOMAIN'),
	virtualHost: setting('VIRTUAL_HOST'),
	developerServers: setting(
		'DEVELOPER_SERVERS',
		'qa,red-dev,amber-dev,green-dev,teal-dev,blue-dev,plum-dev',
	).split(','),
	// The demo's code is public, so a build for another web site has no code unless one is set.
	developerAccessCode: setting('DEVELOPER_ACCESS_CODE', webSite ? '' : 'developers'),
	shortLinkOrigin: ownSetting('SHORT_LINK_ORIGIN', 'https://link.tarvolin.example'),
	imageServerOrigin: setting('IMAGE_SERVER_ORIGIN'),
	remoteConfigUrl: setting('REMOTE_CONFIG_URL', webSite ? '' : '/demo/remote-config'),
	newsletterOrigin: ownSetting('NEWSLETTER_ORIGIN', '/demo'),
	googleMapsOrigin: setting(
		'GOOGLE_MAPS_ORIGIN',
		webSite ? 'https://maps.googleapis.com' : '/demo',
	),
	airlineMilesOrigin: ownSetting('AIRLINE_MILES_ORIGIN', '/partner/airline-miles'),
	baggagePartnerOrigin: ownSetting('BAGGAGE_PARTNER_ORIGIN', '/partner/baggage'),
	carPartnerOrigin: ownSetting('CAR_PARTNER_ORIGIN', '/partner/cars'),
	carPartnerReferralId: ownSetting('CAR_PARTNER_REFERRAL_ID', 'TARVOLINDEMO'),
	carsInsuranceUrl: ownSetting(
		'CARS_INSURANCE_URL',
		'/partner/car-insurance/fs-bin/click?id=TarvolinDem&offerid=1&type=3&subid=0',
	),
	hotelPartnerOrigin: ownSetting('HOTEL_PARTNER_ORIGIN', '/partner/hotels'),
	hotelClickTrackerOrigin: ownSetting('HOTEL_CLICK_TRACKER_ORIGIN', '/partner/hotel-clicks'),
	hotelCampaignReference: ownSetting('HOTEL_CAMPAIGN_REFERENCE', 'demo'),
	hiddenCityFaqUrl: ownSetting('HIDDEN_CITY_FAQ_URL', '/partner/help/hidden-city-flights'),
	selfTransferFaqUrl: ownSetting('SELF_TRANSFER_FAQ_URL', '/partner/help/self-transfer-flights'),
	separateTicketsFaqUrl: ownSetting('SEPARATE_TICKETS_FAQ_URL', '/partner/help/two-booking-links'),
	helpCenterOrigin: ownSetting('HELP_CENTER_ORIGIN', '/partner/help'),
	supportEmail: ownSetting('SUPPORT_EMAIL', 'support@tarvolin.example'),
	appId,
	appStoreId: ownSetting('APP_STORE_ID', '000000000'),
	appGroupId: setting('APP_GROUP_ID', `group.${appId}`),
	merchantId: setting('MERCHANT_ID'),
	stripeLiveKey: setting('STRIPE_LIVE_KEY'),
	stripeTestKey: setting('STRIPE_TEST_KEY'),
	forterId: setting('FORTER_ID', '000000000000'),
	googleMapsKey: setting('GOOGLE_MAPS_KEY'),
	recaptchaSiteKey: setting('RECAPTCHA_SITE_KEY'),
	updateKeys: {
		staging: setting('UPDATES_STAGING', 'staging'),
		production: setting('UPDATES_PRODUCTION', 'production'),
	},
	asksForTracking: setting('ASKS_FOR_TRACKING') !== 'false',
	travelTuesdayPromoCode: ownSetting('TRAVEL_TUESDAY_PROMO_CODE', 'SAVEMR27'),
	isMaestroTest: setting('MAESTRO_TEST') === 'true',
	isMaestroScreenshotTest: setting('MAESTRO_SCREENSHOT_TEST') === 'true',
};

if (leftovers.length > 0 && process.env.NODE_ENV !== 'test') {
	console.warn(`warning: These still have the demo's values: ${leftovers.join(', ')}`);
}

/** Other builds leave the payment service's package out: see `react-native.config.js`. */
const hasPayments = !!(settings.stripeLiveKey || settings.stripeTestKey);

/** Reasons for permissions that this build never asks for. */
const unusedReasons = [
	...(hasPayments ? [] : ['NSCameraUsageDescription']),
	...(settings.asksForTracking ? [] : ['NSUserTrackingUsageDescription']),
];

const payments: [string, object] = [
	'@stripe/stripe-react-native',
	{ merchantIdentifier: settings.merchantId, enableGooglePay: false },
];

/**
 * Links to these pages of the web site open the app; all others stay in the browser. Even
 * "/activate", since the account may have been opened on another device. iPhones read the same pages
 * from a file of the site: see `docs/RELEASE.md`.
 */
const pagesOfTheApp = [
	'/home',
	'/account',
	'/me',
	'/login',
	'/homeairport',
	'/about',
	'/guarantee',
];

/** Links to all pages whose path begins like this open the app, too. */
const sectionsOfTheApp = [
	'/search/',
	'/flights',
	'/hotel',
	'/cars',
	'/car/',
	'/me/',
	'/deployment',
	'/feedback',
	'/rewards',
	'/stories',
	'/newsletters',
	'/tarvguesser',
];

const linksToTheApp = {
	action: 'VIEW',
	autoVerify: true,
	category: ['BROWSABLE', 'DEFAULT'],
	data: [
		...pagesOfTheApp.map((path) => ({ scheme: 'https', host, path })),
		...sectionsOfTheApp.map((pathPrefix) => ({ scheme: 'https', host, pathPrefix })),
	],
};

const updatesUrl = setting('UPDATES_URL');
const updatesCertificate = setting('UPDATES_CERTIFICATE');

/** Updates of the scripts: see `docs/RELEASE.md`. Phones run only signed ones. */
const updates: ExpoConfig['updates'] =
	updatesUrl && updatesCertificate
		? {
				url: updatesUrl,
				// Expo takes even an absolute path for one inside the project.
				codeSigningCertificate: relative(__dirname, resolve(updatesCertificate)),
				codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
				// Otherwise the app itself looks for updates.
				checkAutomatically: 'ON_ERROR_RECOVERY',
				// Phones start only scripts that came with the header they now send. The built-in ones count
				// as having come with this one.
				requestHeaders: { 'expo-channel-name': settings.updateKeys.production },
			}
		: undefined;

const shortcutIcon = (name: string) => ({
	foregroundImage: `./img/app/shortcuts/${name}.png`,
	backgroundColor: '#f5f6f7',
});

const config: ExpoConfig = {
	name: 'Tarvolin',
	slug: 'tarvolin',
	scheme: 'tarvolin',
	version,
	// Phones take updates only for exactly this version, since others may lack a native package.
	runtimeVersion: version,
	updates,
	// The app itself holds phones upright and lets tablets turn.
	orientation: 'default',
	icon: './img/app/icon.png',
	platforms: ['ios', 'android', 'web'],
	ios: {
		bundleIdentifier: appId,
		supportsTablet: true,
		userInterfaceStyle: 'automatic',
		usesAppleSignIn: true,
		associatedDomains: host ? [`applinks:${host}`] : undefined,
		entitlements: { 'com.apple.security.application-groups': [settings.appGroupId] },
		config: { usesNonExemptEncryption: false },
		infoPlist: {
			// For schemes that aren't listed here, iOS always says that no app opens their links.
			LSApplicationQueriesSchemes: ['mailto', 'maps'],
			// The payment sheet can scan cards, which the App Store only takes with a reason.
			...(hasPayments && { NSCameraUsageDescription: reasons.NSCameraUsageDescription }),
		},
		privacyManifests: {
			NSPrivacyAccessedAPITypes: [
				{
					NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
					// The app's own settings, and those it shares with its widgets.
					NSPrivacyAccessedAPITypeReasons: ['CA92.1', '1C8F.1'],
				},
			],
		},
	},
	android: {
		package: appId,
		// Google Play only takes a higher one than before: 3.14.0 becomes 3014000.
		versionCode: version.split('.').reduce((code, part) => code * 1000 + Number(part), 0),
		// A backup would contain the data for the home-screen widgets, and with it the session in plain text.
		allowBackup: false,
		// Belongs to the Firebase project that delivers push messages.
		googleServicesFile: setting('GOOGLE_SERVICES_FILE') || undefined,
		intentFilters: host ? [linksToTheApp] : undefined,
		adaptiveIcon: {
			foregroundImage: './img/app/foreground.png',
			monochromeImage: './img/app/foreground.png',
			backgroundImage: './img/app/sky.png',
		},
		// Packages request these. Of the app's features, only noticing screenshots before Android 14
		// would need one, and isn't worth asking for all photos.
		blockedPermissions: [
			'android.permission.READ_EXTERNAL_STORAGE',
			'android.permission.READ_MEDIA_IMAGES',
			'android.permission.WRITE_EXTERNAL_STORAGE',
			'android.permission.SYSTEM_ALERT_WINDOW',
			'com.google.android.gms.permission.AD_ID',
		],
	},
	web: { bundler: 'metro', output: 'single' },
	plugins: [
		'./plugins/iosScenes.ts',
		['./plugins/iosLanguages.ts', { unused: unusedReasons }],
		'./plugins/androidLinks.ts',
		'./plugins/leaveOutUpdates.ts',
		[
			'expo-splash-screen',
			{ image: './img/app/splash.png', imageWidth: 160, backgroundColor: '#24a9ff' },
		],
		[
			'expo-notifications',
			{
				icon: './img/app/notification.png',
				color: '#24a9ff',
				enableBackgroundRemoteNotifications: true,
			},
		],
		[
			'expo-location',
			{
				locationWhenInUsePermission: reasons.NSLocationWhenInUseUsageDescription,
				// Never asked for, but the App Store requires a text because the package could ask.
				locationAlwaysAndWhenInUsePermission: reasons.NSLocationWhenInUseUsageDescription,
				motionUsagePermission: 'Tarvolin does not use your motion data.',
				locationAlwaysPermission: false,
			},
		],
		[
			'expo-tracking-transparency',
			// With this text in it, Apple takes the app for one that tracks people.
			{
				userTrackingPermission: settings.asksForTracking && reasons.NSUserTrackingUsageDescription,
			},
		],
		['expo-secure-store', { faceIDPermission: false }],
		...(hasPayments ? [payments] : []),
		// Without any key, Google's maps crash the app; with a wrong one they stay empty.
		['react-native-maps', { androidGoogleMapsApiKey: settings.googleMapsKey || 'none' }],
		[
			'expo-quick-actions',
			{
				androidIcons: {
					star_fill: shortcutIcon('star_fill'),
					questionmark_circle: shortcutIcon('questionmark_circle'),
				},
			},
		],
	],
	experiments: { reactCompiler: true },
	extra: { settings },
};

/**
 * Before Android 15, the app begins below an opaque status bar and sets its colour. Later versions
 * ignore this setting and always draw apps beneath the bar.
 */
const belowStatusBar = (whole: ExpoConfig) =>
	withGradleProperties(whole, (project) => {
		const property = project.modResults.find(
			(line) => line.type === 'property' && line.key === 'edgeToEdgeEnabled',
		);
		if (property?.type === 'property') property.value = 'false';
		return project;
	});

/** Without this, Android doesn't tell the app whether the phone has an e-mail app. */
const withMailQuery = (whole: ExpoConfig) =>
	withAndroidManifest(whole, (project) => {
		const mailApp = {
			action: [{ $: { 'android:name': 'android.intent.action.SENDTO' } }],
			data: [{ $: { 'android:scheme': 'mailto' } }],
		};
		project.modResults.manifest.queries.push({ intent: [mailApp] });
		return project;
	});

/**
 * Without this, a new text size, display size or language in the system's settings makes Android
 * close the app's screens, with all that was typed.
 */
const keepScreens = (whole: ExpoConfig) =>
	withAndroidManifest(whole, (project) => {
		const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
		const known = activity['android:configChanges']?.split('|') ?? [];
		const handled = new Set([
			...known,
			'density',
			'fontScale',
			'fontWeightAdjustment',
			'locale',
			'layoutDirection',
		]);
		activity['android:configChanges'] = [...handled].join('|');
		return project;
	});

export default keepScreens(withMailQuery(belowStatusBar(config)));
