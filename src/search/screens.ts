import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { SearchModalRoutes, SearchRoutes } from './routes';
import { LocationSuggestionsNav } from './ui/places/LocationSuggestionsNav';
import { LocationSuggestionsNavigationOptions } from './ui/places/LocationSuggestionsNavigationOptions';

export const searchScreens: ScreenTable<SearchRoutes> = {
	Search: { screen: PlaceholderScreen },
};

export const searchModalScreens: ScreenTable<SearchModalRoutes> = {
	DatePicker: { screen: PlaceholderScreen },
	LocationSuggestions: {
		screen: LocationSuggestionsNav,
		options: LocationSuggestionsNavigationOptions,
	},
	HomeAirport: { screen: PlaceholderScreen },
};
