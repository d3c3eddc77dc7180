import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { APP_STORE_URL } from '@/core/links/outsideLinks';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { storeReview } from '@/platform/device/storeReview';
import { links } from '@/platform/links/links';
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
	if (action === 'BOOKING') setTimeout(askForRating, READING_TIME);
	else askForRating();
}

/** Asks with the store's own prompt, which phones show only a few times a year. */
function askForRating(): void {
	if (DeviceProfile.isIOS) {
		showPrompt();
		return;
	}
	const { alertTitle, alertMessage, alertOkButtonTitle, alertDismissButtonTitle } =
		LocalizedStrings.reviews;
	afterPopup(() =>
		AlertHelper.showOkCancel(alertTitle, alertMessage, {
			okButtonTitle: alertOkButtonTitle,
			okAction: showPrompt,
			cancelButtonTitle: alertDismissButtonTitle,
		}),
	);
}

const reportFailure = (error: unknown) => AnalyticsHelper.handleError('ReviewHelper', error);

const showPrompt = () => {
	storeReview.request().catch(reportFailure);
};

/** For travellers who want to rate: the store's prompt may not appear, and doesn't tell. */
const openStorePage = () => {
	links.open(APP_STORE_URL()).catch(reportFailure);
};

export const ReviewHelper = { mark, openStorePage };
