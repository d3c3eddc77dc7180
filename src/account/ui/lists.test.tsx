import { cache, renderScreen } from '@test/renderScreen';
import { screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { setErrorReporter } from '@/core/errors';
import { bookingsQuery } from '../data/trips/bookings';
import { SubscriptionPreferences } from './profile/SubscriptionPreferences';
import { Travelers } from './travelers/Travelers';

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
	['newsletters', SubscriptionPreferences, { subscriptions: [newsletter] }, 'Flight deals'],
])('%s', async (_, list, reply, text) => {
	answer(reply);
	renderScreen({ list });
	await screen.findByText(text);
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
