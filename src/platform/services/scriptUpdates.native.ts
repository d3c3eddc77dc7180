import { reloadAppAsync, requireOptionalNativeModule } from 'expo';
import ExpoConstants from 'expo-constants';
import type { ExpoUpdatesModule } from 'expo-updates';
import type { RunningUpdate, ScriptUpdates } from '../contracts/ScriptUpdates';
import { createRestarts } from '../device/restarts';

/** Null in builds without an address for updates, and in development. */
function findUpdates() {
	const updates = requireOptionalNativeModule<ExpoUpdatesModule>('ExpoUpdates');
	if (!updates?.isEnabled) return null;
	if (!updates.isEmergencyLaunch) return updates;
	// The package found no scripts of the deployment that it follows, as after a tester has installed a
	// new version from the store. Until the next start it can't restart any either.
	updates.setUpdateRequestHeadersOverride(null);
	return null;
}
const updates = findUpdates();

const ownKey: string = ExpoConstants.expoConfig?.extra?.settings.updateKeys.production;

/** `scripts/update.mjs` writes it into the manifest, which Android passes as a text. */
function readRunningUpdate(): RunningUpdate | null {
	const manifest = updates?.manifest ?? JSON.parse(updates?.manifestString ?? '{}');
	return manifest.metadata ?? null;
}

/** The build already asks for its own deployment, so only testers override that. */
const follow = (key: string) =>
	updates?.setUpdateRequestHeadersOverride(key === ownKey ? null : { 'expo-channel-name': key });

/** Whether a restart starts other scripts. */
let isPending = false;

const { restart, restartAfterPause, ...permission } = createRestarts(() =>
	updates ? updates.reload(null) : reloadAppAsync(),
);

/** Updates from an owner's server: `docs/RELEASE.md` says what it answers. */
export const scriptUpdates: ScriptUpdates = {
	async sync({ deploymentKey = ownKey, install, minimumBackgroundTime = 0, onStatus, onProgress }) {
		if (!updates) return onStatus('upToDate');
		const runningKey = readRunningUpdate()?.deploymentKey ?? ownKey;
		let isLoaded = false;
		onStatus('checking');
		follow(deploymentKey);
		try {
			const { isAvailable } = await updates.checkForUpdateAsync();
			if (isAvailable) {
				onStatus('downloading');
				const progress = updates.addListener('Expo.nativeUpdatesStateChangeEvent', ({ context }) =>
					onProgress?.(context.downloadProgress, 1),
				);
				await updates.fetchUpdateAsync().finally(() => progress.remove());
				isLoaded = true;
			}
		} finally {
			// At a start, the package only takes scripts of the deployment that it last asked for. Without
			// any, it can't protect the app from an update that crashes.
			if (!isLoaded && runningKey !== deploymentKey) follow(ownKey);
		}
		// A tester who leaves a deployment goes back to the build's own scripts.
		isPending = isLoaded || (runningKey !== deploymentKey && runningKey !== ownKey);
		if (!isPending) return onStatus('upToDate');
		onStatus('installed');
		if (install === 'immediately') restart();
		if (install === 'onNextSuspend') restartAfterPause(minimumBackgroundTime);
	},
	restart(when) {
		if (when === 'always' || isPending) restart();
	},
	...permission,
	/** The package itself deletes old updates, and never starts one of another deployment. */
	dropDownloads() {},
	getRunningUpdate: async () => readRunningUpdate(),
};
