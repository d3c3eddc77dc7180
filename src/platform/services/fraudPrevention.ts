/*
 * Gives browsers one fixed device id in place of the fraud service's.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { FraudPrevention } from '../contracts/OutsideServices';
import { journal } from '../journal';

export const fraudPrevention: FraudPrevention = {
	getDeviceId: async () => 'browser-device',
	async initialize() {
		// Journalled before the check, so that a start that fails leaves an entry too.
		journal.write('fraudPrevention', 'initialize');
		simulatedDevice.failIfTold('fraudPrevention');
	},
};
