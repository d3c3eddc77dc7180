import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { FlightResultsRoutes } from './routes';

export const flightResultsScreens: ScreenTable<FlightResultsRoutes> = {
	Flights: { screen: PlaceholderScreen },
	WildcardFlights: { screen: PlaceholderScreen },
};
