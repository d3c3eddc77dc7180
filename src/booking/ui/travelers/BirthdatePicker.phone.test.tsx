/*
 * Runs the picker against a mocked native module, with the clock fixed so that the default date is
 * predictable. It opens the picker, looks at the dates handed to the native side, then picks a
 * date, following the iOS or the Android path by platform.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act } from 'react';
import { Platform } from 'react-native';
import { create } from 'react-test-renderer';
import { BirthdatePicker } from './BirthdatePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
	__esModule: true,
	// Renders nothing, but the element stays in the tree, so its props can be read on iOS.
	default: () => null,
	DateTimePickerAndroid: { open: jest.fn() },
}));

const isIOS = Platform.OS === 'ios';

test('a date is set once the wheels show it or the dialog is confirmed', async () => {
	jest.useFakeTimers({ now: new Date('2027-01-15T12:00:00Z') });
	const onChange = jest.fn();
	// A child can't have been born twenty years ago, and the earliest dates may be too early.
	const earliest = Date.parse('2015-01-15T12:00:00Z');
	// Halfway between the earliest date and now: 4383 days lie between them, and 2191.5 days after
	// noon on 2015-01-15 is midnight UTC on this day.
	const middle = '2021-01-15';
	const field = await act(() =>
		create(<BirthdatePicker minimumDateTimestamp={earliest} onChange={onChange} />),
	);
	const [button] = field.root.findAllByProps({ accessibilityLabel: 'Date of Birth' });
	await act(() => button?.props.onPress());
	expect(onChange.mock.calls).toEqual(isIOS ? [[middle]] : []);

	const picker = isIOS
		? field.root.findByType(DateTimePicker).props
		: jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0];
	expect(picker).toMatchObject({
		maximumDate: new Date('2027-01-15T12:00:00Z'),
		minimumDate: new Date(earliest),
		value: new Date(middle),
	});
	// An hour before midnight in UTC, so a conversion to a time zone further east would store July
	// 1.
	await act(() => picker?.onValueChange({}, new Date('2019-06-30T23:00:00Z')));
	expect(onChange).toHaveBeenLastCalledWith('2019-06-30');
});
