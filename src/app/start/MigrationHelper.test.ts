/*
 * Checks how a stored session is restored at the start and handed over to the web site, with
 * http.send mocked as the backend. restorePersistedSession signs the user in from storage at once;
 * outside iOS it also starts a redirect request, the handover, which later requests wait for.
 * Until that has succeeded, a refusal by the backend doesn't end the session. The order of the
 * URLs in sent is the main evidence.
 */
import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import type { HttpReply } from '@/platform/contracts/Network';
import { journal } from '@/platform/journal';
import { http } from '@/platform/network/http';
import { secureStore } from '@/platform/storage/secureStore';
import { systemSettings } from '@/platform/storage/systemSettings';
import { requestCache } from '../requestCache';
import { MigrationHelper } from './MigrationHelper';

const send = jest.spyOn(http, 'send');
const oldSession = jest.spyOn(systemSettings, 'get');
const forgetOldSession = jest.spyOn(systemSettings, 'remove');

Router.setUser(User);

beforeEach(async () => {
	jest.clearAllMocks();
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
	await secureStore.removeItem('tarvolin_session_id');
	journal.clear();
	// Requests fail unless a test provides a reply, so each test starts as if offline.
	send.mockRejectedValue(new Error('Network request failed'));
	oldSession.mockReturnValue(null);
});

const keepSession = (id: string) => secureStore.setItem('tarvolin_session_id', id);

const site = location.origin;
const handOver = `redirect.php?session=abc&next=${encodeURIComponent(site)}`;
/**
 * Without the common prefix, the lists of requests can be compared with short names.
 */
const sent = () => send.mock.calls.map(([url]) => url.replace(`${site}/api/`, ''));

const answer = (body = ''): HttpReply => ({
	status: 200,
	statusText: '',
	url: site,
	headers: new Headers(),
	text: async () => body,
});

const noSession = answer(
	'{"success":false,"message":"sessionId is required but it doesn\'t exist."}',
);

/** Reads the user, and returns whether the session is still valid. */
async function readUser() {
	await User.fetchUserInfo();
	return User.getSessionID() === 'abc' && User.isLoggedIn();
}

test('a stored session signs the user in at once; requests wait until the web site has it', async () => {
	await keepSession('abc');
	let end = (_: HttpReply) => {};
	// The handover stays open until the test calls end, which allows a look at the requests in
	// between.
	send.mockReturnValueOnce(new Promise((resolve) => (end = resolve)));

	expect(await MigrationHelper.restorePersistedSession()).toBe(true);
	expect([User.getSessionID(), User.isLoggedIn(), User.isActivated()]).toEqual(['abc', true, true]);
	expect(LocalDataStorage.shouldShowOnboarding()).toBe(false);

	const reading = readUser();
	// One turn of the event loop gives the reading time to send its request, if it didn't wait.
	await new Promise((resolve) => setTimeout(resolve));
	expect(sent()).toEqual([handOver]);
	send.mockResolvedValue(answer('{"success":true}'));
	end(answer());
	expect(await reading).toBe(true);
	expect(sent()).toEqual([handOver, 'user_info.php']);
});

test('a session that the web site does not have yet survives a refusal; then everything is loaded again', async () => {
	await keepSession('abc');
	requestCache.setQueryData(['bookings'], "A stranger's");
	send.mockRejectedValueOnce(new Error('Network request failed'));
	await MigrationHelper.restorePersistedSession();

	// The connection is back, but this attempt ends after the request that runs at the same time.
	send.mockImplementation(async (url) => {
		if (url.includes('redirect')) return answer();
		// The mock has already recorded the current call, so the last entry is dropped before the
		// search for an earlier one.
		const isFirst = !sent().slice(0, -1).includes('user_info.php');
		return isFirst
			? noSession
			: answer('{"success":true,"user":{"first_name":"Ann","activated":true},"alerts":[]}');
	});
	expect(await readUser()).toBe(true);
	await new Promise((resolve) => setTimeout(resolve));
	const alerts = 'price_alerts.php?ignoreEnabled=true';
	// The first handover failed at the start, and the reading begins the second. The first
	// user_info.php is refused, but as the handover has succeeded by then, it is repeated, and the
	// alerts follow.
	expect(sent()).toEqual([handOver, handOver, 'user_info.php', 'user_info.php', alerts]);
	expect(User.getRealname()).toBe('Ann');
	// Data loaded before the web site knew the session may belong to nobody or somebody else, so
	// it is dropped.
	expect(requestCache.getQueryData(['bookings'])).toBeUndefined();

	// Now that the web site has the session, the same refusal is final: the user is signed out
	// without a third handover.
	send.mockResolvedValue(noSession);
	expect(await readUser()).toBe(false);
	expect(sent().filter((url) => url === handOver)).toHaveLength(2);
	expect(console.warn).toHaveBeenCalledWith(expect.stringContaining('_saveSessionID'));
	jest.mocked(console.warn).mockClear();
});

test('a web site that does not answer delays requests for three seconds, once', async () => {
	await keepSession('abc');
	jest.useFakeTimers();
	const hung = new Promise<HttpReply>(() => {});
	send.mockImplementation(async (url) => (url.includes('redirect') ? hung : noSession));
	await MigrationHelper.restorePersistedSession();

	const first = readUser();
	// At 2,900 ms the request still waits; the remaining 100 ms complete the three seconds.
	await jest.advanceTimersByTimeAsync(2_900);
	expect(sent()).toEqual([handOver]);
	await jest.advanceTimersByTimeAsync(100);
	expect(await first).toBe(true);
	// The clock doesn't advance here, so this would hang if the second reading waited, too. The
	// session survives both refusals, as the handover is still open.
	expect(await readUser()).toBe(true);
	expect(sent()).toEqual([handOver, 'user_info.php', 'user_info.php']);

	// Signing out cancels the transfer of the session.
	User.logout();
	expect(send.mock.calls[0]?.[1].signal?.aborted).toBe(true);
	jest.useRealTimers();
});

test.each([
	['the older version alone', '', 'old', 'old'],
	['both places', 'new', 'old', 'new'],
])('on iOS the session of %s is read once and becomes a cookie', async (_, kept, old, taken) => {
	// On iOS the cookie takes the place of the handover, so no request is sent. A session in the
	// secure store wins over the older one, which is removed in both cases.
	jest.replaceProperty(DeviceProfile, 'isIOS', true);
	if (kept) await keepSession(kept);
	oldSession.mockReturnValue(old);

	expect(await MigrationHelper.restorePersistedSession()).toBe(true);
	expect(User.getSessionID()).toBe(taken);
	expect(forgetOldSession).toHaveBeenCalledTimes(1);
	expect(document.cookie).toContain(`session=${taken}`);
	expect(send).not.toHaveBeenCalled();
});

test('without a session nothing changes', async () => {
	expect(await MigrationHelper.restorePersistedSession()).toBe(false);
	expect(User.isLoggedIn()).toBe(false);
	expect(LocalDataStorage.shouldShowOnboarding()).toBe(true);
});
