/**
 * Passes a function or component through route parameters. The navigation state may be written to
 * an address or a log, and this hides the value there.
 */
export class LiveParam<Value> {
	readonly #value: Value;

	constructor(value: Value) {
		this.#value = value;
	}

	get value(): Value {
		return this.#value;
	}
}
