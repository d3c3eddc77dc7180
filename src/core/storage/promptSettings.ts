import { isFlag, isNumber, isText, setting } from './setting';

const HALF_AN_HOUR = 30 * 60 * 1000;

const wasOnboardingShown = setting('WAS_ONBOARDING_SHOWN', isFlag);
const onboardingTime = setting('LS_KEY_ONBOARDING_SHOWN_TIMESTAMP', isNumber);
const pushDismissed = setting('PUSH_NOTIFICATION_DISMISS', isFlag);
const locationEnabled = setting('IS_LOCATION_ENABLED', isFlag);
const locationAsked = setting('WAS_LOCATION_PERMISSION_DISPLAYED', isFlag);
const reviewWeight = setting('REVIEW_CURRENT_WEIGHT', isNumber);
const reviewResetDate = setting('REVIEW_RESET_WEIGHT_DATE', isText);
const invalidSessionTime = setting('INVALID_SESSION_ID', isText);

/** What the user was asked and shown, and when. */
export const promptSettings = {
	shouldShowOnboarding: () => !wasOnboardingShown.get(false),
	/** Restored sessions and opened links end it again and again; the first time counts. */
	finishOnboarding() {
		wasOnboardingShown.set(true);
		onboardingTime.set(onboardingTime.get(Date.now()));
	},
	onboardingShownTime: () => onboardingTime.get(),

	getPushNotificationDismiss: () => pushDismissed.get(false),
	setPushNotificationDismiss: pushDismissed.set,
	getIsLocationEnabled: () => locationEnabled.get(true),
	setIsLocationEnabled: locationEnabled.set,
	getWasLocationPermissionDisplayed: () => locationAsked.get(false),
	setWasLocationPermissionDisplayed: () => locationAsked.set(true),

	getReviewCurrentWeight: () => reviewWeight.get(0),
	setReviewCurrentWeight: reviewWeight.set,
	getReviewResetWeightDate() {
		const date = reviewResetDate.get();
		return date === undefined ? undefined : new Date(date);
	},
	setReviewResetWeightDate: (date?: Date | null) => reviewResetDate.set(date?.toISOString()),

	/** An invalid session is dealt with once in a while only, lest a faulty backend signs users out in a loop. */
	shouldValidateSession() {
		const handledAt = invalidSessionTime.get();
		return !handledAt || Date.now() - Date.parse(handledAt) >= HALF_AN_HOUR;
	},
	setInvalidSessionTimestamp: () => invalidSessionTime.set(new Date().toISOString()),
};
