import DateTimePicker, { type DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Pressable, StyleSheet } from 'react-native';
import type { TimePickerProps } from '../contracts/SelectionList';

interface Props extends Pick<TimePickerProps, 'label' | 'isWheel' | 'isDark' | 'testID'> {
	/** Options for both systems. */
	choice: Parameters<typeof DateTimePickerAndroid.open>[0];
	onPress: () => void;
}

/** The wheels of iOS, or an invisible button over the parent that opens Android's dialog. */
export function DateTimeField({ choice, label, isWheel, isDark, onPress, testID }: Props) {
	return isWheel ? (
		<DateTimePicker
			{...choice}
			accessibilityLabel={label}
			testID={testID}
			textColor={isDark ? 'white' : 'black'}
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
