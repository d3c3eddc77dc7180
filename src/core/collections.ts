import isEqual from 'fast-deep-equal';

/** The keys of a record whose fields are all known. */
export const typedObjectKeys = <Keys extends string>(record: Partial<Record<Keys, unknown>>) =>
	Object.keys(record) as Keys[];

/** Both lists, keeping the first item met for each key. */
export function unionBy<Item>(
	first: readonly Item[],
	second: readonly Item[],
	keyOf: (item: Item) => unknown,
) {
	const byKey = new Map<unknown, Item>();
	for (const item of [...first, ...second]) {
		const key = keyOf(item);
		if (!byKey.has(key)) byKey.set(key, item);
	}
	return [...byKey.values()];
}

/** Moves an item to another place, in the list itself; the others close up. */
export function swapInArray(list: unknown[], from: number, to: number) {
	if (from in list) list.splice(to, 0, ...list.splice(from, 1));
}

/** Deep equality of what two records say; their handlers are new at each drawing. */
export const isEqualWithObject = (a: object, b: object) =>
	isEqual(withoutFunctions(a), withoutFunctions(b));

const withoutFunctions = (record: object) =>
	Object.fromEntries(Object.entries(record).filter(([, value]) => typeof value !== 'function'));
