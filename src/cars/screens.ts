import { lazyScreen } from '@/navigation/lazyScreen';
import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { CarBookRoutes, CarOverlayRoutes, CarResultsRoutes } from './routes';
import {
	CarMapNavigationOptions,
	CarsBookConfirmationNavigationOptions,
	CarsBookNavigationOptions,
	TripDetailsNavigationOptions,
} from './ui/carHeaders';

export const carResultsScreens: ScreenTable<CarResultsRoutes> = {
	CarsList: {
		screen: lazyScreen(async () => (await import('./ui/results/Cars')).Cars),
		// The search on show is its header.
		options: { headerShown: false },
	},
};

export const carBookScreens: ScreenTable<CarBookRoutes> = {
	CarsBook: { screen: PlaceholderScreen, options: CarsBookNavigationOptions },
	CarsBookConfirmation: {
		screen: PlaceholderScreen,
		options: CarsBookConfirmationNavigationOptions,
	},
	BookingConditions: { screen: PlaceholderScreen },
	TripDetails: { screen: PlaceholderScreen, options: TripDetailsNavigationOptions },
};

export const carOverlayScreens: ScreenTable<CarOverlayRoutes> = {
	CarMap: {
		screen: lazyScreen(async () => (await import('./ui/map/CarMap')).CarMap),
		options: CarMapNavigationOptions,
	},
};
