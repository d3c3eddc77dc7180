import { updateUserID } from '@/core/analytics/userAttributes';
import { Router } from '@/core/backend/Router';
import { publish, publishTogether } from '@/core/bus/bus';
import {
	EVENTS_AUTH_DID_CHANGE,
	EVENTS_USER_DID_LEAVE,
	type LeaveReason,
} from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { messaging } from '@/core/notifications/messaging';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { saveAuthenticatedSessionToSecureStore } from '@/core/storage/secureSession';
import { requestLog } from '@/platform/network/requestLog';
import { updateUserInfo } from './deviceFacts';
import { GoogleSignInHelper } from './GoogleSignInHelper';
import { forgetRewardsSummary } from './rewardsSummary';
import { getEmail, isLoggedIn } from './signedInUser';
import type { UserPreferences } from './UserPreferences';

let running: AbortController | undefined;

/** A slow anonymous login must not replace the session of a user who has signed in meanwhile. */
function cancelPseudoLogin(): void {
	running?.abort();
}

/**
 * Starts an anonymous session, for which all other requests wait. Never rejects: after a failure,
 * the next return to the app tries again. Doesn't change the secure store, since a session that
 * couldn't be read at this start may be readable at the next.
 */
export function pseudoLogin(): Promise<void> {
	cancelPseudoLogin();
	const login = requestAnonymousSession();
	Router.holdRequests(login);
	return login;
}

async function requestAnonymousSession(): Promise<void> {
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

/** Sets the session of a signed-in user, or removes the session without an id. */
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

/**
 * The user whose session has expired. Their unfinished work is kept until another account signs in.
 */
let expiredUser: { email?: string } | undefined;

function announceLeaving(reason: LeaveReason): void {
	const wasLoggedIn = isLoggedIn();
	const isExpiry = reason === 'expired';
	if (wasLoggedIn || (expiredUser && !isExpiry)) {
		if (!isExpiry) LocalDataStorage.setUnansweredBookings();
		publish(EVENTS_USER_DID_LEAVE, { reason });
	}
	if (!isExpiry) expiredUser = undefined;
	else if (wasLoggedIn) expiredUser = { email: getEmail(true) || undefined };
}

/** Removes all user data except the session itself. */
function forgetUser(): void {
	// Must run first: the notified prices are found through the stored alerts.
	LocalDataStorage.clearAllFavoritesLastNotificationPrice();
	LocalDataStorage.setUserCurrency(null);
	LocalDataStorage.setUserPreferences(null);
	LocalDataStorage.setHomeAirport();
	LocalDataStorage.setFavorites(null);
	LocalDataStorage.setBrazeUserID(null);
	LocalDataStorage.setSelectedPromoCode();
	forgetRewardsSummary();
	// The request log contains replies with user data.
	requestLog.setState({ requests: [] });
	publish(EVENTS_AUTH_DID_CHANGE);
}

const ignoreFailure = () => {};

/**
 * Removes the signed-in user from this device. The caller informs the backend and starts a new
 * session.
 */
export function logout(reason: LeaveReason = 'signed-out'): void {
	publishTogether(() => {
		announceLeaving(reason);
		forgetUser();
		LocalDataStorage.setIsAccountActivated(false);
		LocalDataStorage.setIsLoggedInWithTarvolin(false);
		setAuthenticatedSessionID(undefined);
	});
	messaging().deleteToken().catch(ignoreFailure);
	GoogleSignInHelper.logoutIfNeeded().catch(ignoreFailure);
}

/**
 * Marks the session as one of an account, which may not be activated yet. `email` is the typed
 * address, used when the user record couldn't be read.
 */
export function markSignedIn({
	isActivated,
	email = '',
}: {
	isActivated: boolean;
	email?: string;
}): void {
	publishTogether(() => {
		if (expiredUser && expiredUser.email !== (getEmail(true) || email)) announceLeaving('replaced');
		if (isActivated) expiredUser = undefined;
		LocalDataStorage.setIsAccountActivated(isActivated);
		LocalDataStorage.setIsLoggedInWithTarvolin(true);
	});
}

/**
 * Stores the user record from the backend. Publishes events only if the user or login state
 * changed.
 */
export function keepUser(user: UserPreferences): void {
	publishTogether(() => {
		const isAnonymous = user.pseudo === true;
		if (isLoggedIn() && (isAnonymous || isAnother(user))) {
			announceLeaving(isAnonymous ? 'expired' : 'replaced');
			forgetUser();
		} else if (!user.activated) {
			announceLeaving('expired');
		}
		// After a sign-in whose record couldn't be read, open screens wait for the name.
		const isFirstRecord = !isAnonymous && !LocalDataStorage.getUserPreferences();
		LocalDataStorage.setUserPreferences(user);
		if (isFirstRecord) publish(EVENTS_AUTH_DID_CHANGE);
		if (isAnonymous) LocalDataStorage.setIsLoggedInWithTarvolin(false);
		else markSignedIn({ isActivated: user.activated ?? false });
	});
}

/** In a browser, another tab may have changed the shared session. */
function isAnother({ user_id }: UserPreferences): boolean {
	const known = LocalDataStorage.getUserPreferences()?.user_id;
	return Boolean(known && user_id) && String(known) !== String(user_id);
}
