/**
 * Makes the browser's storage fail, either on access or on writing, and checks that settings can
 * still be changed and read.
 */
const throwing = (name: string) => () => {
	throw new DOMException(name, name);
};

test.each([
	[
		'forbids its store',
		() => jest.spyOn(window, 'localStorage', 'get').mockImplementation(throwing('SecurityError')),
	],
	[
		'has no room left',
		() =>
			jest.spyOn(Storage.prototype, 'setItem').mockImplementation(throwing('QuotaExceededError')),
	],
])('the app starts in a browser that %s', async (_, spoil) => {
	const spoilt = spoil();
	// `simulatedDevice` opens its storage and writes to it while it loads, so a fresh copy must
	// load after the spoiling.
	await jest.isolateModulesAsync(async () => {
		const { simulatedDevice } = await import('./simulatedDevice');
		const { fastStore } = await import('../storage/fastStore');
		simulatedDevice.set({ locale: 'de-DE' });
		expect(simulatedDevice.get('locale')).toBe('de-DE');
		expect(fastStore.get('LANGUAGE')).toBeUndefined();
	});
	spoilt.mockRestore();
});
