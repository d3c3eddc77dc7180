import { avoidGMS } from '@/core/device/avoidGMS';
import { remoteConfig } from '@/platform/remoteConfig';

/** Fetches the remote settings; until then, and after a failure, the last known or built-in ones hold. */
export async function refreshRemoteValues(): Promise<void> {
	if (!avoidGMS()) await remoteConfig.fetchAndActivate();
}
