import { fastStore } from './fastStore';

const RESTARTED_AT = 'RESTARTED_AT';

/** Milliseconds that a restart takes at most. Whoever opens a link later has ended the app in between. */
const longest = 30_000;

const restartedAt = Number(fastStore.get(RESTARTED_AT));
if (restartedAt) fastStore.remove(RESTARTED_AT);

/**
 * The app itself has started its scripts anew. Systems then name the same link, message or action once
 * more that had launched it, and it has been followed already.
 */
export const isRestart = Date.now() - restartedAt < longest;

/** Restarts the scripts by `reload`, but only while that disturbs nobody: not before it is first allowed. */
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
