/*
 * Plays an update in browsers. sync goes through the statuses of a download and keeps the result
 * in pending. A restart writes pending to the store before it reloads the page, because memory is
 * lost then and getRunningUpdate reads only the store. Restarts go through createRestarts, whose
 * methods for permission are passed on to callers.
 */
import { createBrowserStore } from '../browser/createBrowserStore';
import { simulatedDevice } from '../browser/simulatedDevice';
import type { RunningUpdate, ScriptUpdates } from '../contracts/ScriptUpdates';
import { createRestarts } from '../device/restarts';
import { journal } from '../journal';

const totalBytes = 2_000_000;
const steps = 20;
const stepTime = 100;

const store = createBrowserStore('script-update');

let pending: RunningUpdate | null = null;

const { restart, restartAfterPause, ...permission } = createRestarts(() => {
	journal.write('scriptUpdates', 'restarted');
	if (pending) store.set('running', JSON.stringify(pending));
	location.reload();
});

/**
 * Simulates a download of two seconds when the device panel offers an update. A restart reloads the
 * page.
 */
export const scriptUpdates: ScriptUpdates = {
	async sync({ deploymentKey, install, minimumBackgroundTime = 0, onStatus, onProgress }) {
		journal.write('scriptUpdates', 'sync', { install });
		onStatus('checking');
		// A told failure is a status here, and the promise still resolves.
		if (simulatedDevice.get('failing').includes('scriptUpdates')) return onStatus('unknownError');
		if (simulatedDevice.get('scriptUpdate') === 'none') return onStatus('upToDate');
		onStatus('downloading');
		for (let step = 1; step <= steps; step++) {
			await new Promise((resolve) => setTimeout(resolve, stepTime));
			// Each step adds 2,000,000 / 20 = 100,000 bytes, so step 1 reports 100,000 and step 20
			// the total.
			onProgress?.((totalBytes / steps) * step, totalBytes);
		}
		pending = {
			deploymentKey: deploymentKey ?? '',
			label: 'v1',
			description: 'An update from the device panel',
		};
		// Uses up the offer, so that the next sync says 'upToDate' unless a new one is made.
		simulatedDevice.set({ scriptUpdate: 'none' });
		onStatus('installed');
		if (install === 'immediately') restart();
		if (install === 'onNextSuspend') restartAfterPause(minimumBackgroundTime);
	},
	restart(when) {
		journal.write('scriptUpdates', 'restart', { when });
		// Without a pending update, only 'always' restarts.
		if (when === 'always' || pending) restart();
	},
	...permission,
	dropDownloads() {
		journal.write('scriptUpdates', 'dropDownloads');
		// A restart after this leaves the stored running update as it was.
		pending = null;
	},
	async getRunningUpdate() {
		const running = store.get('running');
		return running ? JSON.parse(running) : null;
	},
};
