/*
 * Draws the header of a search with an open destination and turns taps on its parts into changes.
 * Origin, dates, travellers and class are written back to the route's parameters, from which the
 * search is read again. A picked destination instead leaves this search and opens its flights.
 * Sharing is possible once the search is complete.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { hasMaps } from '@/core/maps/hasMaps';
import {
	getSuggestionAirportCodeOrSlug,
	isSuggestionAnAirport,
	wildcardFlightSuggestion,
} from '@/core/places/FlightSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { convertMetaTypeToSuggestion } from '@/core/places/pickedPlaces';
import {
	type FlightSearch,
	type FlightSearchDraft,
	flightDatesOf,
	isCompleteSearch,
} from '@/core/searches/FlightSearch';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { usePickers } from '@/navigation/usePickers';
import { ToggleViewTypeButton } from '@/ui/map/ToggleViewTypeButton';
import { NavigationBarShareButton } from '@/ui/screen/navigationBarButtons';
import { showTravelersClassSelection } from '@/ui/travelers/TravelersClassSelection';
import type { WildcardFlightsParams } from '../../routes';
import { FlightsNavigationHeader } from '../header/FlightsNavigationHeader';
import { didTap, useOpenFlights } from './useAnywhereSearch';

interface Props {
	/** Has no origin until the device's location is known. */
	search: FlightSearchDraft;
	isMap: boolean;
	onToggleView: () => void;
}

/**
 * Shown as the origin while the search has none, so that the header still gets a suggestion to
 * print.
 */
const somewhere = mapAirportCodeToSuggestion('…');

export function AnywhereHeader({ search, isMap, onToggleView }: Props) {
	// In the header below, the two suggestions come after the spread search, so they win over its
	// own values: the destination is the wildcard whatever the search holds.
	const editing = useAnywhereEditing(search);
	return (
		<FlightsNavigationHeader
			{...search}
			{...editing}
			dstSuggestion={wildcardFlightSuggestion}
			srcSuggestion={search.srcSuggestion ?? somewhere}
		>
			{hasMaps() && <ToggleViewTypeButton isMapShown={isMap} onToggle={onToggleView} />}
			<NavigationBarShareButton
				disabled={!isCompleteSearch(search)}
				onPress={async () => isCompleteSearch(search) && shareAnywhere(search)}
			/>
		</FlightsNavigationHeader>
	);
}

/**
 * Takes a complete search, which the share button checks both for its disabled state and again on
 * the press.
 */
function shareAnywhere({ srcSuggestion: source, departureDate, returnDate }: FlightSearch) {
	didTap('share');
	// An airport is named by its code; a place of another kind, or an airport with an empty code,
	// by its title.
	const name = (isSuggestionAnAirport(source) && source.code) || source.title;
	const { shareWildcardText, shareWildcardEmailSubject } = LocalizedStrings.flights;
	return showShareSheet({
		message: shareWildcardText(name),
		subject: shareWildcardEmailSubject(name),
		url: Router.buildFlightURL({
			fromAirport: getSuggestionAirportCodeOrSlug(source),
			fromDate: departureDate,
			toDate: returnDate,
		}),
	});
}

/** The tap handlers for each part of the search. The route's parameters hold the search. */
function useAnywhereEditing(search: FlightSearchDraft) {
	const { srcSuggestion: source } = search;
	const navigation = useAppNavigation();
	const { pickPlace, pickDates } = usePickers();
	const openFlights = useOpenFlights(search);
	// Takes just the fields that change. setParams merges them into the route's parameters, so new
	// dates leave the origin and travellers as they were.
	const change = (params: Partial<WildcardFlightsParams>) => navigation.setParams(params);

	// Travellers and class share one sheet, and the tab tells which of them it opens on.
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
				// Both values are written in one update, even if the user touched one tab.
				change({ passengers, fareClass });
			},
		});
	};

	return {
		onChangeDepartureAirport() {
			didTap('change_from');
			pickPlace('source', (picked) => {
				const srcSuggestion = convertMetaTypeToSuggestion(picked);
				// A pick that can't be converted to a suggestion is dropped and the old origin
				// stays.
				if (srcSuggestion) change({ srcSuggestion });
			});
		},
		onChangeDestinationAirport:
			source &&
			(() => {
				// Until the origin is known there is no handler here at all, as the picker needs
				// the origin's slug to leave that place out. The wildcard is hidden because it is
				// already the destination.
				didTap('change_destination');
				pickPlace(
					'destination',
					(picked) => {
						const destination = convertMetaTypeToSuggestion(picked);
						// The route of this screen is not changed: the pick goes to the flights
						// from the current origin.
						if (destination) openFlights(destination);
					},
					{ slugToIgnore: source._slug, hideWildcard: true },
				);
			}),
		onChangeDates() {
			didTap('change_dates');
			pickDates(flightDatesOf(search), ({ fromDate, toDate }) =>
				change({ departureDate: fromDate, returnDate: toDate }),
			);
		},
		onChangePassengers: () => chooseTravellers('travelers'),
		onChangeFareClass: () => chooseTravellers('class'),
	};
}
