/*
 * Builds one set of options for the system's picker and uses it twice: `DateTimeField` gets it as
 * `choice`, and Android's dialog gets it with buttons added when `open` runs, by a press or
 * through `ref`.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useImperativeHandle } from 'react';
import type { DateFieldProps } from './contracts/DateField';
import { DateTimeField } from './phone/DateTimeField';

/** The wheels of iOS, or Android's dialog, which opens by a tap on the parent. */
export function DateField({
	value,
	earliest,
	latest,
	onChange,
	onOpen,
	texts,
	isDark,
	ref,
	...field
}: DateFieldProps) {
	const textColor = isDark ? 'white' : 'black';
	// Moments go in and out as milliseconds, and UTC keeps their day: 0 is 1 January 1970 wherever
	// the phone is.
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
	// Without a dependency list the handle is renewed at each render, so `open` starts from the
	// current value and limits.
	useImperativeHandle(ref, () => ({ open }));
	return <DateTimeField {...field} choice={choice} isDark={isDark} onPress={open} />;
}
