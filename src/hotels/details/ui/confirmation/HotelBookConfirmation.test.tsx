/*
 * Runs the confirmation screen inside a navigator, with an empty `Blank` screen beside it and the
 * backend played by a mock of `Router.requestJSON`. Popups are mocked as well: `showInfo` records
 * its calls, and the question before a cancellation is answered with yes at once, so pressing the
 * button leads straight to the request. The tests follow a reservation through loading, cancelling
 * and the failures of both, and check which texts appear and which screen is left.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { setErrorReporter } from '@/core/errors';
import { navigationRef } from '@/navigation/navigation';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { useNotice } from '@/ui/notices/showNotice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { samplePrices } from '../../model/checkout/sampleRoom.fixture';
import type { HotelBookConfirmationParams, HotelReservation } from '../../model/HotelReservation';
import { HotelBookConfirmation } from './HotelBookConfirmation';

/**
 * The token in `actions.cancel` is what makes the cancel button appear. Tests spread this object
 * to vary it and never change it in place.
 */
const reservation: HotelReservation = {
	itinerary: { id: 77, status: 'Confirmed', check_in: '2030-05-08', check_out: '2030-05-10' },
	itinerary_details: {
		room_type: 'Twin',
		num_rooms: 1,
		num_nights: 2,
		customer: { name: 'Ada Lovelace', card_type: 'MC', card_last_four: '4444' },
	},
	hotel: { id: 42, name: 'Grand Hotel', address: '5 Elm St', city: 'Troy', state: 'NY' },
	price_details: samplePrices,
	important_information: [],
	taxes_and_fees: {
		paragraph_block_0: { paragraph_1: 'City.', title_1: 'No', paragraph_2: 'State.' },
	},
	actions: { cancel: 'token' },
};

const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockImplementation(() => {});
const requestJSON = jest.spyOn(Router, 'requestJSON');

beforeEach(() => {
	// This clears the recorded calls but keeps implementations, so the silent `showInfo` from
	// above stays in force.
	jest.clearAllMocks();
	setErrorReporter(() => {});
	// Confirm every question at once.
	jest
		.spyOn(AlertHelper, 'showOkDestructiveCancel')
		.mockImplementation((_title, _text, { okAction }) => okAction?.());
});

async function open(params: HotelBookConfirmationParams) {
	// `Blank` is where the navigator ends up when the confirmation closes or goes back.
	renderScreen({ Blank: () => null, HotelBookConfirmation });
	await openScreen('HotelBookConfirmation', params);
}

test('a given reservation is shown without a request, with the customer and the taxes', async () => {
	await open({ booking_id: 77, email: 'ada@example.com', reservation });
	// The reservation in the params serves as the loaded data.
	expect(requestJSON).not.toHaveBeenCalled();
	screen.getByText('5 Elm St, Troy, NY');
	// The sample hotel has no ratings, so nothing about them may be shown.
	expect(screen.queryByText(/Rating/)).toBeNull();
	fireEvent.click(screen.getByRole('button', { name: 'View' }));
	// The value is the element right after its caption, and the card code `MC` is shown as a name.
	expect(screen.getByText('Credit Type').nextElementSibling?.textContent).toBe('Mastercard');
	expect(screen.queryByText('Zip/Postal Code')).toBeNull();
	fireEvent.click(screen.getByRole('button', { name: 'Taxes & Fees' }));
	// `title_1` is left out of the text, and the two paragraphs are joined by an empty line.
	expect(showInfo).toHaveBeenCalledWith('Taxes & Fees', 'City.<br /><br />State.');
});

test('the customer is shown even if empty texts were sent as lists', async () => {
	// `address_line_two` is a list where a text is expected; the rest of the address must still be
	// shown.
	const customer = { address: { address_line_one: '5 Elm Street', address_line_two: [] } };
	const itinerary_details = { ...reservation.itinerary_details, customer };
	const reply = { ...reservation, itinerary_details };
	requestJSON.mockResolvedValueOnce(reply);
	await open({ booking_id: 77, email: 'ada@example.com' });
	fireEvent.click(await screen.findByRole('button', { name: 'View' }));
	screen.getByText('5 Elm Street');
});

test('a cancelled reservation is marked as such, even if reloading it fails', async () => {
	// Answers the first load only. The implementation set after opening then lets the deletion
	// succeed and each later load fail.
	requestJSON.mockResolvedValueOnce({ success: true, ...reservation });
	await open({ booking_id: 77, email: 'ada@example.com' });
	requestJSON.mockImplementation(async (type) => {
		if (type === 'HOTEL_RESERVATION') throw new Error('Timeout');
		return { success: true };
	});
	fireEvent.click(await screen.findByRole('button', { name: 'Cancel Reservation' }));
	await screen.findByText('Cancelled');
	expect(useNotice.getState().notice?.message).toBe('Cancelled');
	// The numeric 77 of the params is sent as a text, and the cancel token travels as
	// `ppn_bundle`.
	expect(requestJSON).toHaveBeenCalledWith('HOTEL_RESERVATION_DELETE', {
		booking_id: '77',
		email: 'ada@example.com',
		ppn_bundle: 'token',
	});
	// Since reloading failed, the missing button can't come from a fresh answer: the screen has to
	// drop it because the deletion succeeded.
	expect(screen.queryByRole('button', { name: 'Cancel Reservation' })).toBeNull();
	expect(showInfo).not.toHaveBeenCalled();
});

// Both patterns want the reason first and the trip number last. The `s` flag lets `.*` cross the
// blank line between them.
test.each([
	['a refusal', { success: false, message: 'Too late.' }, /^Too late\..*\b77$/s],
	['an empty reply', {}, /^Something went wrong.*\b77$/s],
])('%s cancels nothing', async (_, answer, text) => {
	requestJSON.mockImplementation(async (type) =>
		type === 'HOTEL_RESERVATION' ? { success: true, ...reservation } : answer,
	);
	await open({ booking_id: 77, email: 'ada@example.com' });
	fireEvent.click(await screen.findByRole('button', { name: 'Cancel Reservation' }));
	await waitFor(() => expect(showInfo.mock.lastCall?.[1]).toMatch(text));
	// A loading screen replaces the button while the cancellation runs, so finding it again shows
	// that the attempt has ended.
	await screen.findByRole('button', { name: 'Cancel Reservation' });
	expect(screen.queryByText('Cancelled')).toBeNull();
	// `jest.mocked` only changes the type, so `console.warn` must already be a mock here.
	jest.mocked(console.warn).mockClear();
});

test('a cancellation whose reply gets lost still shows', async () => {
	const { itinerary } = reservation;
	// Plays the backend's own record: the deletion changes it and then throws, so only another
	// load can reveal that the reservation is cancelled.
	let status = 'Confirmed';
	requestJSON.mockImplementation(async (type) => {
		if (type === 'HOTEL_RESERVATION')
			return { ...reservation, itinerary: { ...itinerary, status } };
		status = 'Cancelled';
		throw new Error('Timeout');
	});
	await open({ booking_id: 77, email: 'ada@example.com' });
	fireEvent.click(await screen.findByRole('button', { name: 'Cancel Reservation' }));
	await screen.findByText('Cancelled');
	jest.mocked(console.warn).mockClear();
});

test('a failed cancellation is also told on the next screen', async () => {
	// Receives the `reject` of the pending deletion, which lets the test choose the moment of
	// failure.
	let fail = (_: Error) => {};
	requestJSON.mockImplementation(async (type) =>
		type === 'HOTEL_RESERVATION'
			? { success: true, ...reservation }
			: new Promise((_, reject) => {
					fail = reject;
				}),
	);
	await open({ booking_id: 77, email: 'ada@example.com' });
	fireEvent.click(await screen.findByRole('button', { name: 'Cancel Reservation' }));
	// The screen is left while the deletion is still pending; the failure on the next line must
	// reach the traveller anyway.
	await act(async () => navigationRef.goBack());
	await act(async () => fail(new Error('Timeout')));
	expect(showInfo.mock.lastCall?.[1]).toMatch(/\b77$/);
	jest.mocked(console.warn).mockClear();
});

test.each([
	[false, /could not find a hotel reservation.*Trip Number: 77$/s, 'Blank'],
	[true, /could not load your hotel reservation.*Trip Number: 77$/s, 'HotelBookConfirmation'],
])(
	'an error names the missing reservation (new: %s) and closes the screen unless it is new',
	async (isNew, text, next) => {
		// The backend does answer here, but without a reservation. Unlike a timeout, such an
		// answer makes the app ask again.
		requestJSON.mockImplementation(async () => ({ success: false }));
		// Presses OK once. For a new booking there is no action behind it, so the screen stays;
		// otherwise it closes and `Blank` shows.
		showInfo.mockImplementationOnce((_title, _text, okAction) => okAction?.());
		jest.useFakeTimers();
		await open({ booking_id: 77, email: 'ada@example.com', isNew });
		const thanks = () => screen.queryByText(/^Thank you/)?.nextElementSibling?.textContent;
		// A new booking shows its number from the params although no reservation has loaded.
		expect(thanks()).toBe(isNew ? 'Trip Number:77' : undefined);
		// The app repeats the request.
		await act(() => jest.advanceTimersByTimeAsync(10_000));
		// Comparing the whole list of calls proves that the repeated requests lead to one popup,
		// not to one each.
		expect(showInfo.mock.calls).toEqual([
			['Error', expect.stringMatching(text), expect.anything()],
		]);
		expect(navigationRef.getCurrentRoute()?.name).toBe(next);
		expect(thanks()).toBe(isNew ? 'Trip Number:77' : undefined);
	},
);

test('a silent backend isn’t asked again', async () => {
	// With no answer at all, one request and one popup are expected.
	requestJSON.mockRejectedValue(new Error('Timeout'));
	await open({ booking_id: 77, email: 'ada@example.com' });
	await waitFor(() => expect(showInfo).toHaveBeenCalledTimes(1));
	expect(requestJSON).toHaveBeenCalledTimes(1);
});

test('an error is shown at once while offline, and closes nothing that has loaded since', async () => {
	simulatedDevice.set({ connection: 'offline' });
	requestJSON.mockRejectedValue(new Error('Network request failed'));
	await open({ booking_id: 77, email: 'ada@example.com' });
	await waitFor(() => expect(showInfo.mock.lastCall?.[1]).toMatch(/offline/));
	expect(requestJSON).toHaveBeenCalledTimes(1);
	// From here the backend answers, so the return of the connection is enough to load the
	// reservation without a press.
	requestJSON.mockResolvedValue({ success: true, ...reservation });
	act(() => simulatedDevice.set({ connection: 'online' }));
	await screen.findByText('Grand Hotel');
	// Presses OK on the popup from the offline time, after the hotel has appeared. Its action must
	// not close the screen now.
	act(() => showInfo.mock.lastCall?.[2]?.());
	expect(navigationRef.getCurrentRoute()?.name).toBe('HotelBookConfirmation');
});
