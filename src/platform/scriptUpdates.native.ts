import { reloadAppAsync } from 'expo';
import type { ScriptUpdates } from './contracts/ScriptUpdates';
import { createRestarts } from './restarts';

const { restart, ...permission } = createRestarts(reloadAppAsync);

/** No update service is connected yet, so the app always counts as up to date. Restarts work. */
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
