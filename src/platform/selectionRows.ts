import type { SelectionListRow } from './contracts/SelectionList';

const nothing: SelectionListRow<''> = { value: '', label: '' };

/**
 * The rows as the platform's lists need them, and the one that is held. Lists always show some row as
 * chosen: while no row is held that is an empty one, or else the first row couldn't be chosen.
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
