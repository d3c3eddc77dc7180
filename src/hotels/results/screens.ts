import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { HotelResultsRoutes } from './routes';

export const hotelResultsScreens: ScreenTable<HotelResultsRoutes> = {
	HotelsList: {
		screen: lazyScreen(async () => (await import('./ui/Hotels')).Hotels),
		// The screen draws its own header with the search.
		options: { headerShown: false },
	},
};
