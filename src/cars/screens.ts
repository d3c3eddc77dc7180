/*
 * Maps the route names of car results, booking and map to their screens and header options. Each
 * screen module is imported inside a function passed to `lazyScreen`, so this module has no static
 * import of a screen. The header options are imported directly and don't need the screen's code.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { CarBookRoutes, CarOverlayRoutes, CarResultsRoutes } from './routes';
import {
	BookingConditionsNavigationOptions,
	CarMapNavigationOptions,
	CarsBookConfirmationNavigationOptions,
	CarsBookNavigationOptions,
	TripDetailsNavigationOptions,
} from './ui/carHeaders';

export const carResultsScreens: ScreenTable<CarResultsRoutes> = {
	CarsList: {
		screen: lazyScreen(async () => (await import('./ui/results/Cars')).Cars),
		// The screen draws its own header.
		options: { headerShown: false },
	},
};

/**
 * `BookingConditions` and `TripDetails` need the store of an open booking as a parameter, so
 * `CarsBook` opens them. The other two start from plain values, such as a token or a reference.
 */
export const carBookScreens: ScreenTable<CarBookRoutes> = {
	CarsBook: {
		screen: lazyScreen(async () => (await import('./ui/booking/CarsBook')).CarsBook),
		options: CarsBookNavigationOptions,
	},
	CarsBookConfirmation: {
		screen: lazyScreen(
			async () => (await import('./ui/booking/CarsBookConfirmation')).CarsBookConfirmation,
		),
		options: CarsBookConfirmationNavigationOptions,
	},
	BookingConditions: {
		screen: lazyScreen(
			async () => (await import('./ui/booking/BookingConditions')).BookingConditions,
		),
		options: BookingConditionsNavigationOptions,
	},
	TripDetails: {
		screen: lazyScreen(async () => (await import('./ui/booking/trip/TripDetails')).TripDetails),
		options: TripDetailsNavigationOptions,
	},
};

export const carOverlayScreens: ScreenTable<CarOverlayRoutes> = {
	CarMap: {
		screen: lazyScreen(async () => (await import('./ui/map/CarMap')).CarMap),
		options: CarMapNavigationOptions,
	},
};
