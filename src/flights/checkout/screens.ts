import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { FlightCheckoutRoutes } from './routes';

export const flightCheckoutScreens: ScreenTable<FlightCheckoutRoutes> = {
	FlightsBook: { screen: PlaceholderScreen },
	FlightBookConfirmation: { screen: PlaceholderScreen },
	SeatMap: { screen: PlaceholderScreen },
	ChargeSummary: { screen: PlaceholderScreen },
};
