import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useImperativeHandle } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { DateFieldProps } from './contracts/DateField';

/** The wheels of iOS, or Android's dialog, opened by a tap on the parent. */
export function DateField({
	value,
	earliest,
	latest,
	label,
	onChange,
	isWheel,
	onOpen,
	texts,
	isDark,
	ref,
	testID,
}: DateFieldProps) {
	const textColor = isDark ? 'white' : 'black';
	const choice = {
		display: 'spinner',
		maximumDate: new Date(latest),
		minimumDate: new Date(earliest),
		mode: 'date',
		onValueChange: (_event: unknown, date: Date) => onChange(date.getTime()),
		timeZoneName: 'UTC',
		value: new Date(value),
	} as const;
	const open = () => {
		onOpen?.();
		DateTimePickerAndroid.open({
			...choice,
			negativeButton: { label: texts.cancel, textColor },
			positiveButton: { label: texts.ok, textColor },
		});
	};
	useImperativeHandle(ref, () => ({ open }));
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
