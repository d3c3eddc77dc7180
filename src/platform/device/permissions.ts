/*
 * Answers permission checks from the simulated device and settles requests with the answer chosen
 * there. A request stores its answer, so later checks return it.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { PermissionName, PermissionStatus, Permissions } from '../contracts/Permissions';
import { journal } from '../journal';

const current = (name: PermissionName): PermissionStatus => {
	if (name === 'location') return simulatedDevice.get('locationPermission');
	// As in the native module, only iOS can have a tracking permission.
	return simulatedDevice.get('platform') === 'ios'
		? simulatedDevice.get('trackingPermission')
		: 'unavailable';
};

export const permissions: Permissions = {
	check: async (name) => current(name),
	async request(name) {
		// Only "denied" can still be asked about. Other statuses come back unchanged, without a
		// journal entry.
		if (current(name) !== 'denied') return current(name);
		const answer = simulatedDevice.get(name === 'location' ? 'locationAnswer' : 'trackingAnswer');
		journal.write('permissions', 'request', { name, answer });
		simulatedDevice.set(
			name === 'location' ? { locationPermission: answer } : { trackingPermission: answer },
		);
		return answer;
	},
};
