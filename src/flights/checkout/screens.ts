/*
 * Connects the four routes of the flight checkout to their screens and header options. Each screen
 * is imported inside a function, so its module is requested through lazyScreen and not together
 * with this table. Importing one of them at the top instead would load it with the table.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import {
	BookingNavigationOptions,
	tripHeader,
} from '@/ui/flights/itinerary/FlightDetailsNavigationHeader';
import type { FlightCheckoutRoutes } from './routes';
import { SeatMapNavigationOptions } from './ui/seats/SeatMapNavigationOptions';

/**
 * The keys have to match the route names in FlightCheckoutRoutes. For the charge summary,
 * gestureEnabled follows the spread so that it wins over a value from tripHeader.
 */
export const flightCheckoutScreens: ScreenTable<FlightCheckoutRoutes> = {
	FlightsBook: {
		screen: lazyScreen(async () => (await import('./ui/FlightsBook')).FlightsBook),
		options: BookingNavigationOptions,
	},
	FlightBookConfirmation: {
		screen: lazyScreen(
			async () => (await import('./ui/confirmation/FlightBookConfirmation')).FlightBookConfirmation,
		),
		// The user leaves this screen through `useLeaveBooking`, not by going back.
		options: { gestureEnabled: false, headerLeft: () => null, title: '' },
	},
	SeatMap: {
		screen: lazyScreen(async () => (await import('./ui/seats/SeatMap')).SeatMap),
		options: SeatMapNavigationOptions,
	},
	ChargeSummary: {
		screen: lazyScreen(
			async () => (await import('./ui/charges/ChargeSummary')).ChargeSummaryScreen,
		),
		options: { ...tripHeader(LocalizedStrings.flights.tripDetails), gestureEnabled: false },
	},
};
