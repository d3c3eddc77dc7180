/*
 * Checks both ways of linking an account, with the backend, the TikTok sign-in and the user info
 * replaced by spies. A real subscription to the bus counts the session changes that are published.
 * `draw` renders a hook on a cache filled beforehand and tells which queries the hook has marked
 * as outdated, so that a test can compare the request, the event and the invalidation.
 */
import { cache, WithCache } from '@test/renderScreen';
import { renderHook } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { SignInCancelled } from '@/platform/contracts/SignInProviders';
import { signInProviders } from '@/platform/services/signInProviders';
import { notifyOnLinkedStateChange, useTikTokAuthData } from './linkState';
import { useTikTokFallbackLinkUserAPI } from './tikTokFallback';

const requestJSON = jest.spyOn(Router, 'requestJSON');
const authorize = jest.spyOn(signInProviders.tiktok, 'authorize');
const fetchUserInfo = jest.spyOn(User, 'fetchUserInfo');
const didChange = jest.fn();
subscribe(EVENTS_AUTH_DID_CHANGE, didChange);

// Clearing the mocks drops their calls but keeps their replies, so the defaults are set again here
// after tests that make `authorize` reject. `requestJSON` has no default: a test that reaches it
// sets its own reply.
beforeEach(() => {
	LocalDataStorage.setUserPreferences({ is_tiktok_linked: false });
	jest.clearAllMocks();
	authorize.mockResolvedValue({ code: 'code', codeVerifier: 'verifier' });
	fetchUserInfo.mockResolvedValue({ success: true, user: { is_tiktok_linked: true } });
});

/**
 * For tests that provoke a failure on purpose. Needs `console.warn` to be a mock already.
 */
const forgetWarnings = () => jest.mocked(console.warn).mockClear();

// The preference saved before the action is false. A reply without a user gives undefined, which
// differs from false, so the unknown state is published as well.
test.each([
	['linked now', { success: true, user: { is_tiktok_linked: true } }, 1],
	['as before', { success: true, user: { is_tiktok_linked: false } }, 0],
	['unknown', { success: false }, 1],
])('publishes a change of the session if the account is %s', async (_, info, times) => {
	fetchUserInfo.mockResolvedValue(info);
	expect(await notifyOnLinkedStateChange(async () => true)).toBe(true);
	expect(didChange).toHaveBeenCalledTimes(times);
});

function draw<Result>(hook: () => Result) {
	// The `false` in the first key shows that invalidating by the prefix `TIKTOK_SPONSORED` is
	// enough. `DEALS` has to stay untouched.
	for (const key of [['TIKTOK_SPONSORED', false], ['TIKTOK_FALLBACK'], ['DEALS']]) {
		cache.setQueryData(key, {});
	}
	// Nothing observes these queries, so they are not fetched again and stay marked. The names
	// come in the order in which the queries entered the cache, not in that of the invalidation.
	const outdated = () =>
		cache
			.getQueryCache()
			.getAll()
			.filter((query) => query.state.isInvalidated)
			.map(({ queryKey }) => queryKey[0]);
	return { result: renderHook(hook, { wrapper: WithCache }).result, outdated };
}

describe('signing in at TikTok', () => {
	test('links the account, even if the screen has closed', async () => {
		requestJSON.mockResolvedValue({ success: true });
		const { result, outdated } = draw(useTikTokAuthData);
		await result.current.refreshAuthData();
		expect(requestJSON).toHaveBeenCalledWith('TIKTOK', {
			context: 'app',
			code: 'code',
			code_verifier: 'verifier',
		});
		expect(didChange).toHaveBeenCalledTimes(1);
		expect(outdated()).toEqual(['TIKTOK_SPONSORED']);
	});

	// Cancelling makes `signIn` resolve to false, which also skips the request for the user info.
	test('sends nothing and does not fail when cancelled', async () => {
		authorize.mockRejectedValue(new SignInCancelled());
		const { result } = draw(useTikTokAuthData);
		await result.current.refreshAuthData();
		expect(requestJSON).not.toHaveBeenCalled();
		expect(fetchUserInfo).not.toHaveBeenCalled();
	});

	test('does not show the text of technical errors', async () => {
		authorize.mockRejectedValue(new Error('E_SDK_21'));
		const { result } = draw(useTikTokAuthData);
		await expect(result.current.refreshAuthData()).rejects.toThrow(/^$/);
		forgetWarnings();
	});
});

// The third column is the message of the error: undefined if the name was linked, and empty if the
// request failed without a text for the user.
test.each([
	['accepted', { success: true }, undefined, ['TIKTOK_SPONSORED', 'TIKTOK_FALLBACK']],
	['refused', { success: false, reason: 'Taken.' }, 'Taken.', []],
	['lost on its way', {}, '', []],
])('a name that is %s', async (_, reply, reason, outdatedKeys) => {
	requestJSON.mockResolvedValue(reply);
	const { result, outdated } = draw(useTikTokFallbackLinkUserAPI);
	const failure = await result.current.mutateAsync({ username: 'ann' }).then(
		() => undefined,
		(error) => error.message,
	);
	expect(failure).toBe(reason);
	expect(outdated()).toEqual(outdatedKeys);
	forgetWarnings();
});
