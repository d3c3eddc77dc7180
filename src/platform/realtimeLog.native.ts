import type { RealtimeLog } from './contracts/OutsideServices';

/** Bound to no database yet: it says so rather than losing the record. */
export const realtimeLog: RealtimeLog = {
	async push() {
		throw new Error('No log database is bound to this build.');
	},
};
