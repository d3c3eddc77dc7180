/*
 * Checks that the owner controls the sheet: both ways to close it only call onClose, and it goes
 * away when `visible` turns false.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { BottomModal } from './PickerField';

test('the Close button and the background call onClose, and the sheet stays until it is hidden', () => {
	const onClose = jest.fn();
	// The provider gets its metrics up front, because it doesn't render its children before it
	// knows the insets.
	const sheet = (visible: boolean) => (
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<BottomModal label="Time" onClose={onClose} visible={visible}>
				<Text>Pick a time</Text>
			</BottomModal>
		</SafeAreaProvider>
	);
	const { rerender } = render(sheet(true));
	// The background has "Close" only as its label, the button as visible text, so the two queries
	// reach different elements.
	fireEvent.click(screen.getByLabelText('Close'));
	fireEvent.click(screen.getByText('Close'));
	expect(onClose).toHaveBeenCalledTimes(2);
	expect(screen.getByText('Pick a time')).toBeTruthy();
	rerender(sheet(false));
	expect(screen.queryByText('Pick a time')).toBeNull();
});
