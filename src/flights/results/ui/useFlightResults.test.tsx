/*
 * Runs `useFlightResults` inside a small screen that prints the store's search next to the route's
 * parameters, so one line of text shows whether the two agree. The tests replace the backend
 * request, then drive the hook from outside: by moving the clock and the app state, or by
 * switching the connection off and on.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { renderScreen } from '@test/renderScreen';
import { act, screen } from '@testing-library/react';
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { sampleReply } from '@/core/trip/sampleReply.fixture';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import type { FlightResultsRoutes } from '../routes';
import { useFlightResults } from './useFlightResults';

function Flights() {
	const { params } = useRoute<RouteProp<FlightResultsRoutes, 'Flights'>>();
	const { search } = useStore(useFlightResults(params).store);
	const route = [params.departureDate, params.returnDate, params.pendingTrip];
	// A `pendingTrip` that has been removed joins as an empty string. The space it leaves at the
	// end is trimmed by `getByText`.
	return `Results: ${search.departureDate} ${search.returnDate} Route: ${route.join(' ')}`;
}

const initialParams = {
	srcSuggestion: mapAirportCodeToSuggestion('JFK'),
	dstSuggestion: mapAirportCodeToSuggestion('LAX'),
	departureDate: '2025-03-10',
	returnDate: '2025-03-14',
	pendingTrip: 'AA1',
};

test('results that stay open overnight begin again today, without the trip of their link', async () => {
	jest.useFakeTimers({ now: new Date('2025-03-10T22:00') });
	// The request never settles, so no reply can change the results while the dates are checked.
	jest.spyOn(Router, 'requestJSON').mockReturnValue(new Promise(() => {}));
	renderScreen({ Flights: { screen: Flights, initialParams } });
	const returnToApp = () =>
		act(async () => {
			simulatedDevice.set({ appState: 'background' });
			simulatedDevice.set({ appState: 'active' });
		});
	// Coming back on the same day must change nothing, not even the trip of the link.
	await returnToApp();
	screen.getByText('Results: 2025-03-10 2025-03-14 Route: 2025-03-10 2025-03-14 AA1');
	jest.setSystemTime(new Date('2025-03-11T08:00'));
	await returnToApp();
	// Only the departure has passed: it moves from the 10th to the 11th, while the return on the
	// 14th stays.
	screen.getByText('Results: 2025-03-11 2025-03-14 Route: 2025-03-11 2025-03-14');
});

test('a search whose prices have failed begins again when the phone is online', async () => {
	jest.useFakeTimers({ now: new Date('2025-03-10T08:00') });
	jest.spyOn(AnalyticsHelper, 'handleError').mockReturnValue();
	const flight = 'AA1 JFK 2025-03-10T08:00:00-04:00 LAX 2025-03-10T11:00:00-07:00';
	const request = jest.spyOn(Router, 'requestJSON').mockImplementation(async (_, data) => {
		// Only requests that carry filters fail. The others find one flight.
		if (data?.filters) throw new Error('Network request failed');
		return sampleReply([{ segments: [flight] }]);
	});
	const filters = { stops: { none: true, one: false } };
	renderScreen({ Flights: { screen: Flights, initialParams: { ...initialParams, filters } } });
	const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
	await settle();
	// Forgets the calls of the first search but keeps the implementation, so the expectation below
	// sees only what the reconnection causes.
	request.mockClear();
	// The manager starts out online and tells its listeners only about changes, so it has to go
	// offline first.
	act(() => onlineManager.setOnline(false));
	act(() => onlineManager.setOnline(true));
	await settle();
	expect(request.mock.calls.map(([type]) => type)).toContain('FLIGHT_SEARCH');
});
