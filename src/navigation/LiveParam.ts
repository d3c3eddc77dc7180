/**
 * Carries a function or a view through a route's parameters. The navigation state is plain data
 * that may be written down (as an address, in a log); this shows nothing of what it holds.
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
