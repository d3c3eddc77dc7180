import type { RealtimeLog } from '../contracts/OutsideServices';

/** No database is connected yet. Rejects, so that callers don't take the record for stored. */
export const realtimeLog: RealtimeLog = {
	async push() {
		throw new Error('No log database is bound to this build.');
	},
};
