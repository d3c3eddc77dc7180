import { publish } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { messaging } from '@/core/notifications/messaging';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { GoogleSignInHelper } from './GoogleSignInHelper';
import { forgetRewardsSummary } from './rewardsSummary';
import { setAuthenticatedSessionID } from './setAuthenticatedSessionID';

const ignoreFailure = () => {};

/** Forgets the signed-in user on this device. Telling the backend and taking a new session are the caller's. */
export function logout(): void {
	// The notified prices are found through the alerts, so they go first.
	LocalDataStorage.clearAllFavoritesLastNotificationPrice();
	LocalDataStorage.setIsAccountActivated(false);
	LocalDataStorage.setIsLoggedInWithTarvolin(false);
	LocalDataStorage.setUserCurrency(null);
	LocalDataStorage.setUserPreferences(null);
	LocalDataStorage.setFavorites(null);
	LocalDataStorage.setBrazeUserID(null);
	setAuthenticatedSessionID(undefined);
	forgetRewardsSummary();
	messaging().deleteToken().catch(ignoreFailure);
	GoogleSignInHelper.logoutIfNeeded().catch(ignoreFailure);
	publish(EVENTS_AUTH_DID_CHANGE);
}
