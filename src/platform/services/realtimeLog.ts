/*
 * Journals log records in browsers in place of a database.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { RealtimeLog } from '../contracts/OutsideServices';
import { journal } from '../journal';

export const realtimeLog: RealtimeLog = {
	async push(path, record) {
		// Comes first, so that a push that fails leaves no record in the journal.
		simulatedDevice.failIfTold('realtimeLog');
		journal.write('realtimeLog', 'push', { path, record });
	},
};
