import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { http } from '@/platform/http';
import { journal } from '@/platform/journal';
import { secureStore } from '@/platform/secureStore';
import { simulatedDevice } from '@/platform/simulatedDevice';
import { systemSettings } from '@/platform/systemSettings';
import { MigrationHelper } from './MigrationHelper';

const send = jest.spyOn(http, 'send');
const oldSession = jest.spyOn(systemSettings, 'get');
const forgetOldSession = jest.spyOn(systemSettings, 'remove');

beforeEach(async () => {
	jest.clearAllMocks();
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
	await secureStore.removeItem('tarvolin_session_id');
	journal.clear();
	send.mockRejectedValue(new Error('Network request failed'));
	oldSession.mockReturnValue(null);
});

const keepSession = (id: string) => secureStore.setItem('tarvolin_session_id', id);

test('a kept session signs the user in at once; requests wait until the web site knows it, or cannot be told', async () => {
	await keepSession('abc');
	let fail = (_: Error) => {};
	send.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));

	expect(await MigrationHelper.restorePersistedSession()).toBe(true);
	expect([User.getSessionID(), User.isLoggedIn(), User.isActivated()]).toEqual(['abc', true, true]);
	expect(LocalDataStorage.shouldShowOnboarding()).toBe(false);

	const reading = Router.request('USER_INFO').catch(() => {});
	const sent = () => send.mock.calls.map(([url]) => url.replace(`${location.origin}/api/`, ''));
	const handOver = `redirect.php?session=abc&next=${encodeURIComponent(location.origin)}`;
	await new Promise((resolve) => setTimeout(resolve));
	expect(sent()).toEqual([handOver]);
	fail(new Error('Network request failed'));
	await reading;
	expect(sent()).toEqual([handOver, 'user_info.php']);
	expect(console.warn).toHaveBeenCalledWith(expect.stringContaining('_saveSessionID'));
	jest.mocked(console.warn).mockClear();
});

test.each([
	['the older version alone', '', 'old', 'old'],
	['both places', 'new', 'old', 'new'],
])('on iOS the session of %s is taken once and becomes a cookie', async (_, kept, old, taken) => {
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
