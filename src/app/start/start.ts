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
import { appearance } from '@/platform/appearance';
import { appState } from '@/platform/appState';
import { backButton } from '@/platform/backButton';
import { orientation } from '@/platform/orientation';
import { screenshots } from '@/platform/screenshots';
import { statusBar } from '@/platform/statusBar';
import { getLinking } from '../links/getLinking';
import { listenToPopupTopics } from '../popups/listenToPopupTopics';
import { emptyRequestCache } from '../requestCache';
import { sendReferrerCode, updateAdServicesAttribution } from './attribution';
import { createAppStateHandler } from './createAppStateHandler';
import { dropSecondTaps } from './dropSecondTaps';
import { MigrationHelper } from './MigrationHelper';
import { QuickActions } from './QuickActions';
import { useOpening } from './useOpening';

/** Brings up all that runs behind the screens. Returns the function that ends it. */
export function start(): () => void {
	const linking = getLinking(showPromotion);
	// In place before the user is remembered, which may announce a login.
	const stops = [...listen(), linking.subscribe()];
	let isOver = false;
	startServices();
	rememberUser()
		.then(linking.getInitialState)
		.then(async (initialState) => {
			if (isOver) return;
			applyColorScheme();
			// The screens wait for no service: each shows its own loading until there is a session.
			useOpening.setState({ initialState, isOnboarding: LocalDataStorage.shouldShowOnboarding() });
			await Promise.all([drawn(), User.getSessionID() || User.pseudoLogin()]);
			if (!isOver) stops.push(...didOpenSession());
		});
	return () => {
		isOver = true;
		for (const stop of stops) stop();
	};
}

/** Milliseconds in which the first screen has the connection for itself. */
const headStart = 200;

const drawn = () =>
	new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, headStart)));

/** Follows what happens to the session, the screen and the device. Returns what ends each of it. */
const listen = (): (() => void)[] => [
	// Before the screens hear of the new login state.
	subscribe(EVENTS_AUTH_DID_CHANGE, emptyRequestCache).cancel,
	listenToPopupTopics(),
	dropSecondTaps(),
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

/** Runs once the backend knows this device, or couldn't be asked. Returns what ends the listening that it begins. */
function didOpenSession(): (() => void)[] {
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

/** What the first screen doesn't wait for. */
function startServices(): void {
	statusBar.set({ content: 'light' });
	// Where a phone can't be held to one orientation, it turns.
	orientation.lock(DeviceProfile.isPad ? 'free' : 'portrait').catch(() => {});
	// After a failure the last known settings hold.
	Config.refreshRemoteValues().then(applyColorScheme, () => {});
	initializeForterAndGetDeviceId().catch((error) =>
		AnalyticsHelper.handleError('ForterSDK.init', error),
	);
	QuickActions.addQuickActionItems();
}

/** Reads what the device knows of its user. Never fails: whoever can't be remembered starts as a new user. */
async function rememberUser(): Promise<void> {
	try {
		await LocalDataStorage.init();
		await MigrationHelper.restorePersistedSession();
	} catch (error) {
		AnalyticsHelper.handleError('rememberUser', error);
	}
}

/** The app follows the device into the dark only where that is switched on. */
function applyColorScheme(): void {
	appearance.force(Config.getBooleanValue('isDarkModeEnabled') ? null : 'light');
}
