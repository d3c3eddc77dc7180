import { avoidGMS } from '@/core/device/avoidGMS';
import { remoteConfig } from '@/platform/remoteConfig';
import { firebaseDefaults } from './firebaseDefaults';

/** Registers the built-in values, so that reads work at once, then fetches fresh ones. */
export async function refreshRemoteValues(): Promise<void> {
	if (avoidGMS()) {
		return;
	}
	remoteConfig.setDefaults(firebaseDefaults);
	await remoteConfig.fetchAndActivate();
}
