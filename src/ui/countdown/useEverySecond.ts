import { useSyncExternalStore } from 'react';

/** Reads anew each second what depends on the clock. The view is drawn again only when that has changed. */
export const useEverySecond = <Value extends string | number>(read: () => Value) =>
	useSyncExternalStore(tick, read);

function tick(read: () => void) {
	const timer = setInterval(read, 1000);
	return () => clearInterval(timer);
}
