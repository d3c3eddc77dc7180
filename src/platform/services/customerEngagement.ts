/*
 * Stands in for the engagement service in browsers: calls go to the journal, and the launch link
 * comes from the simulated device.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { CustomerEngagement } from '../contracts/OutsideServices';
import { journal } from '../journal';

export const customerEngagement: CustomerEngagement = {
	start() {
		journal.write('customerEngagement', 'start');
	},
	setUserId(id) {
		journal.write('customerEngagement', 'setUserId', { id });
	},
	async getInitialUrl() {
		// A falsy setting becomes null, which means no link.
		return simulatedDevice.get('launchEngagementLink') || null;
	},
};
