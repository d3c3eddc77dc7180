/*
 * Renders a MomentField and checks on iOS that its time button exposes the formatted time as its
 * accessibility value.
 */
import { act } from 'react';
import { Platform } from 'react-native';
import { create } from 'react-test-renderer';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { MomentField } from './CarFields';

test('VoiceOver, which reads the label instead of the shown time, still reads the time', async () => {
	// 10:00 UTC, or 36,000,000 ms; months count from 0 in Date.UTC.
	const time = Date.UTC(1970, 0, 1, 10);
	const form = await act(() =>
		create(
			<MomentField
				date="2030-03-14"
				label="Pick-up Time"
				onChangeDate={jest.fn()}
				onChangeTime={jest.fn()}
				time={time}
			/>,
		),
	);
	// Several nodes can carry the same label, so the first match is taken.
	const [button] = form.root.findAllByProps({ accessibilityLabel: 'Pick-up Time' });
	if (Platform.OS === 'ios') {
		expect(button?.props.accessibilityValue.text).toBe(DateFormatter.carsTimeFormat(time));
	}
});
