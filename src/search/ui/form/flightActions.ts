/*
 * Connects the flight form to its pickers and decides where a flight search leads. Field taps open
 * a picker or sheet whose result is written back to `forms`. A search from the form goes to the
 * miles site, the wildcard screen or the normal results, checked in that order. Recent searches
 * and price alerts skip the check for completeness and build their search from what was saved.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { isAnywhere } from '@/core/places/FlightSuggestion';
import { convertMetaTypeToSuggestion } from '@/core/places/pickedPlaces';
import { flightDatesOf, isCompleteSearch } from '@/core/searches/FlightSearch';
import {
	type RecentFlightSearch,
	recentFlightSearchOf,
	repeatedFlightSearch,
} from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { usePickers } from '@/navigation/usePickers';
import { showTravelersClassSelection } from '@/ui/travelers/TravelersClassSelection';
import type { SearchForms } from '../../data/form/SearchForms';
import { openMilesSite, trackedFlightSearch } from '../../model/searches/flightSearch';
import { didTap } from './didTap';

/** Handles taps on the fields of the flight form. */
export function useFlightActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();

	// Travellers and fare class share one sheet, and the two fields differ only in the tab that it
	// opens on. Both are written back together.
	const chooseTravellers = (initialTab: 'travelers' | 'class') => {
		didTap('change_class_trav');
		const { passengers: held, fareClass } = forms.form.flight;
		showTravelersClassSelection({
			passengers: held,
			fareClass,
			initialTab,
			// The default applies when the sheet passes no class: the one held when the sheet
			// opened is kept, so changing only the passengers doesn't clear it.
			onDone(passengers, chosenClass = fareClass) {
				AnalyticsHelper.addEvent('class_trav_changed', 'Search', {
					passengers: JSON.stringify(passengers),
					fare_class: chosenClass,
				});
				forms.changeFlight({ passengers, fareClass: chosenClass });
			},
		});
	};

	return {
		// Negates the value held at the time of the tap, not one remembered from the last render.
		toggleMiles: () => forms.change({ flightSearchWithMiles: !forms.form.flightSearchWithMiles }),
		changeSource() {
			didTap('change_from', 'flight');
			pickPlace('source', (picked) => {
				// Not every pick converts to a flight place. Without one, the form keeps its
				// current source.
				const place = convertMetaTypeToSuggestion(picked);
				if (place) forms.changeFlightSource(place);
			});
		},
		changeDestination() {
			didTap('change_destination', 'flight');
			pickPlace('destination', (picked) => {
				const place = convertMetaTypeToSuggestion(picked);
				if (place) forms.changeFlightDestination(place);
			});
		},
		flipAirports() {
			didTap('flip_airports');
			forms.flipAirports();
		},
		changeDates() {
			didTap('change_dates', 'flight');
			pickDates(
				{
					...flightDatesOf(forms.form.flight),
					searchButtonTitle: LocalizedStrings.suggestions.searchButtonSelect,
				},
				(dates) => forms.changeDates(dates),
			);
		},
		changePassengers: () => chooseTravellers('travelers'),
		changeFareClass: () => chooseTravellers('class'),
	};
}

/** Opens the flight search of the form, a recent one, or that of a price alert. */
export function useFlightSearch(forms: SearchForms) {
	const navigation = useAppNavigation();

	return {
		search() {
			const { flight: search } = forms.form;
			// An incomplete search stops here, before anything is stored or opened.
			if (!isCompleteSearch(search)) return;
			// Comes before the branches, so the passengers are remembered wherever the search
			// leads.
			LocalDataStorage.setRecentPassengersConfig(search.passengers);
			// The miles switch is checked first, so with miles on, even an "anywhere" destination
			// goes to the miles site and not to `WildcardFlights`.
			if (forms.form.flightSearchWithMiles) {
				didTap('search', 'flight_with_miles');
				openMilesSite(search);
			} else if (isAnywhere(search.dstSuggestion)) {
				navigation.navigate('WildcardFlights', search);
			} else {
				didTap('search', 'flight');
				// Only a normal search gets this far, so only these update the stored departure
				// airport and the recent searches.
				LocalDataStorage.setSuggestionFlightsFromAirportNew(search.srcSuggestion);
				RecentSuggestionsCache.add(recentFlightSearchOf(search));
				navigation.navigate('Flights', search);
			}
		},
		repeat(recent: RecentFlightSearch) {
			// The current flight form is passed along with the recent search, so the result can
			// depend on both. The form itself is not changed here.
			const search = repeatedFlightSearch(recent, forms.form.flight);
			// The miles switch of the form applies to repeated searches too, although they were
			// picked from the recent ones.
			if (forms.form.flightSearchWithMiles) {
				didTap('suggestion', 'flight_with_miles');
				openMilesSite(search);
			} else {
				didTap('suggestion', 'flight');
				navigation.navigate('Flights', search);
			}
		},
		// Goes to the normal results whatever the miles switch says, unlike `repeat`.
		openTracked(alert: FlightSearchAlert) {
			didTap('favorite', 'flight');
			navigation.navigate('Flights', trackedFlightSearch(alert));
		},
	};
}
