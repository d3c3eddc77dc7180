/**
 * Hands each emitted value synchronously to the current subscribers, storing none.
 */
type Signal<Value> = {
	emit(value: Value): void;
	/** Returns the function that ends the subscription. */
	subscribe(listener: (value: Value) => void): () => void;
};

export function createSignal<Value>(): Signal<Value> {
	const listeners = new Map<symbol, (value: Value) => void>();
	return {
		emit(value) {
			// The copy means a listener removed during this round is still called.
			for (const listener of [...listeners.values()]) listener(value);
		},
		subscribe(listener) {
			// A fresh key lets the same function subscribe twice.
			const id = Symbol();
			listeners.set(id, listener);
			return () => {
				listeners.delete(id);
			};
		},
	};
}
