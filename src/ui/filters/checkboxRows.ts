import type { OptionMap } from './OptionMap';

export interface CheckboxRow {
	name: string;
	label: string;
	checked: boolean;
}

/** One row for each option that has both a label and a value. */
export function checkboxRows(
	options: OptionMap,
	getLabel: (key: string) => string | undefined,
	order: readonly string[] = Object.keys(options),
): CheckboxRow[] {
	return order.flatMap((name) => {
		const label = getLabel(name);
		const checked = options[name];
		return label && checked !== undefined ? { name, label, checked } : [];
	});
}
