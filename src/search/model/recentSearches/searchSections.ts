import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { AirportInfo } from '@/core/location/LocationValue';
import { mapAirportToHotelCity } from '@/core/places/pickedPlaces';
import type { SearchRow } from '@/core/searches/searchRows';
import { replaceWindows1252 } from '@/core/text/markup';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

type Facts = {
	viewType: SuggestionsViewType;
	/** Whether cars have a form; without it, recent car searches can't be repeated. */
	hasCarsForm: boolean;
	recents: SearchRow[];
	favorites: readonly FlightSearchAlert[];
	/** Number of favorites to show. */
	favoritesCount: number;
	/** "YYYY-MM-DD" */
	today: string;
	/** The airport near the user. */
	airport?: AirportInfo;
};

type SearchSection = {
	title: string;
	data: SearchRow[];
	/** Whether there are more rows than shown. */
	isFolded?: boolean;
};

/** The sections of the list below a search form. */
export function searchSections(facts: Facts): SearchSection[] {
	const { viewType, hasCarsForm, recents } = facts;
	if (viewType === SuggestionsViewType.CARS && !hasCarsForm) return [];
	const sections = [
		...suggested(facts),
		{ title: LocalizedStrings.suggestions.hintsRecent, data: recents },
	];
	return sections.filter(({ data }) => data.length > 0);
}

function suggested(facts: Facts): SearchSection[] {
	const { viewType, favoritesCount, today, airport } = facts;
	if (viewType === SuggestionsViewType.HOTELS) {
		const tonight = airport && mapAirportToSuggestedHotelSuggestion(airport);
		return tonight ? [{ title: LocalizedStrings.search.suggestedSearches, data: [tonight] }] : [];
	}
	if (viewType !== SuggestionsViewType.FLIGHTS) return [];
	const favorites = facts.favorites.filter(({ depart_date }) => depart_date >= today);
	return [
		{
			title: LocalizedStrings.favorites.title,
			data: favorites.slice(0, favoritesCount).map(mapAlertToSuggestion),
			isFolded: favorites.length > favoritesCount,
		},
	];
}

const mapAlertToSuggestion = (alert: FlightSearchAlert): SearchRow => ({
	type: 'favorite',
	meta: alert,
	key: String(alert.id),
	title: `${alert.src_city || alert.src} - ${alert.dst_city || alert.dst}`,
	desc: DateFormatter.suggestionsFormat(alert.depart_date, alert.return_date),
});

/** A hotel for tonight near the user; null when the city has no hotels. */
function mapAirportToSuggestedHotelSuggestion(airport: AirportInfo): SearchRow | null {
	const city = mapAirportToHotelCity(airport);
	if (!city) return null;
	const name = replaceWindows1252(city.city);
	return {
		type: 'nearest',
		meta: { ...city, city: name },
		key: city.objectID,
		title: name,
		desc: LocalizedStrings.search.suggestedHotelTonight,
	};
}
