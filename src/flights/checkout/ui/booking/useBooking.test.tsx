/*
 * Runs `useBooking` inside a small navigator with a faked backend and fake timers, and judges it
 * by the requests sent, the messages shown and the screen reached. A one-button screen stands for
 * the checkout: its title tells whether a booking runs. The tests move the clock by hand, so the
 * waits between taps are part of what they check.
 */
import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Button } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { Checkout } from '../../data/Checkout';
import { readBookDetails } from '../../model/readBookDetails';
import { sampleCheckout, sampleDetails } from '../../model/sampleCheckout.fixture';
import { useBooking } from './useBooking';

const trip = sampleTrip({ segments: ['AA1 JFK 2030-01-10T08:00:00Z LAX 2030-01-10T13:00:00Z'] });

const onHalfBooked = jest.fn();

/**
 * Fills the store with the sample state straight away, so the checkout is ready to book without
 * going through its steps.
 */
function openCheckout() {
	const details = readBookDetails(sampleDetails());
	if (!details) throw new Error('No details');
	const checkout = new Checkout({
		tiny: 'token',
		details,
		trip,
		srcCode: 'JFK',
		dstCode: 'LAX',
		showBookOtherFlightReminder: 'returning',
		onHalfBooked: new LiveParam(onHalfBooked),
	});
	checkout.store.setState(sampleCheckout());
	return checkout;
}

/**
 * The screen below reads this variable while rendering, so `beforeEach` has to assign it before
 * `renderScreen`.
 */
let checkout: Checkout;

function FlightsBook() {
	const { progress, book } = useBooking(checkout, () => {});
	return <Button onPress={book} title={progress ? 'Booking' : 'Book'} />;
}

const Blank = () => null;

/**
 * The stub keeps real alerts away and lets a test count the messages.
 */
const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockImplementation(() => {});
jest.spyOn(AnalyticsHelper, 'handleError').mockImplementation(() => {});
const requestJSON = jest.spyOn(Router, 'requestJSON');
const BOOKING = 'FLIGHT_BOOK_WITH_TARVOLIN';
/**
 * Counts requests that start a booking. Polling has a type of its own and isn't included.
 */
const bookings = () => requestJSON.mock.calls.filter(([type]) => type === BOOKING).length;
const shown = () => navigationRef.getCurrentRoute()?.name;
/**
 * The async variant lets promises settle between timers, which the chain of request, poll and
 * navigation needs. `act` applies the resulting state updates.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const tap = () => fireEvent.click(screen.getByRole('button'));

beforeEach(async () => {
	// Fake timers come first, so that timers set while rendering are under the test's control too.
	// Clearing the mocks forgets their calls but keeps the stubs above.
	jest.useFakeTimers();
	jest.clearAllMocks();
	// By default a booking succeeds: polling replies with a reservation and other requests with a
	// job number.
	requestJSON.mockImplementation(async (type) =>
		type === 'FLIGHT_BOOK_WITH_TARVOLIN_POLLING'
			? { trace: [{ type: 'reservation', data: { record_locator: 'ABC' } }] }
			: { job_id: 1 },
	);
	checkout = openCheckout();
	renderScreen({ FlightDetails: Blank, FlightsBook, FlightBookConfirmation: Blank });
	// The checkout is reached by navigating, which leaves a screen beneath it for `goBack` to aim
	// at.
	await act(async () =>
		navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'FlightsBook' } }),
	);
});
afterEach(() => jest.useRealTimers());

test('two taps book once, and the screen stays open until the booking has ended', async () => {
	tap();
	tap();
	await wait(500);
	act(() => navigationRef.goBack());
	expect(shown()).toBe('FlightsBook');
	await wait(1000);
	expect(shown()).toBe('FlightBookConfirmation');
	// The confirmation has replaced the checkout, so no button titled "Book" or "Booking" is left,
	// not even on a screen underneath.
	expect(screen.queryByRole('button', { name: /^Book/ })).toBeNull();
	expect(bookings()).toBe(1);
	expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
		type: 'complete',
		reservation: { record_locator: 'ABC', refund: 2 },
		charges: { total: 208 },
	});
});

test('a pending ticket counts as booked, and the other flight is asked for', async () => {
	const trace = [{ type: 'ticket_pending', data: { reference: 'ABC' } }];
	requestJSON.mockImplementation(async (type) =>
		type === 'FLIGHT_BOOK_WITH_TARVOLIN_POLLING' ? { trace } : { job_id: 1 },
	);
	tap();
	await wait(1500);
	expect(onHalfBooked).toHaveBeenCalledTimes(1);
	expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
		type: 'pending',
		showBookOtherFlightReminder: 'returning',
	});
});

test('the booking and its confirmation use the agreed prices, also after a warning', async () => {
	const warning = { success: false, code: 'warning', message: 'A short stop' };
	// These two replies are used up in order, the empty one and then the warning. Later requests
	// fall back to the default replies.
	requestJSON.mockImplementationOnce(async () => ({})).mockImplementationOnce(async () => warning);
	const ask = jest.spyOn(AlertHelper, 'showOkCancel').mockReturnValue();
	tap();
	await wait(1000);
	// The price changes while the warning is open. The order was fixed at the tap, so the total
	// expected at the end is still 208.
	act(() => checkout.store.setState(sampleCheckout({}, sampleDetails({ cost: 300 }))));
	// The alert is mocked, so its OK action is called by hand.
	act(() => {
		ask.mock.lastCall?.[2].okAction?.();
	});
	await wait(1500);
	const [first, second] = requestJSON.mock.calls.filter(([type]) => type === BOOKING);
	// The repeated request may differ from the first in `skip_warning` alone.
	expect(second?.[1]).toEqual({ ...first?.[1], skip_warning: true });
	expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ charges: { total: 208 } });
});

test('a failed booking can be repeated, but not by a double tap', async () => {
	requestJSON.mockRejectedValueOnce(new Error('Network request failed'));
	tap();
	await wait(100);
	expect(showInfo).toHaveBeenCalledTimes(1);
	tap();
	await wait(100);
	// `getByText` matches the whole title and throws if there is none, so this fails if the second
	// tap, 100 ms after the error, has started a booking. After another second a tap works again.
	screen.getByText('Book');
	await wait(1000);
	tap();
	await wait(100);
	screen.getByText('Booking');
});
