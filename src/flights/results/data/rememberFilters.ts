import { getSuggestionAirportCodeOrSlug } from '@/core/places/FlightSuggestion';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { departureFilters } from '../model/results/changeFilters';
import type { ResultsState } from '../model/results/ResultsState';

/** Keeps the filters with the recent search, which brings them along when it is opened again. */
export function rememberFilters(state: ResultsState) {
	const { from, to, departureDate, returnDate } = state.search;
	const key = RecentSuggestionsCache.cacheKey({
		fromAirportCode: getSuggestionAirportCodeOrSlug(from),
		toAirportCode: getSuggestionAirportCodeOrSlug(to),
		fromDate: departureDate,
		toDate: returnDate,
	});
	// A search that was opened by a link is no recent one.
	RecentSuggestionsCache.update(key, { filters: departureFilters(state) }).catch(() => undefined);
}
