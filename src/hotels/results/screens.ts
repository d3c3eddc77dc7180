import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { HotelResultsRoutes } from './routes';

export const hotelResultsScreens: ScreenTable<HotelResultsRoutes> = {
	HotelsList: { screen: PlaceholderScreen },
};
