import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { SearchModalRoutes, SearchRoutes } from './routes';

export const searchScreens: ScreenTable<SearchRoutes> = {
	Search: { screen: PlaceholderScreen },
};

export const searchModalScreens: ScreenTable<SearchModalRoutes> = {
	DatePicker: { screen: PlaceholderScreen },
	LocationSuggestions: { screen: PlaceholderScreen },
	HomeAirport: { screen: PlaceholderScreen },
};
