/*
 * Tests useAnywhereSearch through a small screen that prints the origin's code and hands the
 * hook's result to the tests. Requests never settle and the timers are fake, so each step is
 * driven by the clock, the mocked location or setFilters.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { renderScreen } from '@test/renderScreen';
import { act, screen } from '@testing-library/react';
import * as location from '@/contexts/location';
import { Router } from '@/core/backend/Router';
import { LocationSource } from '@/core/location/LocationValue';
import type { FlightResultsRoutes } from '../../routes';
import { useAnywhereSearch } from './useAnywhereSearch';

// Without maps the hook starts with the list, which may search without waiting for a map.
jest.mock('@/core/maps/hasMaps', () => ({ hasMaps: () => false }));

/**
 * Reassigned on each render, so read it again after an act to see the new state.
 */
let anywhere: ReturnType<typeof useAnywhereSearch>;
function WildcardFlights() {
	const { params } = useRoute<RouteProp<FlightResultsRoutes, 'WildcardFlights'>>();
	anywhere = useAnywhereSearch(params);
	return `From ${anywhere.search.srcSuggestion?.code}`;
}

const nearest = jest.spyOn(location, 'useLocationContext');
/**
 * A new but equal object for each call, so the last test needs a comparison by content.
 */
const nonstop = () => ({ stops: { none: true, one: false } });

beforeEach(() => {
	jest.useFakeTimers();
	jest.spyOn(Router, 'requestJSON').mockReturnValue(new Promise(() => {}));
	nearest.mockReturnValue(undefined);
	const initialParams = { departureDate: '2100-03-10' };
	renderScreen({ WildcardFlights: { screen: WildcardFlights, initialParams } });
});

test('a search from here stays where it began, also if the traveller moves on', () => {
	screen.getByText('From undefined');
	act(() => jest.advanceTimersByTime(10_000));
	screen.getByText('From NYC');
	// JFK may replace the fallback NYC, but EWR, coming later, may not replace JFK. The filters
	// differ in each round because equal ones would cause no render.
	for (const src of ['JFK', 'EWR']) {
		const airport = { src, name: src, city: 'New York', country: 'US', nearest: true } as const;
		nearest.mockReturnValue({ airport, source: LocationSource.IP });
		act(() => anywhere.setFilters(src === 'JFK' ? nonstop() : undefined));
		screen.getByText('From JFK');
	}
});

test('filters confirmed without a change are no new ones, for which the list would go to its top', () => {
	act(() => anywhere.setFilters(nonstop()));
	const { filters } = anywhere;
	act(() => anywhere.setFilters(nonstop()));
	expect(anywhere.filters).toBe(filters);
});
