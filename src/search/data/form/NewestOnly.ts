/**
 * Runs one look-up of each kind at a time: a new one, or `cancel`, discards the reply of the last.
 */
export class NewestOnly<Kind> {
	#running = new Map<Kind, AbortController>();

	/** Failures are ignored: the user can still choose by hand. */
	async find<Answer>(
		kind: Kind,
		ask: (signal: AbortSignal) => Promise<Answer | undefined>,
		take: (answer: Answer) => void,
	): Promise<void> {
		this.cancel(kind);
		const running = new AbortController();
		this.#running.set(kind, running);
		const answer = await ask(running.signal).catch(() => undefined);
		if (answer !== undefined && !running.signal.aborted) take(answer);
	}

	cancel(...kinds: Kind[]) {
		for (const kind of kinds) this.#running.get(kind)?.abort();
	}

	cancelAll() {
		this.cancel(...this.#running.keys());
	}
}
