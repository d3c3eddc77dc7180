/** Part of the global object; Safari doesn't have the second one. */
type Clock = Pick<typeof globalThis, 'setTimeout'> & {
	requestIdleCallback?: (action: () => void) => unknown;
};

/** Runs what can wait as soon as there is nothing else to do. */
export function whenIdle(action: () => void): void {
	const { requestIdleCallback }: Clock = globalThis;
	if (requestIdleCallback) requestIdleCallback(action);
	else setTimeout(action, 500);
}
