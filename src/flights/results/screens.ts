/*
 * Maps the two routes of the flight results to their screens. Each screen's module is imported
 * inside a callback, so this table can be loaded without them.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { FlightResultsRoutes } from './routes';

export const flightResultsScreens: ScreenTable<FlightResultsRoutes> = {
	Flights: {
		screen: lazyScreen(async () => (await import('./ui/Flights')).FlightsScreen),
		// The screen draws its own header.
		options: { headerShown: false },
	},
	WildcardFlights: {
		screen: lazyScreen(async () => (await import('./ui/anywhere/WildcardFlights')).WildcardFlights),
		options: { headerShown: false },
	},
};
