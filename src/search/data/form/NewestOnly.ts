/** Look-ups by kind: one that begins or is given up ends the one before it, whose answer counts no more. */
export class NewestOnly<Kind> {
	#running = new Map<Kind, AbortController>();

	/** One that fails changes nothing: the user can still choose by hand. */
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
