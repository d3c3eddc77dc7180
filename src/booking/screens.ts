/*
 * Registers the address search for navigation; the screen's module is imported on demand, while
 * its options are imported directly and don't have to wait for it.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { BookingRoutes } from './routes';
import { AddressAutocompleteNavigationOptions } from './ui/address/AddressAutocompleteNavigationOptions';

export const bookingScreens: ScreenTable<BookingRoutes> = {
	AddressAutocomplete: {
		screen: lazyScreen(
			async () => (await import('./ui/address/AddressAutocomplete')).AddressAutocomplete,
		),
		options: AddressAutocompleteNavigationOptions,
	},
};
