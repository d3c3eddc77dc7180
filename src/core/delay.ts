/** Delays a promise's value: `request.then(delay(500))`. */
export const delay =
	(ms: number) =>
	<Value>(value: Value) =>
		new Promise<Value>((resolve) => setTimeout(resolve, ms, value));

/** Never resolves once the signal is aborted. */
export const pause = (ms: number, signal: AbortSignal) =>
	new Promise((resolve) => {
		const timer = setTimeout(resolve, ms);
		signal.addEventListener('abort', () => clearTimeout(timer));
	});
