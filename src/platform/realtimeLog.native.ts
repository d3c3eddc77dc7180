import type { RealtimeLog } from './contracts/RealtimeLog';

/** Bound to no database yet: it says so rather than losing the record. */
export const realtimeLog: RealtimeLog = {
	async push() {
		throw new Error('No log database is bound to this build.');
	},
};
