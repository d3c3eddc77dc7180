/** The part of the global object that is used here. Safari lacks `requestIdleCallback`. */
type Clock = Pick<typeof globalThis, 'setTimeout'> & {
	requestIdleCallback?: (action: () => void) => unknown;
};

export function whenIdle(action: () => void): void {
	const { requestIdleCallback }: Clock = globalThis;
	if (requestIdleCallback) requestIdleCallback(action);
	else setTimeout(action, 500);
}
