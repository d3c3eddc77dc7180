import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { acceptReply } from '@/core/backend/ApiResponse';
import { outageText } from '@/core/backend/backendErrors';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { numberOf, textOf } from '@/core/backend/sentValues';
import { Constants } from '@/core/constants/Constants';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import type { UserInfoResponse } from '@/core/user/userInfo';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { leaveSession } from './leaveSession';

// The functions below that sign in reject with a message for the user.

export type Credentials = {
	email: string;
	password: string;
	/** Proves that a person signs in; only sent if the captcha is required. */
	captchaToken?: string;
};

type AuthResponse = {
	sessionId: string;
	/** Absent for accounts that never had to be activated. */
	activated: boolean;
	currency_code: string;
	currency_rate: number;
};

/**
 * The result of a sign-in. If the account isn't activated yet, the user must enter a code first.
 */
export type SignedIn = { email: string; isActivated: boolean; codeLength?: number };

const refused = { reason: 'response.success is false' };

/** The reply doesn't refuse the sign-in, but it doesn't confirm it with a session either. */
export class MissingSession extends Error {
	override message = LocalizedStrings.errors.somethingWentWrong;
}

/** Signs in or registers on the backend, which must confirm it and send a session. */
export async function authenticate(
	type: 'AUTH_LOGIN' | 'AUTH_REGISTER',
	credentials: FormRecord,
): Promise<Partial<AuthResponse>> {
	const reply = acceptReply(await Router.requestJSON<AuthResponse>(type, credentials));
	const sessionId = textOf(reply.sessionId);
	if (reply.success !== true || !sessionId) throw new MissingSession();
	return { ...reply, sessionId, currency_code: textOf(reply.currency_code) };
}

async function sendForm(
	type: 'AUTH_LOGIN' | 'AUTH_REGISTER',
	{ email: id, password, captchaToken: captcha }: Credentials,
) {
	const report = (parameters: object, result: string) =>
		AnalyticsHelper.addTapButtonEvent(
			type === 'AUTH_LOGIN' ? 'login' : 'signup',
			'Auth',
			{ method: 'email', ...parameters },
			result,
		);
	try {
		const reply = await authenticate(type, { id, password, captcha });
		report({}, 'ok');
		return reply;
	} catch (error) {
		report(refused, 'fail');
		throw error;
	}
}

export async function signInWithEmail(credentials: Credentials): Promise<SignedIn> {
	const reply = await sendForm('AUTH_LOGIN', credentials).catch((error) => {
		if (error instanceof MissingSession) throw error;
		// Hides the backend's reason, which could reveal that the address has an account.
		throw new Error(outageText(error) ?? LocalizedStrings.auth.invalidEmailOrPassword);
	});
	AnalyticsHelper.addLoginEvent('email');
	takeSession(reply, credentials.email);
	if (reply.currency_code) User.setCurrency(reply.currency_code, reply.currency_rate);
	return enter(reply, credentials.email);
}

export async function registerWithEmail(credentials: Credentials): Promise<SignedIn> {
	const reply = await sendForm('AUTH_REGISTER', credentials).catch((error) => {
		const { invalidEmailOrPassword } = LocalizedStrings.auth;
		throw new Error(
			outageText(error) ?? Router.printableErrorMessage(error, invalidEmailOrPassword),
		);
	});
	AnalyticsHelper.addSignUpEvent();
	takeSession(reply);
	return enter(reply, credentials.email);
}

/**
 * Switches to the new user's session. The backend's cookie has already changed. `email` is the typed
 * address.
 */
export function takeSession({ sessionId }: Partial<AuthResponse>, email?: string): void {
	// Remove the data of an earlier user, even if that account was never activated. A user who signs
	// in again keeps open checkouts.
	if (LocalDataStorage.getIsLoggedInWithTarvolin()) {
		User.logout(email && email === User.getEmail(true) ? 'expired' : 'replaced');
	}
	LocalDataStorage.setUserPreferences(null);
	User.setAuthenticatedSessionID(sessionId);
}

/** Loads the new user's data. A refusal ends the new session, a missing reply doesn't. */
export async function readNewUser(): Promise<UserInfoResponse> {
	const isSameSession = watchSession();
	const info = await User.fetchUserInfo();
	if (info.isRefused && isSameSession()) await leaveSession('expired');
	// The session was refused, or it ended because the user left before activating the account.
	if (!isSameSession()) throw new Error(LocalizedStrings.errors.somethingWentWrong);
	return info;
}

/** Completes the sign-in, even if the user's data can't be loaded. */
export async function enter(
	{ activated = true }: Partial<AuthResponse>,
	email = '',
): Promise<SignedIn> {
	const { code_length: codeLength } = await readNewUser();
	User.markSignedIn({ isActivated: activated, email });
	return { email, isActivated: User.isActivated(), codeLength };
}

/** Requests a code for a user who has forgotten the password. Returns its number of digits. */
export async function requestRecovery(userString: string): Promise<number> {
	try {
		const reply = await Router.requestJSON<{ code_length: number }>('AUTH_ACCOUNT_RECOVERY', {
			userString,
		});
		acceptReply(reply, { mustConfirm: true });
		AnalyticsHelper.addTapButtonEvent('forget_password', 'Auth', undefined, 'ok');
		return numberOf(reply.code_length) ?? Constants.DEFAULT_ACTIVATION_CODE_LENGTH;
	} catch (error) {
		AnalyticsHelper.addTapButtonEvent('forget_password', 'Auth', refused, 'fail');
		throw new Error(outageText(error) ?? LocalizedStrings.rewards.incorrectEmail);
	}
}
