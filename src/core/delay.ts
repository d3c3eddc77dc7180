/** A step that hands its value on after a while: `request.then(delay(500))`. */
export const delay =
	(ms: number) =>
	<Value>(value: Value) =>
		new Promise<Value>((resolve) => setTimeout(resolve, ms, value));

/** Never ends once cancelled. */
export const pause = (ms: number, signal: AbortSignal) =>
	new Promise((resolve) => {
		const timer = setTimeout(resolve, ms);
		signal.addEventListener('abort', () => clearTimeout(timer));
	});
