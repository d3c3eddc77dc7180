import type { FraudPrevention } from './contracts/FraudPrevention';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

export const fraudPrevention: FraudPrevention = {
	getDeviceId: async () => 'browser-device',
	async initialize() {
		journal.write('fraudPrevention', 'initialize');
		simulatedDevice.failIfTold('fraudPrevention');
	},
};
