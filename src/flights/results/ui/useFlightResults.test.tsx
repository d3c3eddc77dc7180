import { type RouteProp, useRoute } from '@react-navigation/native';
import { renderScreen } from '@test/renderScreen';
import { act, screen } from '@testing-library/react';
import { useStore } from 'zustand';
import { Router } from '@/core/backend/Router';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { simulatedDevice } from '@/platform/simulatedDevice';
import type { FlightResultsRoutes } from '../routes';
import { useFlightResults } from './useFlightResults';

function Flights() {
	const { params } = useRoute<RouteProp<FlightResultsRoutes, 'Flights'>>();
	const { search } = useStore(useFlightResults(params).store);
	const route = [params.departureDate, params.returnDate, params.pendingTrip];
	return `Results: ${search.departureDate} ${search.returnDate} Route: ${route.join(' ')}`;
}

test('results that stay open overnight begin again today, without the trip of their link', async () => {
	jest.useFakeTimers({ now: new Date('2025-03-10T22:00') });
	jest.spyOn(Router, 'requestJSON').mockReturnValue(new Promise(() => {}));
	const initialParams = {
		srcSuggestion: mapAirportCodeToSuggestion('JFK'),
		dstSuggestion: mapAirportCodeToSuggestion('LAX'),
		departureDate: '2025-03-10',
		returnDate: '2025-03-14',
		pendingTrip: 'AA1',
	};
	renderScreen({ Flights: { screen: Flights, initialParams } });
	const returnToApp = () =>
		act(async () => {
			simulatedDevice.set({ appState: 'background' });
			simulatedDevice.set({ appState: 'active' });
		});
	await returnToApp();
	screen.getByText('Results: 2025-03-10 2025-03-14 Route: 2025-03-10 2025-03-14 AA1');
	jest.setSystemTime(new Date('2025-03-11T08:00'));
	await returnToApp();
	screen.getByText('Results: 2025-03-11 2025-03-14 Route: 2025-03-11 2025-03-14');
});
