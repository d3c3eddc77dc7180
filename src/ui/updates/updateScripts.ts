import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { UpdateOptions } from '@/platform/contracts/ScriptUpdates';
import { scriptUpdates } from '@/platform/services/scriptUpdates';

/** Downloads an update of the JavaScript bundle, and installs it after a pause of the user. */
export async function updateScripts(listeners: Pick<UpdateOptions, 'onStatus' | 'onProgress'>) {
	const deploymentKey = await readChosenDeployment();
	try {
		await scriptUpdates.sync({
			...(deploymentKey
				? { deploymentKey, install: 'immediately' }
				: { install: 'onNextSuspend', minimumBackgroundTime: 30 }),
			...listeners,
		});
	} catch {
		// The next start tries again.
		listeners.onStatus('unknownError');
	}
}

/** The deployment that a developer has selected on this device. */
async function readChosenDeployment(): Promise<string | null> {
	try {
		const text = await LocalDataStorage.getAppCenterDeploymentIdAsync();
		return text === null ? null : String(JSON.parse(text));
	} catch (error) {
		AnalyticsHelper.handleError('CodePushWrapper', error);
		return null;
	}
}
