/*
 * Combines the simulated connection with the browser's own, and announces the result when either
 * changes.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { Connection, Network } from '../contracts/Network';
import { createSignal } from '../createSignal';

const changed = createSignal<Connection>();

const current = (): Connection => {
	const chosen = simulatedDevice.get('connection');
	// Null means unknown. A simulated "online" still gives false while the browser itself is
	// offline.
	return chosen === 'unknown' ? null : chosen === 'online' && navigator.onLine;
};
const announce = () => changed.emit(current());

addEventListener('online', announce);
addEventListener('offline', announce);
simulatedDevice.watch('connection', announce);

export const network: Network = {
	isConnected: async () => current(),
	subscribe(listener) {
		// Comes before any change: `whenReconnected` takes its first call for the current state
		// and ignores it.
		listener(current());
		return changed.subscribe(listener);
	},
};
