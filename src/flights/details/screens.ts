/*
 * Maps the routes of the flight details, and those of the two hidden-city modals, to a screen and
 * its header options. The components sit behind dynamic imports inside `lazyScreen`, while the
 * header options are imported directly and so load together with the tables.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { BookingNavigationOptions } from '@/ui/flights/itinerary/FlightDetailsNavigationHeader';
import type { FlightDetailsModalRoutes, FlightDetailsRoutes } from './routes';
import {
	HiddenCityCheckboxesNavigationOptions,
	HiddenCityCheckboxesNewNavigationOptions,
} from './ui/hiddenCity/headerOptions';
import { FlightDetailsNavigationOptions } from './ui/itinerary/FlightDetailsNavigationOptions';

/**
 * Keys are the route names of `FlightDetailsRoutes`. Each loader picks a named export out of its
 * module, so renaming a component means changing its loader too.
 */
export const flightDetailsScreens: ScreenTable<FlightDetailsRoutes> = {
	FlightDetails: {
		screen: lazyScreen(
			async () => (await import('./ui/itinerary/FlightDetails')).FlightDetailsScreen,
		),
		options: FlightDetailsNavigationOptions,
	},
	FlightsBookPartnerLinks: {
		screen: lazyScreen(
			async () =>
				(await import('./ui/whereToBook/FlightsBookPartnerLinks')).FlightsBookPartnerLinks,
		),
		options: BookingNavigationOptions,
	},
	FlightsBookWithTinyWrapper: {
		screen: lazyScreen(
			async () =>
				(await import('./ui/whereToBook/FlightsBookWithTinyWrapper')).FlightsBookWithTinyWrapper,
		),
		options: BookingNavigationOptions,
	},
};

/**
 * The test of the warnings takes its header options from this table and puts its own components in
 * place of the lazy ones.
 */
export const flightDetailsModalScreens: ScreenTable<FlightDetailsModalRoutes> = {
	HiddenCityCheckboxes: {
		screen: lazyScreen(
			async () => (await import('./ui/hiddenCity/HiddenCityCheckboxes')).HiddenCityCheckboxes,
		),
		options: HiddenCityCheckboxesNavigationOptions,
	},
	HiddenCityCheckboxesNew: {
		screen: lazyScreen(
			async () => (await import('./ui/hiddenCity/HiddenCityCheckboxesNew')).HiddenCityCheckboxesNew,
		),
		options: HiddenCityCheckboxesNewNavigationOptions,
	},
};
