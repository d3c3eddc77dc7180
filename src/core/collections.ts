import isEqual from 'fast-deep-equal';

/** `Object.keys` with the keys' type, for records without unknown keys. */
export const typedObjectKeys = <Keys extends string>(record: Partial<Record<Keys, unknown>>) =>
	Object.keys(record) as Keys[];

/** Joins both lists and keeps the first item of each key. */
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

/** Moves an item to another position. Changes the list in place. */
export function swapInArray(list: unknown[], from: number, to: number) {
	if (from in list) list.splice(to, 0, ...list.splice(from, 1));
}

/** Deep equality that ignores functions, which are new at each render. */
export const isEqualWithObject = (a: object, b: object) =>
	isEqual(withoutFunctions(a), withoutFunctions(b));

const withoutFunctions = (record: object) =>
	Object.fromEntries(Object.entries(record).filter(([, value]) => typeof value !== 'function'));
