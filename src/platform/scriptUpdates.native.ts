import { reloadAppAsync } from 'expo';
import type { ScriptUpdates } from './contracts/ScriptUpdates';
import { createRestarts } from './restarts';

const { restart, ...permission } = createRestarts(reloadAppAsync);

/** Bound to no update service yet, so that the app is always up to date; restarts work. */
export const scriptUpdates: ScriptUpdates = {
	async sync({ onStatus }) {
		onStatus('upToDate');
	},
	restart(when) {
		if (when === 'always') restart();
	},
	...permission,
	dropDownloads() {},
	getRunningUpdate: async () => null,
};
