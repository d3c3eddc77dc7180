/*
 * Answers with the simulated device's remoteValues in browsers. The fetch is journalled before the
 * check, so failed ones appear too.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { RemoteConfig } from '../contracts/OutsideServices';
import { journal } from '../journal';

export const remoteConfig: RemoteConfig = {
	async fetch() {
		journal.write('remoteConfig', 'fetch');
		simulatedDevice.failIfTold('remoteConfig');
		return simulatedDevice.get('remoteValues');
	},
};
