/*
 * Taps the field three times, 600 ms apart, and counts how often a picker is mounted in a new
 * sheet.
 */
import { act, useEffect } from 'react';
import { Platform } from 'react-native';
import { create } from 'react-test-renderer';
import { PickerField } from './PickerField';

const didOpen = jest.fn();

/**
 * The effect has no dependencies, so it runs once for each mount: a mere rerender of the same
 * sheet isn't counted.
 */
function Wheel() {
	useEffect(() => didOpen(), []);
	return null;
}

test('on iPhones, each tap but the second of a double tap opens a new sheet, since a popup may have closed the last one unnoticed', async () => {
	jest.useFakeTimers();
	const field = await act(() =>
		create(
			<PickerField label="Country" picker={() => <Wheel />}>
				{null}
			</PickerField>,
		),
	);
	if (Platform.OS !== 'ios') return;
	// The taps come at 0, 600 and 1200 ms. The second falls within the 1000 ms of PickerField's
	// TAP_TIME and is ignored; it doesn't restart that time, so the third opens another sheet.
	for (const times of [1, 1, 2]) {
		await act(() => field.root.findByProps({ accessibilityLabel: 'Country' }).props.onPress());
		expect(didOpen).toHaveBeenCalledTimes(times);
		jest.advanceTimersByTime(600);
	}
});
