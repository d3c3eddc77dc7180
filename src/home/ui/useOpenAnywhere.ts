import { useLocationContext } from '@/contexts/location';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { anywhereSearch } from '@/core/searches/FlightSearch';
import { useAppNavigation } from '@/navigation/navigation';

/** Opens the flights to anywhere, or the search form while nobody knows from where. */
export function useOpenAnywhere() {
	const navigation = useAppNavigation();
	const airport = useLocationContext()?.airport;
	return () => {
		if (airport) navigation.navigate('WildcardFlights', anywhereSearch(airport));
		else navigation.navigate('Search', { viewType: SuggestionsViewType.FLIGHTS });
	};
}
