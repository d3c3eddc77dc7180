import { updateUserID } from '@/core/analytics/userAttributes';
import { Router } from '@/core/backend/Router';
import { publish, publishTogether } from '@/core/bus/bus';
import {
	type Departure,
	EVENTS_AUTH_DID_CHANGE,
	EVENTS_USER_DID_LEAVE,
} from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { messaging } from '@/core/notifications/messaging';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { saveAuthenticatedSessionToSecureStore } from '@/core/storage/secureSession';
import { requestLog } from '@/platform/requestLog';
import { updateUserInfo } from './deviceFacts';
import { GoogleSignInHelper } from './GoogleSignInHelper';
import { forgetRewardsSummary } from './rewardsSummary';
import { getEmail, isLoggedIn } from './signedInUser';
import type { UserPreferences } from './UserPreferences';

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

/** Whose session has expired. What they have begun waits for them until another account signs in. */
let absentee: { email?: string } | undefined;

function announceDeparture(reason: Departure): void {
	const wasLoggedIn = isLoggedIn();
	const isExpiry = reason === 'expired';
	if (wasLoggedIn || (absentee && !isExpiry)) publish(EVENTS_USER_DID_LEAVE, { reason });
	if (!isExpiry) absentee = undefined;
	else if (wasLoggedIn) absentee = { email: getEmail(true) || undefined };
}

/** All but the session itself. */
function forgetUser(): void {
	// The notified prices are found through the alerts, so they go first.
	LocalDataStorage.clearAllFavoritesLastNotificationPrice();
	LocalDataStorage.setUserCurrency(null);
	LocalDataStorage.setUserPreferences(null);
	LocalDataStorage.setHomeAirport();
	LocalDataStorage.setFavorites(null);
	LocalDataStorage.setBrazeUserID(null);
	LocalDataStorage.setSelectedPromoCode();
	forgetRewardsSummary();
	// It holds answers about the user.
	requestLog.setState({ requests: [] });
	publish(EVENTS_AUTH_DID_CHANGE);
}

const ignoreFailure = () => {};

/** Forgets the signed-in user on this device. Telling the backend and taking a new session are the caller's. */
export function logout(reason: Departure = 'signed-out'): void {
	publishTogether(() => {
		announceDeparture(reason);
		forgetUser();
		LocalDataStorage.setIsAccountActivated(false);
		LocalDataStorage.setIsLoggedInWithTarvolin(false);
		setAuthenticatedSessionID(undefined);
	});
	messaging().deleteToken().catch(ignoreFailure);
	GoogleSignInHelper.logoutIfNeeded().catch(ignoreFailure);
}

/**
 * The session is that of an account, which may have to be activated yet. `email` is what was typed: it stands in for
 * a record that couldn't be read.
 */
export function markSignedIn({
	isActivated,
	email = '',
}: {
	isActivated: boolean;
	email?: string;
}): void {
	publishTogether(() => {
		if (absentee && absentee.email !== (getEmail(true) || email)) announceDeparture('replaced');
		if (isActivated) absentee = undefined;
		LocalDataStorage.setIsAccountActivated(isActivated);
		LocalDataStorage.setIsLoggedInWithTarvolin(true);
	});
}

/** Keeps who the backend says is there. Mostly that is who was there before, and nothing is announced. */
export function keepUser(user: UserPreferences): void {
	publishTogether(() => {
		const isAnonymous = user.pseudo === true;
		if (isLoggedIn() && (isAnonymous || isAnother(user))) {
			announceDeparture(isAnonymous ? 'expired' : 'replaced');
			forgetUser();
		} else if (!user.activated) {
			announceDeparture('expired');
		}
		LocalDataStorage.setUserPreferences(user);
		if (isAnonymous) LocalDataStorage.setIsLoggedInWithTarvolin(false);
		else markSignedIn({ isActivated: user.activated ?? false });
	});
}

/** In a browser, another tab may have changed the session that all of them share. */
function isAnother({ user_id }: UserPreferences): boolean {
	const known = LocalDataStorage.getUserPreferences()?.user_id;
	return Boolean(known && user_id) && String(known) !== String(user_id);
}
