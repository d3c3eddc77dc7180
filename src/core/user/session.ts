import { updateUserID } from '@/core/analytics/userAttributes';
import { Router } from '@/core/backend/Router';
import { publish } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { messaging } from '@/core/notifications/messaging';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { saveAuthenticatedSessionToSecureStore } from '@/core/storage/secureSession';
import { requestLog } from '@/platform/requestLog';
import { GoogleSignInHelper } from './GoogleSignInHelper';
import { forgetRewardsSummary } from './rewardsSummary';
import { updateUserInfo } from './userInfo';

let running: AbortController | undefined;

/** A slow anonymous login must not replace the session of someone who has signed in meanwhile. */
function cancelPseudoLogin(): void {
	running?.abort();
}

/**
 * Takes an anonymous session. Never fails: without one, the next return to the app tries again.
 * The secure store stays as it is: what couldn't be read there at this start may be read at the next.
 */
export async function pseudoLogin(): Promise<void> {
	cancelPseudoLogin();
	const request = new AbortController();
	running = request;
	try {
		const reply = await Router.requestJSON<{ sessionId: string }>(
			'AUTH_PSEUDO_LOGIN',
			undefined,
			request.signal,
		);
		if (reply.success && !request.signal.aborted) {
			LocalDataStorage.setSessionID(reply.sessionId);
			updateUserID();
			updateUserInfo();
		}
	} catch (error) {
		reportError('RequestType.AUTH_PSEUDO_LOGIN', error);
	}
}

/** Takes the session of a signed-in user; without one, the device has no session at all. */
export function setAuthenticatedSessionID(id?: string): void {
	cancelPseudoLogin();
	Router.cancelHandOver();
	if (id) {
		LocalDataStorage.setAuthenticatedSessionID(id);
	} else {
		LocalDataStorage.setSessionID(null);
	}
	updateUserID();
	saveAuthenticatedSessionToSecureStore(id);
}

const ignoreFailure = () => {};

/** Forgets the signed-in user on this device. Telling the backend and taking a new session are the caller's. */
export function logout(): void {
	// The notified prices are found through the alerts, so they go first.
	LocalDataStorage.clearAllFavoritesLastNotificationPrice();
	LocalDataStorage.setIsAccountActivated(false);
	LocalDataStorage.setIsLoggedInWithTarvolin(false);
	LocalDataStorage.setUserCurrency(null);
	LocalDataStorage.setUserPreferences(null);
	LocalDataStorage.setHomeAirport();
	LocalDataStorage.setFavorites(null);
	LocalDataStorage.setBrazeUserID(null);
	setAuthenticatedSessionID(undefined);
	forgetRewardsSummary();
	// It holds answers about the user.
	requestLog.setState({ requests: [] });
	messaging().deleteToken().catch(ignoreFailure);
	GoogleSignInHelper.logoutIfNeeded().catch(ignoreFailure);
	publish(EVENTS_AUTH_DID_CHANGE);
}
