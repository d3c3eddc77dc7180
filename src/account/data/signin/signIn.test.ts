/*
 * Checks how signing in, registering, recovering and activating treat the backend's replies: which
 * message the user gets, which session remains and whether the user counts as signed in.
 * `Router.requestJSON` is replaced, and `answer` sets the reply for each operation, while `User`
 * and the storage are real. Each test therefore starts from a logout and an empty journal.
 */
import { Router } from '@/core/backend/Router';
import { serverFailure } from '@/core/backend/serverFailure.fixture';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { SignInCancelled } from '@/platform/contracts/SignInProviders';
import { journal } from '@/platform/journal';
import { signInProviders } from '@/platform/services/signInProviders';
import { resendCode, submitCode } from './activation';
import { signInWith } from './providers';
import { registerWithEmail, requestRecovery, signInWithEmail } from './signIn';

const requestJSON = jest.spyOn(Router, 'requestJSON');
const credentials = { email: 'ann@example.com', password: 'secret' };

/** Replies to each operation as given, or fails if an error is given. All others succeed. */
function answer(replies: Record<string, object>) {
	// Replaces the earlier implementation, so a second call of `answer` also drops the replies set
	// by the first.
	requestJSON.mockImplementation(async (type) => {
		const reply = replies[type] ?? { success: true };
		if (reply instanceof Error) throw reply;
		return reply;
	});
}

const session = { success: true, sessionId: "Ann's" };
const refusal = { success: false, message: 'Too many attempts' };

/** Simulates how the app reacts to a session that the backend doesn't know. */
const loseSession = () => {
	// Happens while the request is still running, so the caller finds its session gone when the
	// reply arrives.
	User.logout();
	return { success: false };
};

beforeEach(() => {
	answer({});
	User.logout();
	journal.clear();
});

// A refused registration shows the backend's reason if there is one. A refused sign-in hides it
// behind a general text. A reply without either a session or `success: true` counts as
// unconfirmed.
test.each([
	['a refused sign-in', signInWithEmail, refusal, 'Invalid email or password'],
	['a refused registration', registerWithEmail, refusal, 'Too many attempts'],
	['a silent refusal', registerWithEmail, { success: false }, 'Invalid email or password'],
	['a sign-in without a session', signInWithEmail, { success: true }, 'Something went wrong'],
	['a registration without one', registerWithEmail, { success: true }, 'Something went wrong'],
	['an unconfirmed sign-in', signInWithEmail, { sessionId: "Ann's" }, 'Something went wrong'],
])('%s rejects with the reason', async (_, send, reply, text) => {
	// This session must survive the failure, because the new one is taken only after the backend
	// has confirmed it.
	User.setAuthenticatedSessionID('anonymous');
	answer({ AUTH_LOGIN: reply, AUTH_REGISTER: reply });
	await expect(send(credentials)).rejects.toThrow(text);
	expect([User.isLoggedIn(), User.getSessionID()]).toEqual([false, 'anonymous']);
});

test.each([
	['a sign-in', () => signInWithEmail(credentials)],
	['a registration', () => registerWithEmail(credentials)],
	['a sign-in with a provider', () => signInWith('apple', () => {})],
	['a forgotten password', () => requestRecovery('ann@example.com')],
	['an activation', () => submitCode('activation', 'ann@example.com', '1234')],
	['a recovery', () => submitCode('recovery', 'ann@example.com', '1234')],
	['another code', () => resendCode('recovery', 'ann@example.com')],
])('%s tells a lost connection and a failing server from a refusal', async (_, attempt) => {
	// The dialog succeeds, so the failure comes from the request that follows it.
	jest.spyOn(signInProviders.apple, 'signIn').mockResolvedValue({ authorizationCode: 'proof' });
	for (const [error, text] of [
		[new Error('Network request failed'), /appears to be offline/],
		[serverFailure(), /^Server error/],
	] as const) {
		// Rejects every operation, including the user info that an activation may ask for after a
		// failed code.
		requestJSON.mockRejectedValue(error);
		await expect(attempt()).rejects.toThrow(text);
	}
	jest.mocked(console.warn).mockClear();
});

// In the last row the login reply has no `activated`, which counts as true, and the missing user
// info doesn't end the session.
test.each([
	['active', {}, { activated: true }, true],
	['yet to be activated', { activated: false }, { activated: false }, false],
	['active, although the user cannot be loaded', {}, undefined, true],
])('an account is %s', async (_, login, user, isActivated) => {
	answer({
		AUTH_LOGIN: { ...session, ...login },
		USER_INFO: user ? { success: true, code_length: 4, user } : new Error('Timeout'),
	});
	expect(await signInWithEmail(credentials)).toMatchObject({
		isActivated,
		email: 'ann@example.com',
	});
	// An account yet to be activated isn't logged in but keeps its session, since the activation
	// request carries only the code.
	expect([User.isLoggedIn(), User.getSessionID()]).toEqual([isActivated, "Ann's"]);
	jest.mocked(console.warn).mockClear();
});

test('a session that the backend refuses at once does not sign in', async () => {
	// The login and the recovery succeed with a session, which is then lost while the user's data
	// is loaded.
	requestJSON.mockImplementation(async (type) => (type === 'USER_INFO' ? loseSession() : session));
	await expect(signInWithEmail(credentials)).rejects.toThrow('Something went wrong');
	User.setAuthenticatedSessionID('anonymous');
	await expect(submitCode('recovery', 'ann@example.com', '1234')).rejects.toThrow(/went wrong/);
	expect(User.isLoggedIn()).toBe(false);
});

test('a code that is accepted after the user has left does not sign in', async () => {
	User.setAuthenticatedSessionID("Ann's");
	// The user leaves while the code is on its way, and the next session has begun when the reply
	// arrives. `submitCode` compares the sessions and rejects, although the code was accepted.
	requestJSON.mockImplementation(async (type) => {
		if (type === 'AUTH_ACTIVATE') {
			User.logout();
			LocalDataStorage.setSessionID('anonymous');
		}
		return { success: true, user: { pseudo: true } };
	});
	await expect(submitCode('activation', 'ann@example.com', '1234')).rejects.toThrow(/went wrong/);
	expect(User.isLoggedIn()).toBe(false);
});

// After a refused code the user is loaded again. If the account turns out to be active, the
// refusal is ignored. Otherwise, or if that can't be found out, the backend's reason is shown.
test.each([
	['active already', { success: true, user: { activated: true } }, undefined],
	['not active', { success: true, user: { activated: false } }, 'Too many attempts'],
	['unknown without a connection', new Error('Timeout'), 'Too many attempts'],
])('a refused code of an account that is %s', async (_, user, reason) => {
	// Leaves a session whose account still needs its code, which is where an activation starts.
	answer({ AUTH_LOGIN: { ...session, activated: false } });
	await signInWithEmail(credentials);
	answer({ AUTH_ACTIVATE: refusal, USER_INFO: user });
	const submission = submitCode('activation', 'ann@example.com', '1234');
	if (reason) await expect(submission).rejects.toThrow(reason);
	else await submission;
	expect(User.isLoggedIn()).toBe(!reason);
	jest.mocked(console.warn).mockClear();
});

// The reply to a recovery may lack a session id. The current session then belongs to the account
// and is kept.
test.each([
	['the current session', {}, 'anonymous'],
	['a new one', { sessionId: "Ann's" }, "Ann's"],
])('a recovered account continues with %s', async (_, reply, id) => {
	User.setAuthenticatedSessionID('anonymous');
	answer({ AUTH_ACCOUNT_RECOVERY: { success: true, ...reply } });
	await submitCode('recovery', 'ann@example.com', '1234');
	expect([User.isLoggedIn(), User.getSessionID()]).toEqual([true, id]);
});

test('a code typed with the digits of another keyboard is sent with 0 to 9', async () => {
	// The first two digits are wide ones, which the NFKC normalization turns into 5 and 6. The
	// Arabic 7 and the Devanagari 8 are left to `latinDigits`.
	await submitCode('recovery', 'ann@example.com', '５６٧८');
	expect(requestJSON).toHaveBeenCalledWith(
		'AUTH_ACCOUNT_RECOVERY',
		expect.objectContaining({ code: '5678' }),
	);
});

test('signing in as another user removes the data of the first', async () => {
	answer({ AUTH_LOGIN: session });
	await signInWithEmail(credentials);
	LocalDataStorage.setUserPreferences({ first_name: 'Ann' });
	// Watched only from here on, so the logout in `beforeEach` doesn't count.
	const logout = jest.spyOn(User, 'logout');

	// Bob's data can't be loaded, so the preferences are null only if Ann's were removed and not
	// merely overwritten.
	answer({ AUTH_LOGIN: { ...session, sessionId: "Bob's" }, USER_INFO: new Error('Timeout') });
	await signInWithEmail({ email: 'bob@example.com', password: 'secret' });

	expect(logout).toHaveBeenCalledTimes(1);
	expect([User.getSessionID(), User.getPreferences()]).toEqual(["Bob's", null]);
	jest.mocked(console.warn).mockClear();
});

// Closing Google's dialog is no error and gives undefined. TikTok doesn't tell a closed page from
// a failure, so the user gets a general message and no reason is reported.
test.each([
	['a closed dialog', 'google', new SignInCancelled(), undefined, 'canceled'],
	['a failure', 'google', new Error(), 'Invalid email or password', 'invalid credentials'],
	['a closed page', 'tiktok', new SignInCancelled(), 'Something went wrong', undefined],
] as const)('%s of a provider', async (_, provider, error, text, reason) => {
	const onProof = jest.fn();
	// Both providers fail alike, but only the one named in the row is asked.
	jest.spyOn(signInProviders.google, 'signIn').mockRejectedValue(error);
	jest.spyOn(signInProviders.tiktok, 'authorize').mockRejectedValue(error);
	const attempt = signInWith(provider, onProof);
	if (text) await expect(attempt).rejects.toThrow(text);
	else expect(await attempt).toBeUndefined();
	// `onProof` comes after a successful dialog, so it must not run here.
	expect(onProof).not.toHaveBeenCalled();
	// Spreading an undefined `reason` adds nothing, so the row for TikTok checks only the method
	// and the result.
	expect(journal.read('analytics', 'logEvent').at(-1)?.args).toMatchObject({
		params: { method: provider, result: 'fail', ...(reason && { reason }) },
	});
});

test('a sign-in with a provider needs a session from the backend', async () => {
	User.setAuthenticatedSessionID('anonymous');
	// The dialog succeeds, and the default reply confirms the login without a session id. The
	// sign-in must then fail and leave the anonymous session in place.
	jest.spyOn(signInProviders.google, 'signIn').mockResolvedValue();
	await expect(signInWith('google', () => {})).rejects.toThrow('Something went wrong');
	expect(User.getSessionID()).toBe('anonymous');
});
