/** For `useSyncExternalStore`: reads anew what changes with the clock. */
export function everySecond(read: () => void) {
	const timer = setInterval(read, 1000);
	return () => clearInterval(timer);
}
