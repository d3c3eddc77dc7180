import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { AnywhereSearch } from '../../model/anywhere/AnywhereSearch';

/** Opens the flights to one destination of the search. */
export function useOpenFlights(
	search: AnywhereSearch | undefined,
	srcSuggestion: FlightSuggestion | undefined,
) {
	const navigation = useAppNavigation();
	return (dstSuggestion: FlightSuggestion, filters?: FlightFilterSet) => {
		if (!search || !srcSuggestion) return;
		const { departureDate, returnDate, passengers, fareClass } = search;
		navigation.navigate('Flights', {
			srcSuggestion,
			dstSuggestion,
			departureDate,
			returnDate,
			passengers,
			fareClass,
			filters,
			previousScreen: 'WildcardFlights',
		});
	};
}
