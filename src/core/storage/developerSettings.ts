/*
 * Offers stored overrides for development through getters and setters over checked settings. The
 * deployment id has a second way in, which skips the settings and asks the device, so it returns a
 * promise of undecoded text.
 */
import { asyncStore } from '@/platform/asyncStore';
import { isFlag, isText, recordOf, setting } from './setting';

/**
 * Shared by both ways of reading, which must use the same key.
 */
const APPCENTER_DEPLOYMENT_ID = 'APPCENTER_DEPLOYMENT_ID';

const serverAddress = setting('SERVER_ADDRESS', isText);
const deploymentId = setting(APPCENTER_DEPLOYMENT_ID, isText);
const configOverrides = setting('CONFIG_OVERRIDES', recordOf<Record<string, boolean>>());
const developerMode = setting('IS_DEVELOPER_MODE', isFlag);

export const developerSettings = {
	getServerAddress: () => serverAddress.get(),
	setServerAddress: serverAddress.set,
	getConfigOverrides: () => configOverrides.get(),
	setConfigOverrides: configOverrides.set,
	getIsDeveloperMode: developerMode.get,

	getAppCenterDeploymentId: () => deploymentId.get(),
	setAppCenterDeploymentId: deploymentId.set,
	/** As JSON text, straight from the device: updates are looked for before the settings are loaded. */
	getAppCenterDeploymentIdAsync: () => asyncStore.getItem(APPCENTER_DEPLOYMENT_ID),
};
