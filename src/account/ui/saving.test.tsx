/*
 * Drives the forms for a traveler and for the profile through their labels and buttons, with the
 * backend replaced by a mock of Router.requestJSON. The tests then check what reached the mock or
 * what the form shows afterwards. They cover double taps, an emptied field, a refused change and a
 * profile reopened during its save.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { Preferences } from './profile/Preferences';
import { EditTraveler } from './travelers/EditTraveler';

const item = {
	hash: '1',
	name_first: 'Ada',
	name_last: 'Lovelace',
	birthday: '1990-12-10',
	gender: 'F',
};

const email = 'moved@example.com';

// Each row holds the screen, its parameters, the field and its new value, the button, and a part
// of the request that tells it from others.
test.each([
	['EditTraveler', { item }, 'First Name', 'Adele', 'Save', { hash: '1' }],
	['Preferences', undefined, 'Phone', '12125550100', 'Save', { action: 'save' }],
	['Preferences', undefined, 'Email', email, 'Verify', { action: 'verifyEmail' }],
] as const)('two quick taps send once: %s', async (name, params, field, value, label, data) => {
	const requestJSON = jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: true });
	renderScreen({ Tab: () => null, EditTraveler, Preferences });
	await openScreen(name, params);
	fireEvent.change(screen.getByLabelText(field), { target: { value } });
	const button = screen.getByRole('button', { name: label });
	// Nothing is awaited between the clicks, so the second one comes before the first request is
	// answered.
	fireEvent.click(button);
	fireEvent.click(button);
	// Lets pending promises settle, so that a second request would be recorded before the count.
	await act(async () => {});
	// Matches on a part of the data: a request with hash '1' counts even if it holds more, while
	// other requests through the same mock are left out.
	const isWanted = (sent: unknown) => expect.objectContaining(data).asymmetricMatch(sent);
	expect(requestJSON.mock.calls.filter(([, sent]) => isWanted(sent))).toHaveLength(1);
});

test('a field emptied in a saved traveler is sent, since the backend keeps what it doesn’t receive', async () => {
	const requestJSON = jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: true });
	renderScreen({ Tab: () => null, EditTraveler });
	await openScreen('EditTraveler', { item: { ...item, name_middle: 'King' } });
	fireEvent.change(screen.getByLabelText('Middle Name'), { target: { value: '' } });
	fireEvent.click(screen.getByRole('button', { name: 'Save' }));
	await act(async () => {});
	expect(requestJSON).toHaveBeenCalledWith('USER_PROFILE_TRAVELERS_EDIT', {
		traveler: { ...item, name_middle: '' },
		hash: '1',
	});
});

test('a change of a traveler that the backend refuses stays in the form', async () => {
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: false, message: 'Too long' });
	renderScreen({ Tab: () => null, EditTraveler });
	await openScreen('EditTraveler', { item });
	fireEvent.change(screen.getByLabelText('First Name'), { target: { value: 'Adelaide' } });
	fireEvent.click(screen.getByRole('button', { name: 'Save' }));
	// The message is the second argument. Until the alert is shown there is no last call, so the
	// comparison fails and waitFor tries again.
	await waitFor(() => expect(showInfo.mock.lastCall?.[1]).toBe('Too long'));
	expect(screen.getByLabelText('First Name')).toHaveProperty('value', 'Adelaide');
	jest.mocked(console.warn).mockClear();
});

test('a profile opened again while it is being saved waits for that', async () => {
	// Plays the number stored by the backend. It changes when finish runs, so a load answered
	// earlier would bring 111.
	let phone = '111';
	let finish = () => {};
	const slow = new Promise<object>((resolve) => {
		finish = () => {
			phone = '222';
			resolve({ success: true });
		};
	});
	// Saving hangs until finish is called; other requests are answered at once with the current
	// number.
	jest
		.spyOn(Router, 'requestJSON')
		.mockImplementation(async (type) =>
			type === 'USER_UPDATE_PROFILE' ? slow : { success: true, user: { pseudo: true, phone } },
		);
	renderScreen({ Tab: () => null, Preferences });
	await openScreen('Preferences', undefined);
	fireEvent.change(screen.getByLabelText('Phone'), { target: { value: '222' } });
	fireEvent.click(screen.getByRole('button', { name: 'Save' }));
	await act(async () => navigationRef.goBack());
	await openScreen('Preferences', undefined);
	// Throws if there is no spinner, so this line is itself a check.
	screen.getByRole('progressbar');
	finish();
	await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
	await waitFor(() => expect(screen.getByLabelText('Phone')).toHaveProperty('value', '222'));
});
