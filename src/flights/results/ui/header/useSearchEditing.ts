/*
 * Turns taps on the search header into new searches. Each handler logs its tap, opens a picker or
 * flips at once, and a resulting change goes through `replace`, which clears the link's trip
 * before the results get the new search. Picking the wildcard place leaves for another screen
 * instead. Handlers read `results.state` when they run, so they build on the latest search and not
 * on the one last rendered.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { convertMetaTypeToSuggestion } from '@/core/places/pickedPlaces';
import {
	type FlightSearch,
	flightDatesOf,
	flipPlaces,
	isSamePlace,
	isSameSearch,
} from '@/core/searches/FlightSearch';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAppNavigation } from '@/navigation/navigation';
import { usePickers } from '@/navigation/usePickers';
import { showTravelersClassSelection } from '@/ui/travelers/TravelersClassSelection';
import type { FlightResults } from '../../data/FlightResults';
import { getActiveFilters } from '../../model/filters/getActiveFilters';
import { departureFilters } from '../../model/results/changeFilters';

const didTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'Flights');

/**
 * The tap handlers for each part of the search. `cameFromAnywhere`: opened from a search without a
 * destination.
 */
export function useSearchEditing(results: FlightResults, cameFromAnywhere: boolean) {
	const navigation = useAppNavigation();
	const { pickPlace, pickDates } = usePickers();

	const replace = (search: FlightSearch, filters?: FlightFilterSet) => {
		// The trip of a link belongs to the search of that link.
		navigation.setParams({ pendingTrip: undefined });
		results.replace(search, filters);
	};

	// For changes that keep the filters of the departures, durations included: dates, travellers,
	// class and a flip.
	const change = (changes: Partial<FlightSearch>) =>
		replace({ ...results.state.search, ...changes }, departureFilters(results.state));

	const flip = () => change(flipPlaces(results.state.search));

	// Takes the search along without its destination. If the user came from that screen, it goes
	// back there and merges the search into its parameters; otherwise that screen takes the place
	// of this one, so going back doesn't return here.
	const leaveForAnywhere = () => {
		const { dstSuggestion: _left, ...search } = results.state.search;
		if (cameFromAnywhere) navigation.popTo('WildcardFlights', search, { merge: true });
		else navigation.replace('WildcardFlights', search);
	};

	const takePlace = (end: 'source' | 'destination', picked: PickedPlace) => {
		const place = convertMetaTypeToSuggestion(picked);
		// Comes before the check for a missing place, so leaving doesn't depend on what the
		// conversion made of the wildcard.
		if (picked.type === 'wildcard') return leaveForAnywhere();
		if (!place) return;
		const search = {
			...results.state.search,
			...(end === 'source' ? { srcSuggestion: place } : { dstSuggestion: place }),
		};
		// Picking the place at the other end means a swap. With JFK to LAX, choosing LAX as the
		// source would give LAX to LAX; flipping the stored search gives LAX to JFK.
		if (isSamePlace(search.srcSuggestion, search.dstSuggestion)) return flip();
		// Durations don't apply to another route.
		const { flightDuration, layoverDuration, ...filters } = departureFilters(results.state) ?? {};
		replace(search, getActiveFilters(filters));
	};

	const chooseTravellers = (initialTab: 'travelers' | 'class') => {
		didTap('change_class_trav');
		const { search } = results.state;
		showTravelersClassSelection({
			passengers: search.passengers,
			fareClass: search.fareClass,
			initialTab,
			onDone(passengers, chosenClass) {
				// Without a chosen class, the one from when the selection was opened stays.
				const fareClass = chosenClass ?? search.fareClass;
				// Confirming the same choice neither logs a change nor starts the search again.
				if (isSameSearch(search, { ...search, passengers, fareClass })) return;
				AnalyticsHelper.addEvent('class_trav_changed', 'Flights', {
					fare_class: fareClass,
					passengers: JSON.stringify(passengers),
				});
				change({ passengers, fareClass });
			},
		});
	};

	return {
		onAirportsFlip() {
			didTap('flip_airports');
			flip();
		},
		onChangeDepartureAirport() {
			didTap('change_from');
			pickPlace('source', (picked) => takePlace('source', picked));
		},
		onChangeDestinationAirport() {
			didTap('change_destination');
			pickPlace('destination', (picked) => takePlace('destination', picked));
		},
		onChangeDates() {
			didTap('change_dates');
			pickDates(flightDatesOf(results.state.search), ({ fromDate, toDate }) =>
				change({ departureDate: fromDate, returnDate: toDate }),
			);
		},
		onChangePassengers: () => chooseTravellers('travelers'),
		onChangeFareClass: () => chooseTravellers('class'),
	};
}
