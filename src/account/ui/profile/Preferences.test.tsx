/*
 * Checks, through the rendered form, what happens when a `USER_INFO` reply comes late. The tests
 * share one spy on `Router.requestJSON`, and each gives it its own replies before rendering.
 */
import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { Preferences } from './Preferences';

const requestJSON = jest.spyOn(Router, 'requestJSON');

test('a slow reply does not bring back what a save has replaced', async () => {
	let answer = (_reply: object) => {};
	const slow = new Promise<object>((resolve) => (answer = resolve));
	requestJSON.mockImplementation(async (type) => (type === 'USER_INFO' ? slow : { success: true }));
	renderScreen({ Preferences });
	const phone = screen.getByLabelText('Phone');
	fireEvent.change(phone, { target: { value: '222' } });
	fireEvent.click(screen.getByRole('button', { name: 'Save' }));
	// Lets the save finish before the old reply with '111' is released. In the other order, the
	// reply would count as usable.
	await act(async () => {});
	await act(async () => answer({ success: true, user: { pseudo: true, phone: '111' } }));
	expect(phone).toHaveProperty('value', '222');
});

test('an account that needs its e-mail address keeps it, even if its record arrives late', async () => {
	const user = { activated: true, email: 'a@b.co', source: 'tarvolin' };
	const reply = { success: true, user };
	requestJSON.mockImplementation(async () => reply);
	renderScreen({ Preferences });
	const email = screen.getByLabelText('Email');
	expect(email).toHaveProperty('value', '');
	await act(async () => {});
	expect(email).toHaveProperty('value', user.email);
	fireEvent.change(email, { target: { value: '' } });
	// For the source 'tarvolin' an empty address counts as unverified, so clearing the field
	// brings up this message.
	screen.getByText(/needs verification/i);
});
