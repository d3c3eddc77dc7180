/*
 * Turns taps on the parts of an anywhere search into pickers, and their answers into new route
 * parameters. Each handler records its tap, opens a modal or sheet and leaves a callback with it;
 * the callback writes just the changed fields, so no choice is held in state here. A picked
 * destination is the exception: it opens the flights to that place and leaves this route's
 * parameters alone.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightSearchDraft } from '@/core/searches/FlightSearch';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { convertMetaTypeToSuggestion } from '@/search/model/places/pickedPlaces';
import type { PickedPlace } from '@/search/model/SuggestionProps';
import { flightDatesOf } from '@/search/model/searches/flightSearch';
import { showTravelersClassSelection } from '@/ui/travellers/TravelersClassSelection';
import type { WildcardFlightsParams } from '../../routes';
import { didTap } from './didTap';
import { useOpenFlights } from './useOpenFlights';

/** What a tap on each part of the search does: the route keeps the search. */
export function useAnywhereEditing(search: FlightSearchDraft) {
	const { srcSuggestion: source } = search;
	const navigation = useAppNavigation();
	const openFlights = useOpenFlights(search);
	const change = (params: Partial<WildcardFlightsParams>) => navigation.setParams(params);

	const pickPlace = (
		direction: 'source' | 'destination',
		onPick: (place: FlightSuggestion) => void,
	) => {
		// The callback travels to the picker inside its route parameters, wrapped in a LiveParam.
		// A pick that converts to no suggestion is dropped, and the search stays as it was.
		const onPress = new LiveParam((picked: PickedPlace) => {
			const place = convertMetaTypeToSuggestion(picked);
			if (place) onPick(place);
		});
		// Just the destination picker is told to ignore the origin's slug and to hide the
		// wildcard.
		const params =
			direction === 'source'
				? { direction, onPress }
				: { direction, onPress, slugToIgnore: source?._slug, hideWildcard: true };
		navigation.navigate('InnerModal', { screen: 'LocationSuggestions', params });
	};

	const chooseTravellers = (initialTab: 'travelers' | 'class') => {
		didTap('change_class_trav');
		showTravelersClassSelection({
			passengers: search.passengers,
			fareClass: search.fareClass,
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
				// Without an origin this handler is undefined, because openFlights would return
				// without navigating.
				didTap('change_destination');
				pickPlace('destination', (destination) => openFlights(destination));
			}),
		onChangeDates() {
			didTap('change_dates');
			navigation.navigate('InnerModal', {
				screen: 'DatePicker',
				params: {
					...flightDatesOf(search),
					didTapSearchButton: new LiveParam(({ fromDate, toDate }) =>
						change({ departureDate: fromDate, returnDate: toDate }),
					),
				},
			});
		},
		// Both open the same sheet under the same event name and differ only in the first tab.
		onChangePassengers: () => chooseTravellers('travelers'),
		onChangeFareClass: () => chooseTravellers('class'),
	};
}
