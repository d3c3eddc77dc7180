/*
 * Opens the checkout and the confirmation through real navigation, with the backend replaced by
 * the table `replies`. A test fills the table, opens a screen, and then swaps the table to play a
 * later change, such as a lost connection. Popups are replaced too: questions are confirmed at
 * once, and messages are recorded so that a test can read their text and run their closing
 * callback.
 */
import { cache, openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { serverFailure } from '@/core/backend/serverFailure.fixture';
import { setErrorReporter } from '@/core/errors';
import { navigationRef } from '@/navigation/navigation';
import { useNotice } from '@/ui/notices/showNotice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { sampleContract, sampleReview } from '../../model/booking/sampleContract.fixture';
import { CarsBook } from './CarsBook';
import { CarsBookConfirmation } from './CarsBookConfirmation';

/**
 * Nothing closes a recorded message by itself. Its third argument is the closing callback, which
 * tests call when they need it.
 */
const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
/**
 * Keyed by request type. Each test must assign it before opening a screen, as nothing resets it in
 * between.
 */
let replies: Partial<Record<RequestType, object>>;

beforeEach(() => {
	setErrorReporter(() => {});
	// The table is read at each request, so a new assignment affects the next one. A type without
	// an entry fails like a lost connection, an `Error` is thrown, and a promise keeps the request
	// pending until it settles.
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type) => {
		const reply = replies[type];
		if (!reply) throw new Error('Timeout');
		if (reply instanceof Error) throw reply;
		return reply;
	});
	// The spy is created once for all tests, so earlier calls would otherwise count in the next
	// test.
	showInfo.mockClear();
	// Confirm every question at once.
	jest
		.spyOn(AlertHelper, 'showOkDestructiveCancel')
		.mockImplementation((_title, _text, { okAction }) => okAction?.());
});

async function open(...screen: Parameters<typeof openScreen>) {
	// `Tab` is the screen underneath, which shows when a booking closes.
	renderScreen({ Tab: () => null, CarsBook, CarsBookConfirmation });
	await openScreen(...screen);
	// Lets replies that are already resolved reach the screen before the test goes on.
	await act(async () => {});
}

/** Requests the data again, as after a sign-in. */
const askAgain = () => act(() => cache.resetQueries());

test('an open booking is kept if refreshing its contract fails', async () => {
	replies = { CAR_BOOK: { contract: sampleContract() } };
	await open('CarsBook', { contract_token: 'offer' });
	await screen.findByText('Driver Information');
	replies = {};
	// A reset also drops the cached contract, unlike a plain refetch, so the form must survive
	// without the query's data.
	await askAgain();
	screen.getByText('Driver Information');
	expect(showInfo).not.toHaveBeenCalled();
});

test('a car that is no longer available closes its booking', async () => {
	replies = { CAR_BOOK: { success: false } };
	await open('CarsBook', { contract_token: 'offer' });
	await waitFor(() => expect(showInfo.mock.lastCall?.[1]).toMatch(/no longer available/));
	// Closing the message is what leaves the screen, so the route is checked after this call.
	act(() => showInfo.mock.lastCall?.[2]?.());
	expect(navigationRef.getCurrentRoute()?.name).toBe('Tab');
});

test.each([
	['a lost connection', new Error('Timeout'), /offline/],
	['a failing server', serverFailure(), /Server error/],
])(
	'%s doesn’t count as a missing car, and loading can be tried again',
	async (_, failure, says) => {
		replies = { CAR_BOOK: failure };
		await open('CarsBook', { contract_token: 'offer' });
		await screen.findByText(says);
		replies = { CAR_BOOK: { contract: sampleContract() } };
		fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
		await screen.findByText('Driver Information');
		expect(showInfo).not.toHaveBeenCalled();
	},
);

test('a booked car stays visible if refreshing it fails', async () => {
	const booking = { email: 'ada@example.com', reference: 12 };
	replies = { CAR_REVIEW: { review: sampleReview() } };
	await open('CarsBookConfirmation', booking);
	await screen.findByText('Ada Lovelace', { exact: false });
	// The company, which has no logo.
	screen.getByText('Kestrel');
	replies = {};
	// A failed refetch keeps the earlier data next to the error, and the screen must prefer that
	// data.
	await act(() => cache.refetchQueries());
	screen.getByText('Ada Lovelace', { exact: false });
	expect(showInfo).not.toHaveBeenCalled();
});

test('a cancellation whose reply gets lost still shows', async () => {
	replies = { CAR_REVIEW: { review: sampleReview({ price: { cancellation_method: 'online' } }) } };
	await open('CarsBookConfirmation', { email: 'ada@example.com', reference: 12 });
	// The table has no entry for the cancellation, so that request fails, although the booking now
	// counts as cancelled. The traveller gets one error message, and the new status still appears.
	replies = { CAR_REVIEW: { review: sampleReview({ status: 'CANCELLED' }) } };
	fireEvent.click(await screen.findByRole('button', { name: 'Cancel Reservation' }));
	await screen.findByText('Cancelled');
	expect(showInfo).toHaveBeenCalledTimes(1);
});

test('a cancellation is also told on the next screen', async () => {
	// The promise hands out its `resolve`, so the test decides when the cancellation is answered.
	let answer = (_: object) => {};
	const reply = new Promise<object>((resolve) => {
		answer = resolve;
	});
	const review = sampleReview({ price: { cancellation_method: 'online' } });
	replies = { CAR_REVIEW: { review }, CAR_REVIEW_DELETE: reply };
	await open('CarsBookConfirmation', { email: 'ada@example.com', reference: 12 });
	fireEvent.click(await screen.findByRole('button', { name: 'Cancel Reservation' }));
	// Leaves the screen while the request is still pending. The notice must not depend on the
	// screen being mounted.
	await act(async () => navigationRef.goBack());
	await act(async () => answer({ cancel: { success: true } }));
	expect(useNotice.getState().notice?.message).toBe('Cancelled');
});

test('right after booking, a car that fails to load doesn’t suggest to try again', async () => {
	// The request succeeds here but brings no booking, which also counts as a failure to load.
	replies = { CAR_REVIEW: { review: null } };
	await open('CarsBookConfirmation', { email: 'ada@example.com', reference: 12, isNew: true });
	// The `s` flag lets the dot match the line breaks between the message and the trip number,
	// which must come last.
	await waitFor(() => expect(showInfo.mock.lastCall?.[1]).toMatch(/check your email.*\b12$/s));
});

test('a booked car that fails to load is named by its number', async () => {
	replies = {};
	await open('CarsBookConfirmation', { email: 'ada@example.com', reference: 12 });
	await waitFor(() => expect(showInfo.mock.lastCall?.[1]).toMatch(/offline.*\b12$/s));

	// The connection returns before the traveller closes the message.
	replies = { CAR_REVIEW: { review: sampleReview() } };
	await askAgain();
	await screen.findByText('Ada Lovelace', { exact: false });
	// The message is closed after the booking has loaded, so its callback must no longer leave the
	// screen.
	act(() => showInfo.mock.lastCall?.[2]?.());
	expect(navigationRef.getCurrentRoute()?.name).toBe('CarsBookConfirmation');
});
