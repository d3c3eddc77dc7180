/*
 * Answers each fetch from the simulated device, journalling the call first so that failed fetches
 * are recorded too.
 */
import { createRemoteConfig } from './createRemoteConfig';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

export const remoteConfig = createRemoteConfig(async () => {
	journal.write('remoteConfig', 'fetchAndActivate');
	simulatedDevice.failIfTold('remoteConfig');
	return simulatedDevice.get('remoteValues');
});
