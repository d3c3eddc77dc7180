/*
 * Tests that two bookings with the very same outcome object both show their message, with a mocked
 * clock and mocked popups.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Button } from 'react-native';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { unknownOutcome, useSoleBooking } from './useSoleBooking';

const Tab = () => null;
function CarsBook() {
	const { start } = useSoleBooking();
	return <Button onPress={() => start(async () => unknownOutcome)} title="Book" />;
}

test('each booking that gets no answer is explained', async () => {
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	const ask = jest.spyOn(AlertHelper, 'showOkCancel').mockReturnValue();
	// The first tap passes at 0, because the last start counts as -1000.
	const now = jest.spyOn(performance, 'now').mockReturnValue(0);
	renderScreen({ Tab, CarsBook });
	await openScreen('CarsBook', { contract_token: 'offer' });
	const tap = () => act(async () => fireEvent.click(screen.getByText('Book')));
	await tap();
	// Beyond the 1000 milliseconds of a double tap.
	now.mockReturnValue(2000);
	await tap();
	// The second tap has only asked so far. Confirming it books again.
	expect(showInfo).toHaveBeenCalledTimes(1);
	await act(async () => ask.mock.lastCall?.[2].okAction?.());
	expect(showInfo).toHaveBeenCalledTimes(2);
});
