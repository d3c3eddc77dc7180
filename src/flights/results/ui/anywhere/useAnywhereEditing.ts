import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import {
	getSuggestionAirportCodeOrSlug,
	wildcardFlightSuggestion,
} from '@/core/places/FlightSuggestion';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { convertMetaTypeToSuggestion } from '@/search/model/places/pickedPlaces';
import type { PickedPlace } from '@/search/model/SuggestionProps';
import { showTravelersClassSelection } from '@/ui/travellers/showTravelersClassSelection';
import type { AnywhereJourney } from '../../model/anywhere/AnywhereSearch';
import type { WildcardFlightsParams } from '../../model/WildcardFlightsParams';
import { didTap } from './didTap';
import { useOpenFlights } from './useOpenFlights';

/** What a tap on each part of the search does: the route keeps the search. */
export function useAnywhereEditing(journey: AnywhereJourney, source: FlightSuggestion | undefined) {
	const navigation = useAppNavigation();
	const openFlights = useOpenFlights(journey, source);
	const change = (params: Partial<WildcardFlightsParams>) => navigation.setParams(params);

	const pickPlace = (
		direction: 'source' | 'destination',
		onPick: (place: FlightSuggestion) => void,
	) => {
		const onPress = new LiveParam((picked: PickedPlace) => {
			const place = convertMetaTypeToSuggestion(picked);
			if (place) onPick(place);
		});
		const params =
			direction === 'source'
				? { direction, onPress }
				: { direction, onPress, slugToIgnore: source?._slug, hideWildcard: true };
		navigation.navigate('InnerModal', { screen: 'LocationSuggestions', params });
	};

	const chooseTravellers = (initialTab: 'travelers' | 'class') => {
		didTap('change_class_trav');
		showTravelersClassSelection({
			passengers: journey.passengers,
			fareClass: journey.fareClass,
			initialTab,
			onDone(passengers, fareClass) {
				AnalyticsHelper.addEvent('class_trav_changed', 'WildcardFlights', {
					passengers: JSON.stringify(passengers),
					fare_class: fareClass,
				});
				change({ passengers, fareClass });
			},
		});
	};

	return {
		onChangeDepartureAirport() {
			didTap('change_from');
			pickPlace('source', (srcSuggestion) => change({ srcSuggestion }));
		},
		onChangeDestinationAirport:
			source &&
			(() => {
				didTap('change_destination');
				pickPlace('destination', (destination) => openFlights(destination));
			}),
		onChangeDates() {
			didTap('change_dates');
			const { ROUND_TRIP, ONE_WAY } = DatePickerSelectionType;
			navigation.navigate('InnerModal', {
				screen: 'DatePicker',
				params: {
					viewType: SuggestionsViewType.FLIGHTS,
					type: journey.returnDate ? ROUND_TRIP : ONE_WAY,
					fromDate: journey.departureDate,
					toDate: journey.returnDate,
					fromAirportCode: source && getSuggestionAirportCodeOrSlug(source),
					toAirportCode: wildcardFlightSuggestion.code,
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
