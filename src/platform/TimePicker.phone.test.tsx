/*
 * Checks which moment reaches the system's picker for midnight, with a mock in its place that only
 * holds the props.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { act } from 'react';
import { create } from 'react-test-renderer';
import { TimePicker } from './TimePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
	__esModule: true,
	default: () => null,
}));

test('the wheels show midnight, although iOS ignores the moment 0', async () => {
	const field = await act(() =>
		create(
			<TimePicker is24Hour isDark={false} isWheel label="Pickup" onChange={() => {}} value={0} />,
		),
	);
	const { value } = field.root.findByType(DateTimePicker).props;
	// Another day will do as long as its time is midnight in UTC, such as 86,400,000.
	expect(value.getTime()).not.toBe(0);
	expect(value.toISOString()).toMatch(/T00:00:00/);
});
