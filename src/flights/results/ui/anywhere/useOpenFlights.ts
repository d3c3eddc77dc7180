import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightSearchDraft } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAppNavigation } from '@/navigation/navigation';
import { getActiveFilters } from '../../model/filters/getActiveFilters';

/** Opens the flights to one destination of the search. */
export function useOpenFlights(search: FlightSearchDraft) {
	const { srcSuggestion } = search;
	const navigation = useAppNavigation();
	return (dstSuggestion: FlightSuggestion, { price: _price, ...filters }: FlightFilterSet = {}) => {
		if (!srcSuggestion) return;
		navigation.navigate('Flights', {
			...search,
			srcSuggestion,
			dstSuggestion,
			// Flights to one place have no limit of their price, nor a way to take it off again.
			filters: getActiveFilters(filters),
			previousScreen: 'WildcardFlights',
		});
	};
}
