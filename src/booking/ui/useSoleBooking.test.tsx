import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Button } from 'react-native';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { unknownOutcome, useSoleBooking } from './useSoleBooking';

test('each booking that ends without an answer is explained', async () => {
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	const ask = jest.spyOn(AlertHelper, 'showOkCancel').mockReturnValue();
	const now = jest.spyOn(performance, 'now').mockReturnValue(0);
	function CarsBook() {
		const { isBooking, start } = useSoleBooking();
		const book = () => start(async () => unknownOutcome);
		return <Button onPress={book} title={isBooking ? 'Booking' : 'Book'} />;
	}
	renderScreen({ Tab: () => null, CarsBook });
	await openScreen('CarsBook', { contract_token: 'offer' });
	await act(async () => fireEvent.click(screen.getByText('Book')));
	expect(showInfo).toHaveBeenCalledTimes(1);
	now.mockReturnValue(2000);
	await act(async () => fireEvent.click(screen.getByText('Book')));
	await act(async () => ask.mock.lastCall?.[2].okAction?.());
	expect(showInfo).toHaveBeenCalledTimes(2);
});
