import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { SearchModalRoutes, SearchRoutes } from './routes';
import { DatePicker } from './ui/dates/DatePicker';
import { DatePickerNavigationOptions } from './ui/dates/DatePickerNavigationOptions';
import { HomeAirportNavigationOptions } from './ui/homeAirport/HomeAirportNavigationOptions';
import { LocationSuggestionsNavigationOptions } from './ui/places/LocationSuggestionsNavigationOptions';
import { LocationSuggestionsScreen } from './ui/places/LocationSuggestionsScreen';
import { Search } from './ui/Search';

const HomeAirport = lazyScreen(
	async () => (await import('./ui/homeAirport/HomeAirport')).HomeAirport,
);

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
