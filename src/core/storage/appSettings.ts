import { asyncStore } from '@/platform/storage/asyncStore';
import { accessors, isFlag, isNumber, isRecord, isText, setting } from './setting';

const HALF_AN_HOUR = 30 * 60 * 1000;
const APPCENTER_DEPLOYMENT_ID = 'APPCENTER_DEPLOYMENT_ID';

const wasOnboardingShown = setting('WAS_ONBOARDING_SHOWN', isFlag, false);
const onboardingTime = setting('LS_KEY_ONBOARDING_SHOWN_TIMESTAMP', isNumber);
const locationAsked = setting('WAS_LOCATION_PERMISSION_DISPLAYED', isFlag, false);
const reviewResetDate = setting('REVIEW_RESET_WEIGHT_DATE', isText);
const invalidSessionTime = setting('INVALID_SESSION_ID', isText);

/** Which questions and screens the user has seen, and when. */
export const promptSettings = {
	...accessors({
		PushNotificationDismiss: setting('PUSH_NOTIFICATION_DISMISS', isFlag, false),
		IsLocationEnabled: setting('IS_LOCATION_ENABLED', isFlag, true),
		ReviewCurrentWeight: setting('REVIEW_CURRENT_WEIGHT', isNumber, 0),
	}),

	shouldShowOnboarding: () => !wasOnboardingShown.get(),
	/** Also called for restored sessions and opened links: only the first call sets the time. */
	finishOnboarding() {
		wasOnboardingShown.set(true);
		onboardingTime.set(onboardingTime.get(Date.now()));
	},
	onboardingShownTime: () => onboardingTime.get(),

	getWasLocationPermissionDisplayed: () => locationAsked.get(),
	setWasLocationPermissionDisplayed: () => locationAsked.set(true),

	getReviewResetWeightDate() {
		const date = reviewResetDate.get();
		return date === undefined ? undefined : new Date(date);
	},
	setReviewResetWeightDate: (date?: Date | null) => reviewResetDate.set(date?.toISOString()),

	/**
	 * Invalid sessions are handled at most every half hour, so that a faulty backend can't sign users
	 * out in a loop.
	 */
	shouldValidateSession() {
		const handledAt = invalidSessionTime.get();
		// In either direction, since the clock may have been ahead.
		return !handledAt || Math.abs(Date.now() - Date.parse(handledAt)) >= HALF_AN_HOUR;
	},
	setInvalidSessionTimestamp: () => invalidSessionTime.set(new Date().toISOString()),
};

/** The campaign that led the user to the app, and the offers and games they have seen. */
export const campaignSettings = accessors({
	AdTokenSaved: setting('AD_TOKEN_SAVED', isFlag),
	ReferrerLink: setting('LS_KEY_REFERRER_LINK', isText),
	SelectedPromoCode: setting('SELECTED_PROMO_CODE', isText),
	TarvguesserTutorialShown: setting('TARVGUESSER_TUTORIAL_SHOWN', isFlag, false),
	TravelTuesdayOverlayLastShown: setting('TRAVEL_TUESDAY_OVERLAY_LAST_SHOWN', isText),
});

export const developerSettings = {
	...accessors({
		ServerAddress: setting('SERVER_ADDRESS', isText),
		ConfigOverrides: setting('CONFIG_OVERRIDES', isRecord<Record<string, boolean>>()),
		AppCenterDeploymentId: setting(APPCENTER_DEPLOYMENT_ID, isText),
	}),
	getIsDeveloperMode: setting('IS_DEVELOPER_MODE', isFlag).get,
	/**
	 * As JSON text, read from the device: the check for updates runs before the settings are loaded.
	 */
	getAppCenterDeploymentIdAsync: () => asyncStore.getItem(APPCENTER_DEPLOYMENT_ID),
};
