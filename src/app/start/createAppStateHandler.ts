import { showUnclaimedPromotion } from '@/account/ui/promotions/showPromotion';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { flagOf } from '@/core/backend/sentValues';
import { Config } from '@/core/config/Config';
import { type ConfigResponse, ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocationObserver } from '@/core/location/LocationObserver';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import type { UserInfoResponse } from '@/core/user/userInfo';
import type { AppState } from '@/platform/contracts/AppState';
import { whenUncovered } from '@/platform/screen/aboveApp';
import { statusBar } from '@/platform/screen/statusBar';
import { Colors } from '@/ui/theme/Colors';
import { getTheme } from '@/ui/theme/theme';
import { openInnerModal } from '../navigators/whenTabsAreOpen';
import { offerStoreUpdate } from './offerStoreUpdate';
import { QuickActions } from './QuickActions';

/**
 * Updates data when the app comes to the front or leaves it. The start counts as coming to the
 * front.
 */
export function createAppStateHandler() {
	let last: AppState = 'background';
	const comeBack = () => {
		didBecomeActive();
		if (last !== 'active') refreshUser();
		last = 'active';
	};
	return (state: AppState) => {
		if (state === 'active') {
			// The replies may open or close screens, and with them the page on which somebody pays.
			whenUncovered(comeBack);
			return;
		}
		if (state === 'background') {
			QuickActions.addQuickActionItemsFavorites(LocalDataStorage.getFavorites());
		}
		last = state;
	};
}

function didBecomeActive() {
	if (DeviceProfile.isAndroid) {
		statusBar.set({ background: getTheme() === 'light' ? Colors.lightNavyTwo : Colors.marine });
	}
	ConfigUpdateHelper.refreshIfNeeded().then(didRefreshFeatures);
	LocationObserver.refreshIfNeeded().catch((error) =>
		AnalyticsHelper.handleError('LocationObserver', error),
	);
}

/** Also runs after a failed refresh: the stored features are still valid. */
function didRefreshFeatures(reply?: ConfigResponse) {
	offerStoreUpdate();
	User.updateBrazeID();
	if (DeviceProfile.isIOS && !LocalDataStorage.getBrazeUserID()) renewPushPermission();
	const isOffered = flagOf(reply?.features?.unclaimed_hotel_promo_code);
	if (isOffered && Config.getBooleanValue('isPromotionsScreenEnabled')) showUnclaimedPromotion();
}

/** iOS only returns the push token in reply to this request. It doesn't show the question again. */
async function renewPushPermission() {
	if (await NotificationHelper.hasPushPermission()) NotificationHelper.requestPushPermission();
}

/** The session may have ended, or the account changed, while the app was in the background. */
async function refreshUser(): Promise<void> {
	if (!User.getSessionID()) {
		await User.pseudoLogin();
		if (User.getSessionID()) await User.fetchUserInfo();
		return;
	}
	User.updateUserInfoIfNeeded();
	// `fetchUserInfo` signs out users whose account isn't activated, so check this first.
	const wasLoggedIn = User.isLoggedIn();
	const isSameSession = watchSession();
	const reply = await User.fetchUserInfo();
	const isSameUser = wasLoggedIn && isSameSession();
	if (reply.success && isSameUser && !User.isActivated()) askToActivate(reply);
	AnalyticsHelper.updateUserAttributes();
}

function askToActivate({ code_length: codeLength, user }: UserInfoResponse) {
	openInnerModal('ActivateAccount', { codeLength, email: user?.email ?? undefined });
}
