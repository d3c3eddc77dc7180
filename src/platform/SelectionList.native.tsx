/*
 * Shows the rows in the system's picker, either as a visible wheel or as an unseen layer over a
 * field that the parent draws.
 */
import { Picker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';
import type { SelectionListProps } from './contracts/SelectionList';

/** The wheel of iOS, or the dialog that Android opens from a field. */
export function SelectionList<Value extends string>({
	rows,
	value,
	label,
	onChange,
	isWheel,
	onOpen,
	testID,
}: SelectionListProps<Value>) {
	return (
		<Picker<Value>
			accessibilityLabel={label}
			mode="dialog"
			onFocus={onOpen}
			onValueChange={onChange}
			selectedValue={value}
			style={!isWheel && styles.cover}
			testID={testID}
		>
			{rows.map((row) => (
				<Picker.Item
					key={row.value}
					color={isWheel ? 'black' : undefined}
					label={row.label}
					value={row.value}
				/>
			))}
		</Picker>
	);
}

/**
 * On Android a view with opacity 0 still takes touches, so a tap on the parent's field lands here
 * and opens the dialog.
 */
const styles = StyleSheet.create({
	cover: { ...StyleSheet.absoluteFill, height: '100%', opacity: 0 },
});
