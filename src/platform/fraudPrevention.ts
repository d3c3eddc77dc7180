/*
 * Gives every browser the same device id. The start is journaled first, so a simulated failure
 * leaves an entry too.
 */
import type { FraudPrevention } from './contracts/OutsideServices';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

export const fraudPrevention: FraudPrevention = {
	getDeviceId: async () => 'browser-device',
	async initialize() {
		journal.write('fraudPrevention', 'initialize');
		simulatedDevice.failIfTold('fraudPrevention');
	},
};
