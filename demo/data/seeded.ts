/**
 * Numbers that look random but are always the same for the same question: searching a route again shows the same
 * flights, and a test can rely on them.
 */
export function seeded(...question: unknown[]) {
	let state = 2166136261;
	for (const character of question.join('|')) {
		state = Math.imul(state ^ character.charCodeAt(0), 16777619);
	}
	/** The next number from 0 up to, but not including, 1. */
	const next = () => {
		state = (state + 0x6d2b79f5) | 0;
		let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
		mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
		return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
	};
	const between = (low: number, high: number) => low + next() * (high - low);
	return {
		next,
		between,
		whole: (low: number, high: number) => Math.floor(between(low, high + 1)),
		chance: (probability: number) => next() < probability,
		pick: <Item>(items: readonly Item[]): Item => {
			const item = items[Math.floor(next() * items.length)];
			if (item === undefined) throw new Error('Nothing to pick from');
			return item;
		},
	};
}

export type Seeded = ReturnType<typeof seeded>;
