import { buildSettings } from '@/core/constants/buildSettings';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

/**
 * Scheme and host. Read for every request, so that a change in the developer settings applies at
 * once.
 */
export function backendAddress(): string {
	const { webSiteOrigin, isMaestroTest } = buildSettings;
	return (!isMaestroTest && LocalDataStorage.getServerAddress()) || webSiteOrigin;
}
