import DateTimePicker, { type DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Pressable, StyleSheet } from 'react-native';
import type { TimePickerProps } from '../contracts/SelectionList';

interface Props extends Pick<TimePickerProps, 'label' | 'isWheel' | 'isDark' | 'testID'> {
	/** Options for both systems. */
	choice: Parameters<typeof DateTimePickerAndroid.open>[0];
	onPress: () => void;
}

/** iOS leaves out the moment 0, and its wheels would show the current date and time. */
const shownByWheels = (value: Date) => (value.getTime() === 0 ? new Date(1) : value);

/** The wheels of iOS, or an invisible button over the parent that opens Android's dialog. */
export function DateTimeField({ choice, label, isWheel, isDark, onPress, testID }: Props) {
	return isWheel ? (
		<DateTimePicker
			{...choice}
			accessibilityLabel={label}
			testID={testID}
			textColor={isDark ? 'white' : 'black'}
			value={shownByWheels(choice.value)}
		/>
	) : (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			android_ripple={{ color: 'rgba(0, 0, 0, 0.1)' }}
			onPress={onPress}
			style={StyleSheet.absoluteFill}
			testID={testID}
		/>
	);
}
