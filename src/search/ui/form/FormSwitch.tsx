import type { ReactNode } from 'react';
import { StyleSheet, Switch, View } from 'react-native';
import { Colors } from '@/ui/theme/Colors';
import { StyleHelper } from '@/ui/theme/Style';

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
		<Switch
			accessibilityLabel={label}
			ios_backgroundColor={Colors.whiteEleven_50}
			onValueChange={onChange}
			style={styles.switch}
			thumbColor={Colors.white}
			trackColor={{ false: Colors.whiteSix, true: Colors.lightBlueThree }}
			value={value}
			{...browserThumb}
		/>
	</View>
);

/** Browsers colour the thumb of a switch that is on apart. */
const browserThumb = { activeThumbColor: Colors.white };

const styles = StyleSheet.create({
	row: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 12,
		justifyContent: 'flex-end',
		minHeight: 32,
	},
	switch: { marginRight: 4, transform: [{ scale: StyleHelper.switchScale }] },
});
