import { fastStore } from '../storage/fastStore';
import { appState } from './appState';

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

/**
 * Milliseconds until a link that brought the app back has opened its page, which forbids restarts.
 * One in the same moment would lose the link.
 */
const timeForLinks = 1000;

/** Restarts the scripts by `reload`, but only while restarts are allowed. At first they aren't. */
export function createRestarts(reload: () => void) {
	let isAllowed = false;
	let isWanted = false;
	const restartIfAllowed = () => {
		if (!isWanted || !isAllowed) return;
		fastStore.set(RESTARTED_AT, String(Date.now()));
		reload();
	};
	const restart = () => {
		isWanted = true;
		restartIfAllowed();
	};
	return {
		restart,
		/** Restarts when the app comes back after this many seconds or more in the background. */
		restartAfterPause(seconds: number) {
			let leftAt = Number.POSITIVE_INFINITY;
			appState.subscribe((state) => {
				if (state === 'background') leftAt = Date.now();
				if (state !== 'active') return;
				if (Date.now() - leftAt >= seconds * 1000) setTimeout(restart, timeForLinks);
				leftAt = Number.POSITIVE_INFINITY;
			});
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
