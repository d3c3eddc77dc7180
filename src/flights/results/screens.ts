import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { FlightResultsRoutes } from './routes';

export const flightResultsScreens: ScreenTable<FlightResultsRoutes> = {
	Flights: {
		screen: lazyScreen(async () => (await import('./ui/Flights')).FlightsScreen),
		// The search on show is its header.
		options: { headerShown: false },
	},
	WildcardFlights: {
		screen: lazyScreen(async () => (await import('./ui/anywhere/WildcardFlights')).WildcardFlights),
		options: { headerShown: false },
	},
};
