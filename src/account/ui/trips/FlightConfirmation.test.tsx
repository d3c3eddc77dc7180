import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { sampleReply } from '@/core/trip/sampleReply.fixture';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { FlightConfirmation } from './FlightConfirmation';

const response = sampleReply([
	{ segments: ['AA100 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00'] },
]);
const booked = { booking: { cancelable: true }, info: { response } };

test.each([
	['accepted', { success: true }, /submitted/],
	['refused', { success: false, message: 'Too late.' }, /^Too late/],
])('a cancellation that is %s names its trip on the next screen', async (_, reply, text) => {
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	jest
		.spyOn(AlertHelper, 'showOkDestructiveCancel')
		.mockImplementation((_title, _text, { okAction }) => okAction?.());
	let answer = () => {};
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type) => {
		if (type === 'FLIGHT_CONFIRMATION') return booked;
		await new Promise<void>((resolve) => {
			answer = resolve;
		});
		return reply;
	});
	renderScreen({ Tab: () => null, FlightConfirmation });
	await openScreen('FlightConfirmation', { email: 'ada@example.com', locator: 'ABC' });
	fireEvent.click(await screen.findByTestId('FlightConfirmation.cancel'));
	await act(async () => navigationRef.goBack());
	await act(async () => answer());
	expect(showInfo).toHaveBeenCalledWith('Trip to City of LAX', expect.stringMatching(text));
});
