import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { AnywhereJourney } from '../../model/anywhere/AnywhereSearch';

/** Opens the flights to one destination of the search. */
export function useOpenFlights(
	journey: AnywhereJourney,
	srcSuggestion: FlightSuggestion | undefined,
) {
	const navigation = useAppNavigation();
	return (dstSuggestion: FlightSuggestion, filters?: FlightFilterSet) => {
		if (!srcSuggestion) return;
		navigation.navigate('Flights', {
			...journey,
			srcSuggestion,
			dstSuggestion,
			filters,
			previousScreen: 'WildcardFlights',
		});
	};
}
