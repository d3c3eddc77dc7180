import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { getSuggestionAirportCodeOrSlug } from '@/core/places/FlightSuggestion';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { convertMetaTypeToSuggestion } from '@/search/model/places/pickedPlaces';
import type { PickedPlace } from '@/search/model/SuggestionProps';
import { showTravelersClassSelection } from '@/ui/travellers/showTravelersClassSelection';
import type { FlightResults } from '../../data/FlightResults';
import { getActiveFilters } from '../../model/filters/getActiveFilters';
import { departureFilters } from '../../model/results/changeFilters';
import type { FlightSearch } from '../../model/search/FlightSearch';
import { isSamePlace, isSameSearch } from '../../model/search/isSameSearch';

const didTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'Flights');

/** What a tap on each part of the search does. `cameFromAnywhere`: a search without a destination led here. */
export function useSearchEditing(results: FlightResults, cameFromAnywhere: boolean) {
	const navigation = useAppNavigation();

	const change = (changes: Partial<FlightSearch>) =>
		results.replace({ ...results.state.search, ...changes }, departureFilters(results.state));

	const flip = () => {
		const { from, to } = results.state.search;
		change({ from: to, to: from });
	};

	const leaveForAnywhere = () => {
		const { from, departureDate, returnDate, passengers, fareClass } = results.state.search;
		const search = { srcSuggestion: from, departureDate, returnDate, passengers, fareClass };
		if (cameFromAnywhere) navigation.popTo('WildcardFlights', search, { merge: true });
		else navigation.replace('WildcardFlights', search);
	};

	const takePlace = (end: 'from' | 'to', picked: PickedPlace) => {
		const place = convertMetaTypeToSuggestion(picked);
		if (picked.type === 'wildcard') return leaveForAnywhere();
		if (!place) return;
		if (isSamePlace(place, results.state.search[end === 'from' ? 'to' : 'from'])) return flip();
		// How long flights take is another matter on another route.
		const { flightDuration, layoverDuration, ...filters } = departureFilters(results.state) ?? {};
		results.replace({ ...results.state.search, [end]: place }, getActiveFilters(filters));
	};

	const pickPlace = (end: 'from' | 'to') =>
		navigation.navigate('InnerModal', {
			screen: 'LocationSuggestions',
			params: {
				direction: end === 'from' ? 'source' : 'destination',
				onPress: new LiveParam((picked) => takePlace(end, picked)),
			},
		});

	const chooseTravellers = (initialTab: 'travelers' | 'class') => {
		didTap('change_class_trav');
		const { search } = results.state;
		showTravelersClassSelection({
			passengers: search.passengers,
			fareClass: search.fareClass ?? FareClassDefaultForSearch,
			initialTab,
			onDone(passengers, fareClass) {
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
			pickPlace('from');
		},
		onChangeDestinationAirport() {
			didTap('change_destination');
			pickPlace('to');
		},
		onChangeDates() {
			didTap('change_dates');
			const { from, to, departureDate, returnDate, passengers } = results.state.search;
			const { ROUND_TRIP, ONE_WAY } = DatePickerSelectionType;
			navigation.navigate('InnerModal', {
				screen: 'DatePicker',
				params: {
					viewType: SuggestionsViewType.FLIGHTS,
					type: returnDate ? ROUND_TRIP : ONE_WAY,
					fromDate: departureDate,
					toDate: returnDate,
					fromAirportCode: getSuggestionAirportCodeOrSlug(from),
					toAirportCode: getSuggestionAirportCodeOrSlug(to),
					passengers,
					didTapSearchButton: new LiveParam(({ fromDate, toDate }) =>
						change({ departureDate: fromDate, returnDate: toDate }),
					),
				},
			});
		},
		onChangePassengers: () => chooseTravellers('travelers'),
		onChangeFareClass: () => chooseTravellers('class'),
	};
}
