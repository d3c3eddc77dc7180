/*
 * Connects the route names of the search feature to their components and navigation options. One
 * table holds the screen for the tab stacks, the other the small screens of the modal stack.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { SearchModalRoutes, SearchRoutes } from './routes';
import { DatePicker, DatePickerNavigationOptions } from './ui/dates/DatePicker';
import { HomeAirportNavigationOptions } from './ui/places/HomeAirportNavigationOptions';
import {
	LocationSuggestionsNavigationOptions,
	LocationSuggestionsScreen,
} from './ui/places/LocationSuggestionsScreen';
import { Search } from './ui/Search';

/**
 * The dynamic import puts off loading this screen's module, and the callback picks its named
 * export. Its options are imported statically from a separate file, so reading them doesn't load
 * the screen.
 */
const HomeAirport = lazyScreen(async () => (await import('./ui/places/HomeAirport')).HomeAirport);

export const searchScreens: ScreenTable<SearchRoutes> = {
	Search: { screen: Search, options: { title: LocalizedStrings.tabbar.search } },
};

export const searchModalScreens: ScreenTable<SearchModalRoutes> = {
	DatePicker: { screen: DatePicker, options: DatePickerNavigationOptions },
	LocationSuggestions: {
		screen: LocationSuggestionsScreen,
		options: LocationSuggestionsNavigationOptions,
	},
	HomeAirport: { screen: HomeAirport, options: HomeAirportNavigationOptions },
};
