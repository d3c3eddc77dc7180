/*
 * Asks the simulated device at each access, instead of fixing both flags when the module loads.
 */
import type { LaunchProperties } from './contracts/AppState';
import { simulatedDevice } from './simulatedDevice';

export const launchProperties: LaunchProperties = {
	get isGMS() {
		return simulatedDevice.get('isGMS');
	},
	get isHeadless() {
		return simulatedDevice.get('isHeadless');
	},
};
