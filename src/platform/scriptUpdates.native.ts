import { reloadAppAsync } from 'expo';
import type { ScriptUpdates } from './contracts/ScriptUpdates';

let areRestartsAllowed = true;
let isRestartWanted = false;

const restartIfAllowed = () => {
	if (isRestartWanted && areRestartsAllowed) reloadAppAsync();
};

/** Bound to no update service yet, so that the app is always up to date; restarts work. */
export const scriptUpdates: ScriptUpdates = {
	async sync({ onStatus }) {
		onStatus('upToDate');
	},
	restart(when) {
		if (when === 'onlyIfUpdateIsPending') return;
		isRestartWanted = true;
		restartIfAllowed();
	},
	allowRestarts() {
		areRestartsAllowed = true;
		restartIfAllowed();
	},
	disallowRestarts() {
		areRestartsAllowed = false;
	},
	dropDownloads() {},
	getRunningUpdate: async () => null,
};
