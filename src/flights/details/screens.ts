import { lazyScreen } from '@/navigation/lazyScreen';
import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { FlightDetailsModalRoutes, FlightDetailsRoutes } from './routes';
import { FlightDetailsNavigationOptions } from './ui/itinerary/FlightDetailsNavigationOptions';

export const flightDetailsScreens: ScreenTable<FlightDetailsRoutes> = {
	FlightDetails: {
		screen: lazyScreen(
			async () => (await import('./ui/itinerary/FlightDetailsScreen')).FlightDetailsScreen,
		),
		options: FlightDetailsNavigationOptions,
	},
	FlightsBookPartnerLinks: { screen: PlaceholderScreen },
	FlightsBookWithTinyWrapper: { screen: PlaceholderScreen },
};

export const flightDetailsModalScreens: ScreenTable<FlightDetailsModalRoutes> = {
	HiddenCityCheckboxes: { screen: PlaceholderScreen },
	HiddenCityCheckboxesNew: { screen: PlaceholderScreen },
};
