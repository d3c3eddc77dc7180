import { onlineManager } from '@tanstack/react-query';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { appState } from '@/platform/appState';
import { createAppStateHandler } from '../activity/createAppStateHandler';
import { sendReferrerCode } from '../attribution/sendReferrerCode';
import { updateAdServicesAttribution } from '../attribution/updateAdServicesAttribution';
import { QuickActions } from '../quickActions/QuickActions';

/** Runs once the backend knows this device, or couldn't be asked. Returns what ends the listening that it begins. */
export function didOpenSession(): (() => void)[] {
	const handleAppState = createAppStateHandler();
	// The user may have left the app already; then this waits for the return.
	handleAppState(appState.get());
	updateAdServicesAttribution().catch((error) =>
		AnalyticsHelper.handleError('updateAdServicesAttribution', error),
	);
	sendReferrerCode();
	return [
		onlineManager.subscribe((isOnline) => {
			if (!isOnline) return;
			// What a return asks for was asked in vain, the session of a first start too: this counts as another.
			handleAppState('inactive');
			handleAppState(appState.get());
		}),
		appState.subscribe(handleAppState),
		QuickActions.addQuickActionsListener(),
	];
}
