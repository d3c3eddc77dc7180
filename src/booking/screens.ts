import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { BookingRoutes } from './routes';

export const bookingScreens: ScreenTable<BookingRoutes> = {
	AddressAutocomplete: { screen: PlaceholderScreen },
};
