import { fastStore } from './fastStore';

const RESTARTED_AT = 'RESTARTED_AT';

/** Maximum duration of a restart in milliseconds. A later start was made by the user. */
const longest = 30_000;

const restartedAt = Number(fastStore.get(RESTARTED_AT));
if (restartedAt) fastStore.remove(RESTARTED_AT);

/**
 * Whether the app has just restarted its own scripts. The system then reports the link, message or
 * action that launched the app again, and it must be ignored.
 */
export const isRestart = Date.now() - restartedAt < longest;

/** Restarts the scripts by `reload`, but only while restarts are allowed. At first they aren't. */
export function createRestarts(reload: () => void) {
	let isAllowed = false;
	let isWanted = false;
	const restartIfAllowed = () => {
		if (!isWanted || !isAllowed) return;
		fastStore.set(RESTARTED_AT, String(Date.now()));
		reload();
	};
	return {
		restart() {
			isWanted = true;
			restartIfAllowed();
		},
		allowRestarts() {
			isAllowed = true;
			restartIfAllowed();
		},
		disallowRestarts() {
			isAllowed = false;
		},
	};
}
