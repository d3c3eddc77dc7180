import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import {
	mapAirportToSuggestedHotelSuggestion,
	mapAlertToSuggestion,
	type SearchRow,
} from './searchRows';

type Facts = {
	viewType: SuggestionsViewType;
	recents: SearchRow[];
	favorites: readonly FlightSearchAlert[];
	/** How many of the favorites are shown. */
	favoritesCount: number;
	/** Where the user is. */
	airport?: AirportInfo;
};

type SearchSection = {
	title: string;
	data: SearchRow[];
	/** There is more than it shows. */
	isFolded?: boolean;
};

/** What the list below a search form offers. */
export function searchSections(facts: Facts): SearchSection[] {
	const { viewType, recents } = facts;
	const isKnown =
		viewType !== SuggestionsViewType.CARS ||
		Config.getBooleanValue('isShowCarRentalAutocompleteEnabled');
	if (!isKnown) return [];
	const sections = [
		...suggested(facts),
		{ title: LocalizedStrings.suggestions.hintsRecent, data: recents },
	];
	return sections.filter(({ data }) => data.length > 0);
}

function suggested(facts: Facts): SearchSection[] {
	const { viewType, favorites, favoritesCount, airport } = facts;
	if (viewType === SuggestionsViewType.HOTELS) {
		const tonight = airport && mapAirportToSuggestedHotelSuggestion(airport);
		return tonight ? [{ title: LocalizedStrings.search.suggestedSearches, data: [tonight] }] : [];
	}
	if (viewType !== SuggestionsViewType.FLIGHTS) return [];
	return [
		{
			title: LocalizedStrings.favorites.title,
			data: favorites.slice(0, favoritesCount).map(mapAlertToSuggestion),
			isFolded: favorites.length > favoritesCount,
		},
	];
}
