/*
 * Reads both properties from the simulated device at each access, so later changes to it count.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { LaunchProperties } from '../contracts/AppState';

export const launchProperties: LaunchProperties = {
	get isGMS() {
		return simulatedDevice.get('isGMS');
	},
	get isHeadless() {
		return simulatedDevice.get('isHeadless');
	},
};
