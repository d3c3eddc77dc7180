/** A step that hands its value on after a while: `request.then(delay(500))`. */
export const delay =
	(ms: number) =>
	<Value>(value: Value) =>
		new Promise<Value>((resolve) => setTimeout(resolve, ms, value));
