import { onlineManager } from '@tanstack/react-query';
import { showPromotion } from '@/account/ui/promotions/showPromotion';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { subscribe } from '@/core/bus/bus';
import { Config } from '@/core/config/Config';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { initializeForterAndGetDeviceId } from '@/core/tracking/initializeForterAndGetDeviceId';
import { User } from '@/core/user/User';
import { navigationRef } from '@/navigation/navigation';
import { appState } from '@/platform/device/appState';
import { appearance } from '@/platform/screen/appearance';
import { backButton } from '@/platform/screen/backButton';
import { orientation } from '@/platform/screen/orientation';
import { screenshots } from '@/platform/screen/screenshots';
import { statusBar } from '@/platform/screen/statusBar';
import { getLinking } from '../links/getLinking';
import { listenToPopupTopics } from '../popups/listenToPopupTopics';
import { emptyRequestCache } from '../requestCache';
import { sendReferrerCode, updateAdServicesAttribution } from './attribution';
import { createAppStateHandler } from './createAppStateHandler';
import { dropSecondTaps } from './dropSecondTaps';
import { MigrationHelper } from './MigrationHelper';
import { QuickActions } from './QuickActions';
import { useOpening } from './useOpening';

/** Starts everything that runs in the background. Returns a function that stops it. */
export function start(): () => void {
	const linking = getLinking(showPromotion);
	// Subscribe before the user is restored, which may send a login event.
	const stops = [...listen(), linking.subscribe()];
	let isOver = false;
	startServices();
	rememberUser()
		.then(linking.getInitialState)
		.then(async (initialState) => {
			if (isOver) return;
			applyColorScheme();
			// Screens don't wait for services: each shows its own loading state until there is a session.
			useOpening.setState({ initialState, isOnboarding: LocalDataStorage.shouldShowOnboarding() });
			await Promise.all([drawn(), User.getSessionID() || User.pseudoLogin()]);
			if (!isOver) stops.push(...didOpenSession());
		});
	return () => {
		isOver = true;
		for (const stop of stops) stop();
	};
}

/** Milliseconds in which only the first screen sends requests. */
const headStart = 200;

const drawn = () =>
	new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, headStart)));

/**
 * Subscribes to events of the session, the navigation and the device. Returns the unsubscribe
 * functions.
 */
const listen = (): (() => void)[] => [
	// Has to run before the screens get the new login state.
	subscribe(EVENTS_AUTH_DID_CHANGE, emptyRequestCache).cancel,
	subscribe(EVENTS_AUTH_DID_CHANGE, AnalyticsHelper.updateUserAttributes).cancel,
	listenToPopupTopics(),
	dropSecondTaps(),
	NotificationHelper.onTokenRefresh(User.updateFcmToken),
	screenshots.onTaken(reportScreenshot),
	// On phones the navigation library has already handled the back button by itself.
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

/** Runs after the first session request, even if it has failed. Returns unsubscribe functions. */
function didOpenSession(): (() => void)[] {
	const handleAppState = createAppStateHandler();
	// If the user has already left the app, this waits for the return.
	handleAppState(appState.get());
	updateAdServicesAttribution().catch((error) =>
		AnalyticsHelper.handleError('updateAdServicesAttribution', error),
	);
	sendReferrerCode();
	return [
		onlineManager.subscribe((isOnline) => {
			if (!isOnline) return;
			// Repeat the requests that failed while offline, even the one for a first session, as if the
			// app came to the front.
			handleAppState('inactive');
			handleAppState(appState.get());
		}),
		appState.subscribe(handleAppState),
		QuickActions.addQuickActionsListener(),
	];
}

/** Services that the first screen doesn't wait for. */
function startServices(): void {
	statusBar.set({ content: 'light' });
	// Devices that don't support locking keep rotating.
	orientation.lock(DeviceProfile.isPad ? 'free' : 'portrait').catch(() => {});
	// After a failure the last stored settings apply.
	Config.refreshRemoteValues().then(applyColorScheme, () => {});
	initializeForterAndGetDeviceId().catch((error) =>
		AnalyticsHelper.handleError('ForterSDK.init', error),
	);
	QuickActions.addQuickActionItems();
}

/**
 * Restores the user from the device's storage. Never fails: if it can't be read, the app starts for
 * a new user.
 */
async function rememberUser(): Promise<void> {
	try {
		await LocalDataStorage.init();
		await MigrationHelper.restorePersistedSession();
	} catch (error) {
		AnalyticsHelper.handleError('rememberUser', error);
	}
}

/** The app follows the device's dark mode only if this is switched on. */
function applyColorScheme(): void {
	appearance.force(Config.getBooleanValue('isDarkModeEnabled') ? null : 'light');
}
