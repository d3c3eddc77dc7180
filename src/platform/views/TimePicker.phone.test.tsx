/*
 * One test covers both platforms: iOS must get a usable Date for midnight, and Android a list
 * whose picked row comes back as a number.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { Picker } from '@react-native-picker/picker';
import { act } from 'react';
import { Platform } from 'react-native';
import { create } from 'react-test-renderer';
import { TimePicker } from './TimePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
	__esModule: true,
	default: () => null,
}));

const isIOS = Platform.OS === 'ios';

test('iOS turns its wheels from midnight on, and Android lists half hours', async () => {
	const onChange = jest.fn();
	const field = await act(() =>
		create(
			<TimePicker
				isDark={false}
				isWheel={isIOS}
				label="Pickup"
				onChange={onChange}
				textOf={(moment) => new Date(moment).toISOString().slice(11, 16)}
				value={0}
			/>,
		),
	);
	if (isIOS) {
		const { value } = field.root.findByType(DateTimePicker).props;
		// iOS ignores the moment 0.
		expect(value.getTime()).not.toBe(0);
		expect(value.toISOString()).toMatch(/T00:00:00/);
		return;
	}
	const { children, onValueChange } = field.root.findByType(Picker).props;
	// The labels are in UTC, whatever the machine's time zone. Moment 0 is held as "0", which
	// isn't an empty string, so no empty row comes before 00:00.
	const times = children.map(({ props }: { props: { label: string } }) => props.label);
	expect(times.slice(0, 3)).toEqual(['00:00', '00:30', '01:00']);
	// The list deals in strings, so the picker has to turn "1800000" back into a number.
	onValueChange(String(30 * 60_000));
	expect(onChange).toHaveBeenCalledWith(30 * 60_000);
});
