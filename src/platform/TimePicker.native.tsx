/*
 * Shows a moment in milliseconds as a time of day and reports the choice in the same form. One
 * `choice` serves both `DateTimeField` and the dialog that `open` shows.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { TimePickerProps } from './contracts/SelectionList';
import { DateTimeField } from './phone/DateTimeField';

/**
 * UTC keeps the phone's time zone out of it: 5,400,000 is half past one everywhere.
 */
const time = {
	display: 'spinner',
	minuteInterval: 30,
	mode: 'time',
	timeZoneName: 'UTC',
} as const;

/** The wheel of iOS, or Android's dialog, which opens by a tap on the parent. */
export function TimePicker({
	value,
	onChange,
	onOpen,
	is24Hour,
	isDark,
	...field
}: TimePickerProps) {
	const textColor = isDark ? 'white' : 'black';
	const choice = {
		...time,
		value: new Date(value),
		onValueChange: (_event: unknown, date: Date) => onChange(date.getTime()),
	};
	const open = () => {
		onOpen?.();
		DateTimePickerAndroid.open({
			...choice,
			is24Hour,
			negativeButton: { textColor },
			positiveButton: { textColor },
		});
	};
	return <DateTimeField {...field} choice={choice} isDark={isDark} onPress={open} />;
}
