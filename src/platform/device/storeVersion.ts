/*
 * Plays the store in the browser: the installed version is fixed, and the simulated device names
 * the latest one or makes the lookup fail.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { StoreVersion } from '../contracts/AppStore';
import { journal } from '../journal';
import { isNewerVersion } from './isNewerVersion';

const installed = '1.0.0';

export const storeVersion: StoreVersion = {
	async getLatest() {
		journal.write('storeVersion', 'getLatest');
		simulatedDevice.failIfTold('storeVersion');
		// While no version is set, the latest one equals the installed one.
		return simulatedDevice.get('storeVersion') || installed;
	},
	needsUpdateTo: async (version) => isNewerVersion(version, installed),
};
