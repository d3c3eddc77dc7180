import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '@/ui/forms/ToggleSwitch';

type Props = {
	label: string;
	value: boolean;
	onChange: () => void;
	/** The label as it is drawn. */
	children: ReactNode;
};

/** A choice at the right end of a form's row. */
export const FormSwitch = ({ label, value, onChange, children }: Props) => (
	<View style={styles.row}>
		{children}
		<ToggleSwitch label={label} onChange={onChange} value={value} />
	</View>
);

const styles = StyleSheet.create({
	row: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 12,
		justifyContent: 'flex-end',
		minHeight: 32,
	},
});
