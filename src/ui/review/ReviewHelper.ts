import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { APP_STORE_URL } from '@/core/links/outsideLinks';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links } from '@/platform/links';
import { storeReview } from '@/platform/storeReview';
import { AlertHelper } from '../popups/AlertHelper';
import { afterPopup } from '../popups/afterPopup';

/** The actions of satisfied travellers, with their weights. */
const reviewWeights = {
	FLIGHT_SEARCH: 1,
	FLIGHT_DETAILS: 0.5,
	HOTEL_SEARCH: 1,
	HOTEL_DETAILS: 0.5,
	BOOKING: 5,
};

export type ReviewActionType = keyof typeof reviewWeights;

const weightToTriggerAction = 5;
const QUIET_PERIOD = 30 * 24 * 60 * 60 * 1000;

/** Milliseconds to read the booking number before the question appears. */
const READING_TIME = 5000;

/** Counts an action of a satisfied traveller, and asks for a rating once there are enough. */
function mark(action: ReviewActionType): void {
	const lastPrompt = LocalDataStorage.getReviewResetWeightDate();
	const isQuiet = lastPrompt && Date.now() - lastPrompt.getTime() <= QUIET_PERIOD;
	const weight = LocalDataStorage.getReviewCurrentWeight() + (isQuiet ? 0 : reviewWeights[action]);
	LocalDataStorage.setReviewCurrentWeight(weight);
	if (weight < weightToTriggerAction) return;
	LocalDataStorage.setReviewCurrentWeight(0);
	LocalDataStorage.setReviewResetWeightDate(new Date());
	if (action === 'BOOKING') setTimeout(rateTheApp, READING_TIME);
	else rateTheApp();
}

/** With `inApp` false, the app's store page opens if the store has no prompt to show. */
function rateTheApp(inApp = true): void {
	if (DeviceProfile.isIOS) {
		prompt(inApp);
		return;
	}
	const { alertTitle, alertMessage, alertOkButtonTitle, alertDismissButtonTitle } =
		LocalizedStrings.reviews;
	afterPopup(() =>
		AlertHelper.showOkCancel(alertTitle, alertMessage, {
			okButtonTitle: alertOkButtonTitle,
			okAction: () => prompt(inApp),
			cancelButtonTitle: alertDismissButtonTitle,
		}),
	);
}

async function prompt(inApp: boolean) {
	try {
		const wasShown = await storeReview.request().catch(() => false);
		if (!wasShown && !inApp) await links.open(APP_STORE_URL());
	} catch (error) {
		AnalyticsHelper.handleError('ReviewHelper.rateTheApp', error);
	}
}

export const ReviewHelper = { mark, rateTheApp };
