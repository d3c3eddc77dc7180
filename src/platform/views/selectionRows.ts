import type { SelectionListRow } from '../contracts/SelectionList';

const nothing: SelectionListRow<''> = { value: '', label: '' };

/**
 * The rows for the platform's list and the selected one. Such lists always show a row as selected.
 * Without a selection, an empty row is added, so that the first one can be chosen.
 */
export function selectionRows<Value extends string>(
	rows: readonly SelectionListRow<Value>[],
	value?: Value | null,
) {
	const find = (wanted: string) =>
		rows.find((row) => row.value === wanted && !row.isSeparator)?.value;
	const held = value ? find(value) : undefined;
	return { find, held: held ?? nothing.value, offered: held ? rows : [nothing, ...rows] };
}
