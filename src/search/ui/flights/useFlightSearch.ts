/*
 * Turns a flight search into navigation or into a visit to the miles site. The three entry points
 * differ in where the search comes from: the form itself, a recent search or a price alert, the
 * last two being combined with the flight now in the form. The form is read when a function is
 * called, so it is the current one that counts.
 */
import { isAnywhere } from '@/core/places/FlightSuggestion';
import { isCompleteSearch } from '@/core/searches/FlightSearch';
import {
	type RecentFlightSearch,
	recentFlightSearchOf,
	repeatedFlightSearch,
} from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { useAppNavigation } from '@/navigation/navigation';
import type { SearchForms } from '../../data/form/SearchForms';
import { openMilesSite, trackedFlightSearch } from '../../model/searches/flightSearch';
import { didTap } from '../didTap';

/** Opens the flights that the form describes, those of a past search, or those of a price alert. */
export function useFlightSearch(forms: SearchForms) {
	const navigation = useAppNavigation();

	return {
		search() {
			const { flight: search } = forms.form;
			// Stops before anything is reported, stored or opened.
			if (!isCompleteSearch(search)) return;
			// Miles are checked before the destination, so a miles search to "anywhere" goes to
			// the site and not to WildcardFlights.
			if (forms.form.flightSearchWithMiles) {
				didTap('search', 'flight_with_miles');
				openMilesSite(search);
			} else if (isAnywhere(search.dstSuggestion)) {
				navigation.navigate('WildcardFlights', search);
			} else {
				didTap('search', 'flight');
				// Only this branch remembers the search: its source airport and an entry among the
				// recent ones. Searches with miles or to "anywhere" leave both as they were.
				LocalDataStorage.setSuggestionFlightsFromAirportNew(search.srcSuggestion);
				RecentSuggestionsCache.add(recentFlightSearchOf(search));
				navigation.navigate('Flights', search);
			}
		},
		// Follows the miles switch as it stands now. The search is not added to the recent ones
		// again.
		repeat(recent: RecentFlightSearch) {
			const search = repeatedFlightSearch(recent, forms.form.flight);
			if (forms.form.flightSearchWithMiles) {
				didTap('suggestion', 'flight_with_miles');
				openMilesSite(search);
			} else {
				didTap('suggestion', 'flight');
				navigation.navigate('Flights', search);
			}
		},
		// Leads to Flights even when the miles switch is on.
		openTracked(alert: FlightSearchAlert) {
			didTap('favorite', 'flight');
			navigation.navigate('Flights', trackedFlightSearch(alert, forms.form.flight));
		},
	};
}
