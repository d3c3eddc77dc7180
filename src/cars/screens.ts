import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { CarBookRoutes, CarOverlayRoutes, CarResultsRoutes } from './routes';

export const carResultsScreens: ScreenTable<CarResultsRoutes> = {
	CarsList: { screen: PlaceholderScreen },
};

export const carBookScreens: ScreenTable<CarBookRoutes> = {
	CarsBook: { screen: PlaceholderScreen },
	CarsBookConfirmation: { screen: PlaceholderScreen },
	BookingConditions: { screen: PlaceholderScreen },
	TripDetails: { screen: PlaceholderScreen },
};

export const carOverlayScreens: ScreenTable<CarOverlayRoutes> = {
	CarMap: { screen: PlaceholderScreen },
};
