/** A random number generator that gives the same numbers for the same seed. */
export class Seeded {
	private state = 2166136261;

	constructor(question: string) {
		for (let index = 0; index < question.length; index++) {
			this.state = Math.imul(this.state ^ question.charCodeAt(index), 16777619);
		}
	}

	/** The next number from 0 up to, but not including, 1. */
	next() {
		this.state = (this.state + 0x6d2b79f5) | 0;
		let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
		mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
		return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
	}

	between(low: number, high: number) {
		return low + this.next() * (high - low);
	}

	whole(low: number, high: number) {
		return Math.floor(this.between(low, high + 1));
	}

	chance(probability: number) {
		return this.next() < probability;
	}

	pick<Item>(items: readonly Item[]): Item {
		const item = items[Math.floor(this.next() * items.length)];
		if (item === undefined) throw new Error('Nothing to pick from');
		return item;
	}
}

/** Seeded by its arguments, so that repeated searches and tests see the same data. */
export const seeded = (...question: unknown[]) => new Seeded(question.join('|'));

/** Days between two turning points. */
const stretch = 9;

/**
 * A number for each day that stays close to the day before's, but over weeks covers the whole
 * range.
 */
export function drifting(date: string, low: number, high: number, ...question: unknown[]) {
	const position = Date.parse(date) / 86_400_000 / stretch;
	const turn = Math.floor(position);
	const way = position - turn;
	const [from, to] = [turn, turn + 1].map((at) => seeded(...question, at).between(low, high));
	return (from ?? low) + ((to ?? low) - (from ?? low)) * way * way * (3 - 2 * way);
}

/** Memoizes a function by key. Its results are never outdated: the demo's data doesn't change. */
export function remembered<Question extends unknown[], Answer>(
	keyOf: (...question: Question) => string,
	answer: (...question: Question) => Answer,
) {
	const answers = new Map<string, { answer: Answer }>();
	return (...question: Question): Answer => {
		const key = keyOf(...question);
		const known = answers.get(key) ?? { answer: answer(...question) };
		answers.set(key, known);
		return known.answer;
	};
}
