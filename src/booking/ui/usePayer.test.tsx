/*
 * Tests what happens to an open checkout when its user leaves. The typed name stands for the
 * user's data: the payer count is the key of the form, so a new count mounts a fresh, empty field.
 * The form can also start a booking that stays pending until the test ends it, which shows that
 * the reset waits for the result.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { publish } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE, type LeaveReason } from '@/core/constants/topics';
import { navigationRef } from '@/navigation/navigation';
import { usePayer } from './usePayer';
import { useSoleBooking } from './useSoleBooking';

let endBooking: () => void;
let bookAgain: ReturnType<typeof useSoleBooking>['goOn'];
const showEnding = jest.fn();

const Blank = () => null;
const CarsBook = () => <Form key={usePayer()} />;

function Form() {
	const { start, goOn } = useSoleBooking('cars');
	const book = () =>
		start(async () => {
			// Keeps the booking running until `endBooking` is called, and keeps `goOn` of this
			// form for use after it is gone.
			await new Promise<void>((resolve) => {
				endBooking = resolve;
				bookAgain = goOn;
			});
			return { type: 'failed', show: showEnding };
		});
	return <TextInput accessibilityLabel="Name" onSubmitEditing={book} />;
}

const field = () => screen.getByLabelText<HTMLInputElement>('Name');
const leave = (reason: LeaveReason) => act(async () => publish(EVENTS_USER_DID_LEAVE, { reason }));
const shown = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(async () => {
	renderScreen({ Tab: Blank, CarsBook, TripDetails: Blank, Auth: Blank, PubSubModal: Blank });
	await openScreen('CarsBook', { contract_token: 'offer' });
	fireEvent.change(field(), { target: { value: 'Ada' } });
});

test('the checkout is kept after a session has expired, but is reset for another user', async () => {
	for (const name of ['TripDetails', 'Auth', 'PubSubModal'] as const) {
		await act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));
	}
	await leave('expired');
	expect(field().value).toBe('Ada');
	// The three screens opened here lie over the tab and the checkout, and all five stay.
	expect(shown()).toHaveLength(5);
	await leave('replaced');
	expect(field().value).toBe('');
	// The sign-in screen isn't finished yet.
	expect(shown()).toEqual(['Tab', 'CarsBook', 'Auth']);
});

test('a running booking is finished and its result is shown', async () => {
	fireEvent.keyDown(field(), { key: 'Enter' });
	// The booking still belongs to the old user, so the form isn't reset yet.
	await leave('signed-out');
	expect(field().value).toBe('Ada');
	await act(async () => endBooking());
	expect(showEnding).toHaveBeenCalledTimes(1);
	expect(field().value).toBe('');
	// The popup may offer to book despite a warning.
	const book = jest.fn();
	// This function belongs to the form that was unmounted by the reset, and must no longer start
	// anything.
	bookAgain(book);
	expect(book).not.toHaveBeenCalled();
});
