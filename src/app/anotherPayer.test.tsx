/*
 * Takes the flight, hotel and car checkouts through an expired session and a sign-in by someone
 * else. Replies are mocked at two methods of `Router`, whose recorded calls also show how many
 * booking sessions were opened. The screens are rendered without the app's start, so the test
 * itself subscribes the request cache to account changes. `content` then gathers what the page
 * still holds of the first user.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { sampleContract } from '@/cars/model/booking/sampleContract.fixture';
import { CarsBook } from '@/cars/ui/booking/CarsBook';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { User } from '@/core/user/User';
import {
	ada,
	sampleCheckout,
	sampleDetails,
} from '@/flights/checkout/model/sampleCheckout.fixture';
import { FlightsBook } from '@/flights/checkout/ui/FlightsBook';
import { sampleBook, sampleRoute } from '@/hotels/details/model/checkout/sampleRoom.fixture';
import { HotelsBookNav } from '@/hotels/details/ui/checkout/HotelsBook';
import { emptyRequestCache } from './requestCache';

const trip = sampleTrip({ segments: ['AA1 JFK 2030-01-10T08:00:00Z LAX 2030-01-10T13:00:00Z'] });

/**
 * Ada is in the cached parameters as well as in the user's preferences, so the later check that
 * her name is gone covers both sources.
 */
const flight = {
	tiny: 'token',
	trip,
	srcCode: 'JFK',
	dstCode: 'LAX',
	details: {
		...sampleCheckout({}, sampleDetails({ numAdults: 1, numInfantsLap: 0 })).details,
		cachedParams: { traveler_information: { travellers: [ada], email: 'ada@example.com' } },
	},
};
const room = sampleRoute();

/**
 * Request types that aren't listed get `{ success: true }` from the mock in `beforeEach`.
 */
const replies: Partial<Record<RequestType, object>> = {
	CAR_BOOK: { contract: sampleContract() },
	HOTEL_BOOK: sampleBook(),
	USER_PROFILE_TRAVELERS: { travelers: [] },
};
const requestJSON = jest.spyOn(Router, 'requestJSON');
const requestURL = jest.spyOn(Router, 'requestURL');
/** Counts the booking sessions. Flights keep the session of their first request. */
const sessions = () =>
	requestURL.mock.calls.length +
	requestJSON.mock.calls.filter(([type]) => type === 'CAR_BOOK').length;

const signIn = (first_name: string) =>
	act(async () => {
		User.setAuthenticatedSessionID(first_name);
		const email = `${first_name.toLowerCase()}@example.com`;
		LocalDataStorage.setUserPreferences({ first_name, last_name: 'Lovelace', email });
		User.makeAccountActive();
	});

/** Everything on the screen, including fields and collapsed steps. */
const content = () =>
	[...document.querySelectorAll('input')].map(({ value }) => value).join() +
	document.body.textContent;

// As `start` does.
subscribe(EVENTS_AUTH_DID_CHANGE, emptyRequestCache);

beforeEach(() => {
	jest.spyOn(User, 'getRewardsSummary').mockResolvedValue(undefined);
	// `mockReset` also forgets recorded calls, so `sessions` counts from 0 in each case.
	requestJSON.mockReset().mockImplementation(async (type) => replies[type] ?? { success: true });
	requestURL.mockReset().mockImplementation(async (url) => ({
		status: 200,
		statusText: 'OK',
		url,
		headers: new Headers(),
		text: async () => JSON.stringify({ tiny: 'token' }),
	}));
});

test.each([
	['FlightsBook', flight],
	['HotelsBook', room],
	['CarsBook', { contract_token: 'offer' }],
] as const)(
	'%s drops the card when the session ends, and all other data when another user signs in',
	async (name, params) => {
		await signIn('Ada');
		renderScreen({ Tab: () => null, FlightsBook, HotelsBook: HotelsBookNav, CarsBook });
		await openScreen(name, params);
		const type = (field: string, value: string) =>
			fireEvent.change(screen.getByLabelText(field), { target: { value } });
		await screen.findByLabelText('Card Number');
		type('Card Number', '4242424242424242');
		type('Security Code', '7391');
		type('Phone Number', '5550100');

		await act(async () => User.logout('expired'));
		// Four digits of the number are enough to find it whether or not the field shows it in
		// groups of four.
		expect(content()).not.toMatch(/4242|7391/);
		expect(content()).toMatch(/Ada.*5550100/s);
		// Counted after the logout, so that the difference below holds only what the second
		// sign-in requests.
		const before = sessions();
		await signIn('Bob');
		await waitFor(() => expect(content()).toContain('Bob'));
		expect(content()).not.toMatch(/ada|5550100/i);
		expect(sessions() - before).toBe(name === 'FlightsBook' ? 0 : 1);
	},
);
