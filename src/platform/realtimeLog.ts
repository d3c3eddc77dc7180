/*
 * Writes records to the journal in place of a database.
 */
import type { RealtimeLog } from './contracts/OutsideServices';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

export const realtimeLog: RealtimeLog = {
	async push(path, record) {
		// Comes first: if it throws, the record isn't journalled.
		simulatedDevice.failIfTold('realtimeLog');
		journal.write('realtimeLog', 'push', { path, record });
	},
};
