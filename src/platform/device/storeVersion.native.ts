/*
 * Asks Apple's public lookup for the newest version of the app, and compares a given version with
 * the installed one. `getLatest` rejects whenever it has no version to give, so callers must
 * handle that.
 */
import { applicationId, nativeApplicationVersion } from 'expo-application';
import { Platform } from 'react-native';
import type { StoreVersion } from '../contracts/AppStore';
import { isNewerVersion } from './isNewerVersion';

export const storeVersion: StoreVersion = {
	async getLatest() {
		// Google Play has no lookup for versions. Callers then offer the update without its version.
		if (Platform.OS !== 'ios') throw new Error('This store tells no versions.');
		const reply = await fetch(`https://itunes.apple.com/lookup?bundleId=${applicationId}`);
		const { results } = (await reply.json()) as { results?: readonly { version?: string }[] };
		const version = results?.[0]?.version;
		// An app unknown to the lookup gives an empty list, which ends here just like a missing
		// `results`.
		if (!version) throw new Error('The store does not know this app.');
		return version;
	},
	needsUpdateTo: async (version) => isNewerVersion(version, nativeApplicationVersion ?? '0'),
};
