import { Picker } from '@react-native-picker/picker';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { SelectionListProps } from '../contracts/SelectionList';
import { selectionRows } from './selectionRows';

/** The wheel of iOS, or Android's dialog, which opens from a field. */
export function SelectionList<Value extends string>({
	rows,
	value,
	label,
	onChange,
	isWheel,
	isDark,
	onOpen,
	ref,
	testID,
}: SelectionListProps<Value>) {
	const { find, held, offered } = selectionRows(rows, value);
	const choice = offered.find((row) => row.value === held)?.label ?? '';
	const list = useRef<Picker<string>>(null);
	useImperativeHandle(ref, () => ({ open: () => list.current?.focus() }));
	return (
		<Picker<string>
			// TalkBack reads the label in place of the choice, which some labels already name.
			accessibilityLabel={isWheel || label.includes(choice) ? label : `${label}: ${choice}`}
			mode="dialog"
			onFocus={onOpen}
			onValueChange={(picked) => {
				const chosen = find(picked);
				if (chosen !== undefined) onChange(chosen);
			}}
			prompt={label}
			ref={list}
			selectedValue={held}
			style={!isWheel && styles.cover}
			testID={testID}
		>
			{offered.map((row) => (
				<Picker.Item
					key={row.value}
					color={isWheel ? (isDark ? 'white' : 'black') : undefined}
					enabled={!row.isSeparator}
					label={row.label}
					value={row.value}
				/>
			))}
		</Picker>
	);
}

const styles = StyleSheet.create({
	// TalkBack skips views without any opacity.
	cover: { ...StyleSheet.absoluteFill, height: '100%', opacity: 0.01 },
});
