import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { HotelSearch, HotelStay } from './HotelSearch';
import { recentHotelSearchOf } from './RecentSearch';
import { RecentSuggestionsCache } from './RecentSuggestionsCache';

/** The city of the last hotel search, or the default one. */
export const lastHotelCity = (): HotelSuggestion => ({
	objectID: LocalDataStorage.getSuggestionHotelsCityID(),
	city: LocalDataStorage.getSuggestionHotelsDestination(),
});

/** Stores the search for the next visit and in the list of recent searches. */
export function rememberHotelSearch(search: HotelSearch): void {
	LocalDataStorage.setSuggestionHotelsDestination(search.city.city);
	LocalDataStorage.setSuggestionHotelsCityID(search.city.objectID);
	rememberHotelDates(search);
	RecentSuggestionsCache.add(recentHotelSearchOf(search));
}

export function rememberHotelDates({
	checkin,
	checkout,
}: Pick<HotelStay, 'checkin' | 'checkout'>): void {
	LocalDataStorage.setSuggestionHotelsCheckinDate(checkin);
	LocalDataStorage.setSuggestionHotelsCheckoutDate(checkout);
}
