import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { FlightDetailsModalRoutes, FlightDetailsRoutes } from './routes';

export const flightDetailsScreens: ScreenTable<FlightDetailsRoutes> = {
	FlightDetails: { screen: PlaceholderScreen },
	FlightsBookPartnerLinks: { screen: PlaceholderScreen },
	FlightsBookWithTinyWrapper: { screen: PlaceholderScreen },
};

export const flightDetailsModalScreens: ScreenTable<FlightDetailsModalRoutes> = {
	HiddenCityCheckboxes: { screen: PlaceholderScreen },
	HiddenCityCheckboxesNew: { screen: PlaceholderScreen },
};
