/** Moves an item to another place, in the list itself; the others close up. */
export function swapInArray(list: unknown[], from: number, to: number) {
	if (from in list) list.splice(to, 0, ...list.splice(from, 1));
}
