/*
 * Tests the booking screen as a whole, with a mocked backend and popups that are recorded instead
 * of shown. A test first decides what `requestJSON` replies, then opens the screen and taps the
 * cancel button. The question about cancelling confirms itself, so that tap leads straight to the
 * cancellation request.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { sampleReply } from '@/core/trip/sampleReply.fixture';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { FlightConfirmation } from './FlightConfirmation';

/**
 * The destination LAX appears in the popup title that the first test expects, “Trip to City of
 * LAX”.
 */
const response = sampleReply([
	{ segments: ['AA100 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00'] },
]);
const booked = { booking: { cancelable: 1 }, info: { response } };

const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();

// Confirms every question at once.
const ask = jest
	.spyOn(AlertHelper, 'showOkDestructiveCancel')
	.mockImplementation((_title, _text, { okAction }) => okAction?.());

/**
 * The empty `Tab` screen lies below the booking and gives `goBack` a place to return to. Replies
 * must be mocked before this call, because the screen asks for its booking as soon as it opens.
 */
async function open() {
	renderScreen({ Tab: () => null, FlightConfirmation });
	await openScreen('FlightConfirmation', { email: 'ada@example.com', locator: 'ABC' });
}

test.each([
	['accepted', { success: true }, /submitted/],
	['refused', { success: false, message: 'Too late.' }, /^Too late/],
	['not clearly answered', {}, /^Something went wrong/],
])('a cancellation that is %s names its trip on the next screen', async (_, reply, text) => {
	// Replaced by the resolver of the cancellation request once that request arrives. Until it is
	// called, the reply is held back, so the test can leave the screen in between.
	let answer = () => {};
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type) => {
		if (type === 'FLIGHT_CONFIRMATION') return booked;
		await new Promise<void>((resolve) => {
			answer = resolve;
		});
		return reply;
	});
	await open();
	fireEvent.click(await screen.findByTestId('FlightConfirmation.cancel'));
	// Leaving must come before the answer: the point is that the popup still appears, with the
	// trip's name, when its screen is gone.
	await act(async () => navigationRef.goBack());
	await act(async () => answer());
	expect(showInfo).toHaveBeenCalledWith('Trip to City of LAX', expect.stringMatching(text));
});

test.each([
	['cancelable', 'Are you sure?', { cancelButtonTitle: 'No', okButtonTitle: 'Yes' }],
	[
		'always_cancelable',
		'Flight Cancellation Request',
		{ cancelButtonTitle: 'Back', okButtonTitle: 'Send' },
	],
])('no answer is called “Cancel” if a booking is %s', async (flag, title, answers) => {
	// Replaces the whole `booking` object, so just the flag under test is set.
	const reply = { ...booked, booking: { [flag]: 1 } };
	jest.spyOn(Router, 'requestJSON').mockImplementation(async () => reply);
	await open();
	fireEvent.click(await screen.findByTestId('FlightConfirmation.cancel'));
	expect(ask).toHaveBeenLastCalledWith(title, expect.anything(), expect.objectContaining(answers));
});

test.each([
	[2, /until midnight/],
	[1, /up to 24 hours/],
	[undefined, /up to 24 hours/],
	[0, undefined],
])('the airline’s rule for cancelling is %s', async (refund, text) => {
	const info = { response, misc: { airline: { refund } } };
	jest.spyOn(Router, 'requestJSON').mockImplementation(async () => ({ ...booked, info }));
	await open();
	// Waits for the button, which is rendered together with the note. `queryAllByText` doesn't
	// wait, and the case without a note would otherwise pass on a screen that is still loading.
	await screen.findByTestId('FlightConfirmation.cancel');
	const notes = screen.queryAllByText(/free of charge/).map(({ textContent }) => textContent);
	expect(notes).toEqual(text ? [expect.stringMatching(text)] : []);
});

test('a cancelled flight shows its new status, and can’t be cancelled again', async () => {
	// The deletion changes this variable, so the new status can reach the screen only through a
	// reply that comes after the cancellation.
	let booking = { status: 'confirmed', cancelable: true };
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type) => {
		if (type === 'FLIGHT_CONFIRMATION_DELETE') booking = { status: 'canceled', cancelable: false };
		return { success: true, booking, info: { response } };
	});
	await open();
	fireEvent.click(await screen.findByTestId('FlightConfirmation.cancel'));
	await screen.findByText('CANCELED');
	expect(screen.queryByTestId('FlightConfirmation.cancel')).toBeNull();
});
