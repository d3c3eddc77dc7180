/*
 * Checks that changing the search through the hook clears the `pendingTrip` route parameter. A
 * small screen prints its route parameters on a button that flips the airports, so one click shows
 * both effects.
 */
import { useRoute } from '@react-navigation/native';
import { renderScreen } from '@test/renderScreen';
import { fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { FlightResults } from '../../data/FlightResults';
import { searchOf } from '../../model/searchOf';
import { useSearchEditing } from './useSearchEditing';

const results = new FlightResults(
	searchOf({
		srcSuggestion: mapAirportCodeToSuggestion('JFK'),
		dstSuggestion: mapAirportCodeToSuggestion('LAX'),
		departureDate: '2030-01-10',
	}),
);
afterEach(() => results.close());

function Flights() {
	const { onAirportsFlip } = useSearchEditing(results, false);
	return (
		<button onClick={onAirportsFlip} type="button">
			{JSON.stringify(useRoute().params)}
		</button>
	);
}

test('another search forgets the trip of the link that opened this one', () => {
	// Keeps the flip from sending a real request.
	jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: true });
	renderScreen({ Flights: { screen: Flights, initialParams: { pendingTrip: 'AA1' } } });
	fireEvent.click(screen.getByText('{"pendingTrip":"AA1"}'));
	// `JSON.stringify` leaves out undefined values, so a cleared `pendingTrip` prints as `{}`.
	expect(screen.getByText('{}')).toBeTruthy();
	// The search began as JFK to LAX, so LAX as the source proves the flip.
	expect(results.state.search.srcSuggestion.code).toBe('LAX');
});
