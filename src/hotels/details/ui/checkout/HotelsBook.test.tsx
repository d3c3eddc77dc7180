/*
 * Opens the checkout in a test navigator and checks how loading the room ends: with odd data,
 * without a room, after a lost connection and after a server failure. The mocks set before each
 * test let loading succeed. A test then queues one different answer for the first request, so a
 * retry falls back to the working one.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { serverFailure } from '@/core/backend/serverFailure.fixture';
import { navigationRef } from '@/navigation/navigation';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { sampleBook, sampleRoute } from '../../model/checkout/sampleRoom.fixture';
import { HotelChargeSummaryNav } from './HotelChargeSummaryNav';
import { HotelsBookNav } from './HotelsBook';
import { HotelsBookNavigationOptions } from './HotelsBookNavigationOptions';

const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
jest.spyOn(AnalyticsHelper, 'handleError').mockReturnValue();
const requestJSON = jest.spyOn(Router, 'requestJSON');

beforeEach(() => {
	// Some tests expect no popup at all, so calls from an earlier test must not remain. Clearing
	// keeps the mocked implementation.
	showInfo.mockClear();
	requestJSON.mockImplementation(async (type) => (type === 'HOTEL_BOOK' ? sampleBook() : {}));
	jest.spyOn(Router, 'requestURL').mockImplementation(async (url) => ({
		status: 200,
		statusText: 'OK',
		url,
		headers: new Headers(),
		text: async () => JSON.stringify({ tiny: 'token' }),
	}));
});

/**
 * Wrapped in `act` so that the updates it triggers are applied before the test goes on.
 */
const reconnect = () => act(() => simulatedDevice.set({ connection: 'online' }));

async function open() {
	renderScreen({
		// An empty screen beneath the checkout, where closing it has to lead.
		Tab: () => null,
		HotelsBook: { screen: HotelsBookNav, options: HotelsBookNavigationOptions },
		HotelChargeSummary: HotelChargeSummaryNav,
	});
	await openScreen('HotelsBook', sampleRoute());
}

test('a checkout opens even if empty texts were sent as lists, and invents no times', async () => {
	// `room_info` is split off so that replacing its description keeps its other fields.
	const { room_info, ...book } = sampleBook();
	const reply = {
		...book,
		room_info: { ...room_info, description: [] },
		hotel: { check_in_time: [], check_out_time: [] },
		taxes_and_fees_policy: [],
	};
	requestJSON.mockResolvedValueOnce(reply);
	await open();
	fireEvent.click(screen.getByRole('button', { name: 'View' }));
	await screen.findByText('Room Cost');
	// Matches a clock time such as 3:00, so no default may stand in for the empty lists.
	expect(screen.queryByText(/\d:\d\d/)).toBeNull();
	expect(screen.queryByRole('button', { name: 'Taxes & Fees' })).toBeNull();
});

test('a room that is no longer available closes the checkout', async () => {
	requestJSON.mockResolvedValueOnce({ success: false });
	await open();
	expect(showInfo.mock.lastCall?.[1]).toMatch(/no longer available/);
	// The popup is mocked and can't be closed, so its third argument, the callback for closing, is
	// called by hand.
	act(() => showInfo.mock.lastCall?.[2]?.());
	expect(navigationRef.getCurrentRoute()?.name).toBe('Tab');
});

// The button is looked up inside the function, because it doesn't exist yet when this table is
// built.
test.each([
	['with a tap', () => fireEvent.click(screen.getByRole('button', { name: 'Retry' }))],
	['when the connection returns', reconnect],
])('after a lost connection the room can be loaded %s', async (_, tryAgain) => {
	simulatedDevice.set({ connection: 'offline' });
	requestJSON.mockRejectedValueOnce(new Error('Network request failed'));
	await open();
	screen.getByText(/offline/);
	tryAgain();
	await screen.findByText('Guest Information');
	expect(showInfo).not.toHaveBeenCalled();
	// After the case with the tap the simulated device is still offline, so this puts it back
	// online.
	reconnect();
});

test('a failing server doesn’t count as a missing room, and loading can be tried again', async () => {
	requestJSON.mockRejectedValueOnce(serverFailure());
	await open();
	screen.getByText(/Server error/);
	fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
	await screen.findByText('Guest Information');
	// This popup is how a missing room is announced, so its absence shows that the failure was
	// told apart.
	expect(showInfo).not.toHaveBeenCalled();
});
