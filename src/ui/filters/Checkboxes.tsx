import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useSteadyAction } from '@/navigation/useSteadyAction';
import { Button } from '../buttons/Button';
import { Checkbox, type CheckboxProps } from './Checkbox';

/** The options of a filter by their key: true for the selected ones. */
export type OptionMap = Readonly<Partial<Record<string, boolean>>>;

export const everyOption = (options: OptionMap, choice: (key: string) => boolean) =>
	Object.fromEntries(Object.keys(options).map((key) => [key, choice(key)]));

export interface CheckboxRow {
	name: string;
	label: string;
	checked: boolean;
}

/** One row for each option that has both a label and a value. */
function checkboxRows(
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

const COLLAPSED_ROWS = 7;

type RowExtras = Pick<CheckboxProps, 'description' | 'onInfoPress'>;

export interface CheckboxesProps extends Pick<CheckboxProps, 'showEmp' | 'checkmarkLocation'> {
	options: OptionMap;
	getLabel: (key: string) => string | undefined;
	/** Gets the options that change, with their new values. */
	onChange: (changes: Record<string, boolean>) => void;
	/** The rows to show, in this order. By default all, in the order of `options` or `sort`. */
	sortedOptionsKeys?: readonly string[];
	sort?: (one: CheckboxRow, other: CheckboxRow) => number;
	/** Every row gets a button that selects only this option. */
	showSingleSelectionButton?: boolean;
	/** Shows the list even with fewer than two options. */
	showAll?: boolean;
	/** Shows only the first rows of a long list until the user asks for more. */
	scrollable?: boolean;
	getExtraData?: (key: string) => RowExtras | undefined;
	_testID?: (key: string) => string;
}

/** Memoized with steady actions, because a list may have hundreds of rows and a tap changes one. */
const Row = memo(Checkbox);

/** The options of a filter with multiple choice. */
export function Checkboxes({
	options,
	getLabel,
	onChange,
	sortedOptionsKeys,
	sort,
	showSingleSelectionButton = false,
	showAll = false,
	scrollable = false,
	getExtraData,
	_testID,
	...look
}: CheckboxesProps) {
	const [isExpanded, setIsExpanded] = useState(false);
	const change = useSteadyAction((name: string, checked: boolean) => onChange({ [name]: checked }));
	const chooseOnly = useSteadyAction((only: string) =>
		onChange(everyOption(options, (key) => key === only)),
	);
	const rows = checkboxRows(options, getLabel, sortedOptionsKeys);
	if (sort && !sortedOptionsKeys) rows.sort(sort);
	if (rows.length < 2 && !showAll) return null;

	const isCollapsed = scrollable && !isExpanded && rows.length > COLLAPSED_ROWS;
	return (
		<>
			{(isCollapsed ? rows.slice(0, COLLAPSED_ROWS) : rows).map((row) => (
				<Row
					{...look}
					{...row}
					{...getExtraData?.(row.name)}
					key={row.name}
					_testID={_testID?.(row.name)}
					onChange={change}
					onOnly={showSingleSelectionButton ? chooseOnly : undefined}
				/>
			))}
			{isCollapsed && (
				<Button
					hasTransparentBackground
					onPress={() => setIsExpanded(true)}
					style={styles.showMore}
					text={LocalizedStrings.filters.showMore}
				/>
			)}
		</>
	);
}

const styles = StyleSheet.create({ showMore: { height: 44 } });
