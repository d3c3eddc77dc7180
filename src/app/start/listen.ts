import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { User } from '@/core/user/User';
import { navigationRef } from '@/navigation/navigationRef';
import { backButton } from '@/platform/backButton';
import { screenshots } from '@/platform/screenshots';
import { listenToPopupTopics } from '../popups/listenToPopupTopics';
import { emptyRequestCache } from '../requestCache';

/** Follows what happens to the session, the screen and the device. Returns what ends each of it. */
export const listen = (): (() => void)[] => [
	// Before the screens hear of the new login state.
	subscribe(EVENTS_AUTH_DID_CHANGE, emptyRequestCache).cancel,
	listenToPopupTopics(),
	NotificationHelper.onTokenRefresh(User.updateFcmToken),
	screenshots.onTaken(reportScreenshot),
	// On phones the navigation has done this before it gets here.
	backButton.subscribe(goBack),
];

function goBack(): boolean {
	if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
	navigationRef.goBack();
	return true;
}

function reportScreenshot() {
	const screen = navigationRef.isReady() && navigationRef.getCurrentRoute();
	if (screen) AnalyticsHelper.addScreenshotTakenEvent(screen.name);
}
