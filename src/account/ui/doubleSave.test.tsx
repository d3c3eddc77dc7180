import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { Preferences } from './profile/Preferences';
import { EditTraveler } from './travelers/EditTraveler';

const item = {
	hash: '1',
	name_first: 'Ada',
	name_last: 'Lovelace',
	birthday: '1990-12-10',
	gender: 'F',
};

test.each([
	['EditTraveler', { item }, 'First Name', 'Adele', 'USER_PROFILE_TRAVELERS_EDIT'],
	['Preferences', undefined, 'Phone', '12125550100', 'USER_UPDATE_PROFILE'],
] as const)('two quick taps save once: %s', async (name, params, field, value, request) => {
	const requestJSON = jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: true });
	renderScreen({ Tab: () => null, EditTraveler, Preferences });
	await openScreen(name, params);
	fireEvent.change(screen.getByLabelText(field), { target: { value } });
	const save = screen.getByRole('button', { name: 'Save' });
	fireEvent.click(save);
	fireEvent.click(save);
	await act(async () => {});
	expect(requestJSON.mock.calls.filter(([type]) => type === request)).toHaveLength(1);
});
