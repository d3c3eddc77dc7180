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
