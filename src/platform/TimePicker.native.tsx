import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Pressable, StyleSheet } from 'react-native';
import type { TimePickerProps } from './contracts/SelectionList';

const time = {
	display: 'spinner',
	minuteInterval: 30,
	mode: 'time',
	timeZoneName: 'UTC',
} as const;

/** The wheel of iOS, or Android's dialog, opened by a tap on the parent. */
export function TimePicker({
	value,
	label,
	onChange,
	isWheel,
	onOpen,
	is24Hour,
	isDark,
	testID,
}: TimePickerProps) {
	const textColor = isDark ? 'white' : 'black';
	const choice = {
		...time,
		value: new Date(value),
		onValueChange: (_event: unknown, date: Date) => onChange(date.getTime()),
	};
	if (isWheel) {
		return (
			<DateTimePicker
				{...choice}
				accessibilityLabel={label}
				testID={testID}
				textColor={textColor}
			/>
		);
	}
	const open = () => {
		onOpen?.();
		DateTimePickerAndroid.open({
			...choice,
			is24Hour,
			negativeButton: { textColor },
			positiveButton: { textColor },
		});
	};
	return (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			android_ripple={{ color: 'rgba(0, 0, 0, 0.1)' }}
			onPress={open}
			style={StyleSheet.absoluteFill}
			testID={testID}
		/>
	);
}
