/*
 * Tests the itinerary screen inside a navigator, with requests, the in-app browser and alerts
 * replaced by spies. The tests check what a booking sends and hands to the next screen, which half
 * is still asked for, how the itinerary follows the results, and what cancels a booking or makes
 * it fail. `open` renders the app and returns the results store, so a test can change the results
 * under the open screen, while `tap` and `route` act on the screen and read where it led.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { createStore } from 'zustand/vanilla';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { FareClass } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import type { Trip } from '@/core/trip/Trip';
import { newResults } from '@/flights/results/model/results/ResultsState';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { FlightDetailsScreen } from './FlightDetails';

const FlightsBookFlow = createNativeStackNavigator({
	screens: { FlightDetails: FlightDetailsScreen, FlightsBookPartnerLinks: () => null },
});

/**
 * The flights go on to LAS, but `count: 1` ends the trip at LAX, which the first case below
 * expects as `dstCode`. Prices are in cents: 12,900 appears as $129 on a button.
 */
const departTrip = sampleTrip({
	segments: [
		'AA100 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00',
		'AA300 LAX 2030-01-10T14:00:00-08:00 LAS 2030-01-10T15:00:00-08:00',
	],
	count: 1,
	data: 'out',
	one_way_price: 12_900,
});
/**
 * Adds a flight back to `departTrip`. The price decides how it is sold: `round_trip_price` leads
 * to one "Book Now", `one_way_price` to a button for each half.
 */
const returnTrip = (prices: object) =>
	sampleTrip(
		{
			segments: ['BA400 LAX 2030-01-15T08:00:00-08:00 JFK 2030-01-15T16:00:00-05:00'],
			data: 'back',
			...prices,
		},
		departTrip,
	);
const together = returnTrip({ round_trip_price: 26_000 });
const separately = returnTrip({ one_way_price: 9_900 });

const search = {
	srcSuggestion: mapAirportCodeToSuggestion('JFK'),
	dstSuggestion: mapAirportCodeToSuggestion('LAX'),
	departureDate: '2030-01-10',
	returnDate: '2030-01-15',
	passengers: new Passengers(1, 1, 1),
	fareClass: FareClass.ECONOMY,
};

/** The warnings need names and lists, and this reply has none. */
const session = { tiny: 'token', info: { isHiddenCity: true, cities: null } };
/**
 * What the next screen has to receive for that reply: `cities` turns from null into an empty
 * object, and the absent list and name become empty values.
 */
const begun = {
	tiny: 'token',
	info: { isHiddenCity: true, cities: {}, nonOriginCountries: [], to: '' },
};
const request = jest.spyOn(Router, 'requestJSON');
const redirect = jest.spyOn(Router, 'requestRedirect');
const openPage = jest.spyOn(InAppBrowser, 'openTarvolinRedirect').mockResolvedValue();
const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();

beforeEach(() => {
	// Today lies before the departure on 10 January, so the itinerary starts out valid. With
	// `advanceTimers` the fake clock keeps moving with real time, so waiting code can finish.
	jest.useFakeTimers({ now: new Date('2030-01-01T12:00:00'), advanceTimers: true });
	// Forgets recorded calls but keeps stubbed results, including those of an earlier test, so a
	// test that books sets its own reply first.
	jest.clearAllMocks();
	jest.spyOn(AnalyticsHelper, 'handleError').mockReturnValue();
	// Set anew each time, because some tests below turn it off.
	LocalDataStorage.setBwtEnabled(true);
});

async function open(trip: Trip) {
	const results = createStore(() => newResults(search, { filters: undefined }));
	renderScreen({
		Tab: () => null,
		FlightsBookFlow,
		// These two draw nothing and serve the cancellation test as places to go to.
		InnerModal: () => null,
		PubSubModal: () => null,
	});
	await openScreen('FlightsBookFlow', {
		screen: 'FlightDetails',
		params: { trip, search, results: new LiveParam(results) },
	});
	// The same store that the screen reads, so `setState` on it changes what is shown.
	return results;
}
/**
 * The async `act` lets replies that are ready be handled before the test goes on. `getByText`
 * throws unless exactly one element matches, so each tap also checks its button.
 */
const tap = (button: string) => act(async () => fireEvent.click(screen.getByText(button)));
const route = () => navigationRef.getCurrentRoute();

// Each case gives the button, the trip, the fields sent and the params handed on. A joint round
// trip sends both tokens, while a half sends just its own as `tripMeta` and asks for the other
// half. The return half swaps the airports, being a trip of its own.
test.each([
	['Book Now', departTrip, { tripMeta: 'out' }, { srcCode: 'JFK', dstCode: 'LAX' }],
	['Book Now', together, { tripMeta: 'out', tripReturnMeta: 'back' }, { tripReturn: together }],
	[
		'Book Departing for $129',
		separately,
		{ tripMeta: 'out' },
		{ trip: departTrip, showBookOtherFlightReminder: 'returning' },
	],
	[
		'Book Returning for $99',
		separately,
		{ tripMeta: 'back' },
		{ srcCode: 'LAX', dstCode: 'JFK', showBookOtherFlightReminder: 'departing' },
	],
])('"%s" passes on the booked trip', async (button, trip, sent, handedOn) => {
	request.mockResolvedValue(session);
	await open(trip);
	await tap(button);
	const body = {
		quantity: 1,
		quantityChild: 1,
		quantityInfantsLap: 1,
		fareClass: 'economy',
		redirect: false,
		tripReturnMeta: undefined,
		...sent,
	};
	// Compares the whole list of calls, so a second request would fail the test too.
	expect(request.mock.calls).toEqual([
		['FLIGHT_BOOK', expect.objectContaining(body), expect.anything()],
	]);
	expect(route()).toMatchObject({
		name: 'FlightsBookPartnerLinks',
		params: { ...begun, ...handedOn },
	});
});

test('once one half is booked, booking the other no longer asks for it', async () => {
	request.mockResolvedValue(session);
	await open(separately);
	// Books a half, notes what the next screen was given and goes back. `finish` can be called
	// later to report that this half has really been booked.
	const askedAfter = async (button: string) => {
		await tap(button);
		const { onHalfBooked, showBookOtherFlightReminder } = Object(route()?.params);
		act(() => navigationRef.goBack());
		return { asks: showBookOtherFlightReminder, finish: () => onHalfBooked.value() };
	};
	const departing = await askedAfter('Book Departing for $129');
	// Opening the departure did not finish it, so the return still asks for it.
	expect((await askedAfter('Book Returning for $99')).asks).toBe('departing');
	departing.finish();
	expect((await askedAfter('Book Departing for $129')).asks).toBe('returning');
	const returning = await askedAfter('Book Returning for $99');
	// The departure is finished by now, so nothing is left to ask for.
	expect(returning.asks).toBeUndefined();
	returning.finish();
	// Once the return is finished as well, booking it again asks for the departure anew.
	expect((await askedAfter('Book Returning for $99')).asks).toBe('departing');
});

test('a return that is booked alone becomes a one-way trip, without changing the itinerary', async () => {
	request.mockResolvedValue(session);
	await open(separately);
	// Kept as text, because a second reference to the object would show the same changes and prove
	// nothing.
	const before = JSON.stringify(separately);
	await tap('Book Returning for $99');
	expect(route()?.params).toMatchObject({
		trip: {
			departTrip: undefined,
			response: { info: { from: { city: 'Los Angeles' }, to: { city: 'New York' } } },
		},
	});
	expect(JSON.stringify(separately)).toBe(before);

	act(() => navigationRef.goBack());
	await tap('Book Returning for $99');
	expect(route()?.name).toBe('FlightsBookPartnerLinks');
	// Both requests must be equal, which fails if the first booking altered the trip.
	expect(request.mock.calls[1]?.[1]).toEqual(request.mock.calls[0]?.[1]);
});

test('the savings of separate tickets appear once the round trips have loaded', async () => {
	const results = await open(separately);
	// No round trip is known yet, so there is nothing to compare the separate prices with.
	expect(screen.queryByText(/separate tickets/)).toBeNull();
	// The return flight on screen, now with a round-trip price of 26,000 cents, which has to
	// appear as $260 in two places.
	const asRoundTrip = { ...separately.flightData, round_trip_price: 26_000 };
	act(() => results.setState({ roundTrips: { ...departTrip.flightData, inbound: [asRoundTrip] } }));
	screen.getByText(/separate tickets/);
	expect(screen.getAllByText('$260')).toHaveLength(2);
});

test('an itinerary follows the results until one of its flights is booked', async () => {
	request.mockResolvedValue(session);
	const results = await open(separately);
	// Both versions of the return are the same flight at different prices, so the screen
	// recognises the new one by its flight key.
	const show = (trip: Trip) =>
		act(() => results.setState({ departure: departTrip, returns: [trip] }));
	show(together);
	screen.getByText('Book Now');
	show(separately);
	await tap('Book Departing for $129');
	act(() => navigationRef.goBack());
	show(together);
	// The tap on the departure has fixed the itinerary, so the joint fare no longer replaces the
	// separate buttons.
	screen.getByText('Book Returning for $99');
});

test.each([
	['gives way to the results of today', [], 'Tab'],
	['stays for the return if its departure is booked', ['Book Departing for $129'], 'FlightDetails'],
])('an itinerary left open until its day has passed %s', async (_, booked, screenAfter) => {
	request.mockResolvedValue(session);
	await open(separately);
	// Tapping and going back is enough to keep the itinerary; the purchase need not be finished.
	for (const button of booked) {
		await tap(button);
		act(() => navigationRef.goBack());
	}
	// One day after the departure. The screen notices when the app returns from the background.
	jest.setSystemTime(new Date('2030-01-11T08:00:00'));
	await act(async () => simulatedDevice.set({ appState: 'background' }));
	await act(async () => simulatedDevice.set({ appState: 'active' }));
	expect(route()?.name).toBe(screenAfter);
});

test.each([
	['closing the screen', () => navigationRef.goBack(), 'Tab'],
	[
		'opening another one',
		() => navigationRef.navigate('InnerModal', { screen: 'About' }),
		'InnerModal',
	],
])('the last tap counts, and %s cancels the booking', async (_, leave, next) => {
	const signals: (AbortSignal | undefined)[] = [];
	// Each request stays open until its signal is aborted, so a booking is still running when the
	// screen is left.
	request.mockImplementation((_type, _data, signal) => {
		signals.push(signal);
		return new Promise((_, reject) => {
			signal?.addEventListener('abort', () => reject(new Error('Aborted')));
		});
	});
	await open(departTrip);
	await tap('Book Now');
	await tap('Book Now');
	// A popup that opens above the itinerary and closes again must leave the booking running.
	const showPopup = { type: 'NAVIGATE', payload: { name: 'PubSubModal' } };
	await act(async () => navigationRef.dispatch(showPopup));
	await act(async () => navigationRef.goBack());
	// The second tap aborted the first request, and the popup did not abort the second.
	expect(signals.map((signal) => signal?.aborted)).toEqual([true, false]);
	await act(async () => leave());
	expect(signals.map((signal) => signal?.aborted)).toEqual([true, true]);
	// An aborted request rejects like a failed one, yet no alert may appear.
	expect([showInfo.mock.calls, route()?.name]).toEqual([[], next]);
});

test.each([
	['no connection', () => request.mockRejectedValue(new Error('Network request failed'))],
	['a refusal', () => request.mockResolvedValue({ success: false })],
	[
		'a refusal in place of a partner',
		() => {
			// The redirect leads back to the booking address itself, which has to count as a
			// refusal and not as a partner's page.
			LocalDataStorage.setBwtEnabled(false);
			redirect.mockResolvedValue(Router.getURL('FLIGHT_BOOK'));
		},
	],
])('%s shows an error on the itinerary', async (_, prepare) => {
	prepare();
	await open(departTrip);
	await tap('Book Now');
	expect(showInfo.mock.calls).toEqual([['Error', expect.stringContaining('went wrong')]]);
	expect([route()?.name, openPage.mock.calls]).toEqual(['FlightDetails', []]);
});

test('without the app’s own checkout, a partner’s page opens', async () => {
	LocalDataStorage.setBwtEnabled(false);
	redirect.mockResolvedValue('https://partner.example/book');
	await open(departTrip);
	await tap('Book Now');
	expect(redirect.mock.calls[0]?.[1]).toMatchObject({ redirect: true, tripMeta: 'out' });
	expect(openPage.mock.calls).toEqual([['https://partner.example/book']]);
	// The partner's page opens in the in-app browser, so the route stays the same.
	expect(route()?.name).toBe('FlightDetails');
});
