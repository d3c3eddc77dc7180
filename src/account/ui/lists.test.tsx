import { cache, openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { setErrorReporter } from '@/core/errors';
import { navigationRef } from '@/navigation/navigation';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { bookingsQuery } from '../data/trips/bookings';
import { SubscriptionPreferences } from './profile/SubscriptionPreferences';
import { Travelers } from './travelers/Travelers';
import { Favorites } from './trips/Favorites';

const refusal = { success: false, message: 'Not today' };
const flight = { type: 0, email: 'a@b.co', locator: 'ABC', infoMain: 'Rome' };
const newsletter = { key: 'flight-deals', isSubbed: true };

const answer = (reply: object) => jest.spyOn(Router, 'requestJSON').mockResolvedValue(reply);

beforeEach(() => setErrorReporter(() => {}));

test.each([
	['travelers that the backend refuses', Travelers, refusal, 'Not today'],
	['travelers that a reply lacks', Travelers, { success: true, ff_map: [] }, 'Retry'],
	['a traveler without a name', Travelers, { travelers: [{ hash: '7' }] }, 'Delete'],
	['no travelers', Travelers, { travelers: [] }, /^You currently have no saved/],
	['newsletters that the backend refuses', SubscriptionPreferences, refusal, 'Not today'],
	['newsletters', SubscriptionPreferences, { subscriptions: [newsletter] }, 'Flight Deals'],
])('%s', async (_, list, reply, text) => {
	answer(reply);
	renderScreen({ list });
	await screen.findByText(text);
});

test('price alerts load at each focus, but not at a return to the app while they are covered', async () => {
	const request = answer({ success: true, alerts: [] }).mockClear();
	renderScreen({ Favorites, About: () => null });
	await screen.findByText('Find flights');
	await openScreen('About', undefined);
	await act(async () => {
		simulatedDevice.set({ appState: 'background' });
		simulatedDevice.set({ appState: 'active' });
	});
	expect(request).toHaveBeenCalledTimes(1);
	await act(async () => navigationRef.goBack());
	expect(request).toHaveBeenCalledTimes(2);
});

test('a price alert that can’t be switched off is on again, and a popup names its route', async () => {
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	const alert = { id: 7, src: 'JFK', dst: 'CDG', depart_date: '2030-05-01', enabled: true };
	const airports = { JFK: 'New York', CDG: 'Paris' };
	jest
		.spyOn(Router, 'requestJSON')
		.mockImplementation(async (type) =>
			type === 'FAVORITES_FETCH' ? { success: true, alerts: [alert], airports } : refusal,
		);
	renderScreen({ Favorites });
	const toggle = await screen.findByRole('switch', { name: 'New York to Paris', checked: true });
	fireEvent.click(toggle);
	await waitFor(() => expect(showInfo.mock.lastCall?.[0]).toBe('New York to Paris'));
	expect(screen.getByRole('switch', { checked: true })).toBeTruthy();
});

test('a reply without bookings is an error only if the backend refuses', async () => {
	const read = () => cache.fetchQuery(bookingsQuery(true));
	answer(refusal);
	await expect(read()).rejects.toThrow('Not today');
	answer({ ...refusal, bookings: [flight] });
	expect(await read()).toHaveLength(1);
	cache.clear();
	answer({});
	expect(await read()).toEqual([]);
});
