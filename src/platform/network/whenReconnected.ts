import { network } from './network';

/** Calls `act` once, when the connection returns. The result ends the waiting. */
export function whenReconnected(act: () => void): () => void {
	// The first call reports the current state, not a change.
	let isChange = false;
	const stop = network.subscribe((isConnected) => {
		if (isChange && isConnected) {
			stop();
			act();
		}
		isChange = true;
	});
	return stop;
}

/** Waits these milliseconds, or less if the connection returns earlier. */
export function pauseUntilReconnected(longest: number): Promise<void> {
	return new Promise((resolve) => {
		const stop = whenReconnected(resolve);
		setTimeout(() => {
			stop();
			resolve();
		}, longest);
	});
}
