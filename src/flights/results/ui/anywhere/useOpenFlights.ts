import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightSearchDraft } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAppNavigation } from '@/navigation/navigation';

/** Opens the flights to one destination of the search. */
export function useOpenFlights(search: FlightSearchDraft) {
	const { srcSuggestion } = search;
	const navigation = useAppNavigation();
	return (dstSuggestion: FlightSuggestion, filters?: FlightFilterSet) => {
		if (!srcSuggestion) return;
		navigation.navigate('Flights', {
			...search,
			srcSuggestion,
			dstSuggestion,
			filters,
			previousScreen: 'WildcardFlights',
		});
	};
}
