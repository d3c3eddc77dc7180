import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { BottomModal } from './PickerField';

test('asks its owner to close it, beside the panel and on it, and stays until the owner does', () => {
	const onClose = jest.fn();
	const sheet = (visible: boolean) => (
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<BottomModal label="Time" onClose={onClose} visible={visible}>
				<Text>Pick a time</Text>
			</BottomModal>
		</SafeAreaProvider>
	);
	const { rerender } = render(sheet(true));
	fireEvent.click(screen.getByLabelText('Close'));
	fireEvent.click(screen.getByText('Close'));
	expect(onClose).toHaveBeenCalledTimes(2);
	expect(screen.getByText('Pick a time')).toBeTruthy();
	rerender(sheet(false));
	expect(screen.queryByText('Pick a time')).toBeNull();
});
