/*
 * Reports the store's latest version as set on the simulated device, and compares versions with
 * the installed one.
 */
import type { StoreVersion } from './contracts/AppStore';
import { isNewerVersion } from './isNewerVersion';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

const installed = '1.0.0';

export const storeVersion: StoreVersion = {
	async getLatest() {
		journal.write('storeVersion', 'getLatest');
		simulatedDevice.failIfTold('storeVersion');
		// Without a setting, the store offers what is installed, 1.0.0.
		return simulatedDevice.get('storeVersion') || installed;
	},
	needsUpdateTo: async (version) => isNewerVersion(version, installed),
};
