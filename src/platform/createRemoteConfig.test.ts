/*
 * Runs the config against a stubbed fetch, reading values before and after it.
 */
import { createRemoteConfig } from './createRemoteConfig';

test('fetched values lie over the built-in ones, and an unknown name is false and empty', async () => {
	const config = createRemoteConfig(async () => ({ isOn: false, variant: 'popup' }));
	config.setDefaults({ isOn: true, variant: 'color', limit: 5 });
	expect([config.getBoolean('isOn'), config.getString('variant')]).toEqual([true, 'color']);
	await config.fetchAndActivate();
	expect([config.getBoolean('isOn'), config.getString('variant')]).toEqual([false, 'popup']);
	// The fetch brought no `limit`, so the default 5 still answers, turned into text by
	// `getString`.
	expect([config.getString('limit'), config.getString('who'), config.getBoolean('who')]).toEqual([
		'5',
		'',
		false,
	]);
});
