import { type StyleProp, StyleSheet, Switch, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { StyleHelper } from '../theme/Style';

interface Props {
	/** For screen readers. */
	label: string;
	value: boolean;
	onChange: (value: boolean) => void;
	disabled?: boolean;
	/** Colour of the track while the switch is on. */
	color?: string;
	style?: StyleProp<ViewStyle>;
	testID?: string;
}

/** The app's on/off switch. */
export const ToggleSwitch = ({
	label,
	value,
	onChange,
	disabled,
	color = Colors.lightBlueThree,
	style,
	testID,
}: Props) => (
	<Switch
		accessibilityLabel={label}
		disabled={disabled}
		ios_backgroundColor={Colors.whiteEleven_50}
		onValueChange={onChange}
		style={[styles.switch, style]}
		testID={testID}
		thumbColor={Colors.white}
		trackColor={{ false: Colors.whiteSix, true: color }}
		value={value}
		{...browserThumb}
	/>
);

/** Browsers have a separate thumb colour for a switch that is on. */
const browserThumb = { activeThumbColor: Colors.white };

const styles = StyleSheet.create({
	switch: {
		// Otherwise React Native puts it at the top of its row on iPhones.
		alignSelf: 'auto',
		marginHorizontal: 4,
		transform: [{ scale: StyleHelper.switchScale }],
	},
});
