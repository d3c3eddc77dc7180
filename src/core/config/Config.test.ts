/*
 * Checks which source decides a value in `Config`: an override, then the switch's own source, then
 * the fetched remote value, then the built-in one. Values travel from the simulated device through
 * a real refresh into storage. Tests of a new start load the modules afresh, so that variables
 * kept in modules begin empty and stored values return through `init`.
 */
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { Config } from './Config';
import { DefaultDashboardSections } from './dashboardSections';

beforeEach(() => {
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
});

/**
 * Each fetch replaces the whole stored record, so a name left out here falls back to its built-in
 * value.
 */
async function fetchRemote(remoteValues: Record<string, string | boolean>) {
	simulatedDevice.set({ remoteValues });
	await Config.refreshRemoteValues();
}

test('an override wins over the stored feature, and can be left out', () => {
	LocalDataStorage.setBwtEnabled(true);
	LocalDataStorage.setConfigOverrides({ isBwtEnabled: false });

	// False is a real answer for `??`; only a missing override lets the stored true through.
	expect(Config.getBooleanValue('isBwtEnabled')).toBe(false);
	expect(Config.getBooleanValue('isBwtEnabled', false)).toBe(true);
});

test('a switch reads its own source only', async () => {
	await fetchRemote({ isTikTokEnabled: true, isNewsletterEnabled: false });

	// The fetched true isn't consulted, because the switch's own source already answers false.
	expect(Config.getBooleanValue('isTikTokEnabled')).toBe(false);
	expect(Config.getBooleanValue('isNewsletterEnabled')).toBe(false);
	expect(Config.getBooleanValue('isCarsSearchEnabled')).toBe(true);
});

test('remote values may be texts', async () => {
	// Texts are compared in lower case with a list of words for true: 'Yes' is on it, 'off' isn't
	// and so beats the built-in true.
	await fetchRemote({ isPaymentMethodsEnabled: 'Yes', isNewsletterEnabled: 'off' });

	expect(Config.getBooleanValue('isPaymentMethodsEnabled')).toBe(true);
	expect(Config.getBooleanValue('isNewsletterEnabled')).toBe(false);
});

test('the next start uses the fetched values, except the secret', async () => {
	// The refresh splits the bearer from the other values and keeps it in a module variable, which
	// the fresh modules below don't share.
	await fetchRemote({ dashboard: '[{"name":"shortcuts"}]', brazeAuthBearer: 'secret' });
	expect(Config.getBrazeAuthBearer()).toBe('secret');

	await jest.isolateModulesAsync(async () => {
		const { LocalDataStorage: memory } = await import('@/core/storage/LocalDataStorage');
		const { Config: next } = await import('./Config');
		await memory.init();
		expect(next.getDashboardSections()).toEqual([{ name: 'shortcuts' }]);
		expect(next.getBrazeAuthBearer()).toBe('');
	});
});

test('values fetched before the stored ones are read take precedence', async () => {
	await fetchRemote({ isStaysLabelEnabled: false });
	await jest.isolateModulesAsync(async () => {
		const { LocalDataStorage: memory } = await import('@/core/storage/LocalDataStorage');
		const { simulatedDevice: device } = await import('@/platform/browser/simulatedDevice');
		const { Config: next } = await import('./Config');
		device.set({ remoteValues: { isStaysLabelEnabled: true } });
		// Not awaited until the fetch is done, so the stored false may be read late and must not
		// replace the fetched true.
		const reading = memory.init();
		await next.refreshRemoteValues();
		await reading;
		expect(next.getBooleanValue('isStaysLabelEnabled')).toBe(true);
	});
});

test('what the remote settings lack is built in', async () => {
	await fetchRemote({ isStaysLabelEnabled: true });

	expect(Config.getBooleanValue('isNewsletterEnabled')).toBe(true);
	expect(Config.getATTPermissionVariant()).toBe('color');
	expect(Config.getBooleanValue('brazeAuthBearer')).toBe(false);
});

test('negative points end with the stored day in UTC', () => {
	// Still the evening of the 9th in New York.
	jest.useFakeTimers({ now: Date.parse('2025-03-10T02:00:00Z') });
	const isOnUntil = (date: string) => {
		LocalDataStorage.setTarvguesserDisableNegativatePointsDate(date);
		return Config.getBooleanValue('isTarvguesserNegativePointsEnabled');
	};

	expect(isOnUntil('2025-03-11')).toBe(true);
	// The 10th has already begun in UTC. Judged by the day in New York, this would still be true.
	expect(isOnUntil('2025-03-10')).toBe(false);
});

test('an unreadable dashboard setting is ignored', async () => {
	await fetchRemote({});
	expect(Config.getDashboardSections()).toEqual(DefaultDashboardSections);
	await fetchRemote({ dashboard: '[{"name":"shortcuts"},{"title":"?"}]' });
	// An entry without a name is dropped alone; the rest of the list stays.
	expect(Config.getDashboardSections()).toEqual([{ name: 'shortcuts' }]);
	await fetchRemote({ dashboard: 'banner_news' });
	// This text isn't JSON, and the result is undefined rather than the default sections.
	expect(Config.getDashboardSections()).toBeUndefined();
});
