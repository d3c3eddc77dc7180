import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { HotelResultsRoutes } from './routes';

export const hotelResultsScreens: ScreenTable<HotelResultsRoutes> = {
	HotelsList: {
		screen: lazyScreen(async () => (await import('./ui/Hotels')).Hotels),
		// The search on show is its header.
		options: { headerShown: false },
	},
};
