/*
 * Lets a person pick a date between two limits, in wheels or in a dialog. Both get the same
 * choice, which turns moments in milliseconds into Date objects and the picked date back into
 * milliseconds.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useImperativeHandle } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { DateFieldProps } from '../contracts/DateField';
import { DateTimeWheels } from './DateTimeWheels';

/** The wheels of iOS, or an invisible button over the parent that opens Android's dialog. */
export function DateField({
	value,
	earliest,
	latest,
	onChange,
	onOpen,
	texts,
	label,
	isWheel,
	isDark,
	ref,
	testID,
}: DateFieldProps) {
	const textColor = isDark ? 'white' : 'black';
	const choice = {
		maximumDate: new Date(latest),
		minimumDate: new Date(earliest),
		mode: 'date',
		onValueChange: (_event: unknown, date: Date) => onChange(date.getTime()),
		value: new Date(value),
	} as const;
	// Serves both the button and the ref, so onOpen runs before the dialog either way. UTC keeps
	// the day the same everywhere: 15:00 UTC on 2 January is already 3 January at UTC+10.
	const open = () => {
		onOpen?.();
		DateTimePickerAndroid.open({
			...choice,
			display: 'spinner',
			negativeButton: { label: texts.cancel, textColor },
			positiveButton: { label: texts.ok, textColor },
			timeZoneName: 'UTC',
		});
	};
	useImperativeHandle(ref, () => ({ open }));
	return isWheel ? (
		<DateTimeWheels {...choice} isDark={isDark} label={label} testID={testID} />
	) : (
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
