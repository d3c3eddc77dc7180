/*
 * Shows the destinations that can be reached from one origin, on a map or in a list. The search,
 * its results, the filters and the choice of view come from useAnywhereSearch; the only state kept
 * here is the city selected on the map. In the list a tap on a card opens the flights at once,
 * while on the map it first selects a city, whose card then appears over the map and opens them.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import type { FlightSearchDraft } from '@/core/searches/FlightSearch';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useNextScreen } from '@/navigation/useNextScreen';
import { useServerErrorPopup } from '@/ui/errors/useServerErrorPopup';
import { ResetFiltersBar } from '@/ui/filters/ResetFiltersBar';
import { MapInfoView } from '@/ui/map/MapInfoView';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Destination } from '../../model/anywhere/Destination';
import { filteredTripsWithLocation } from '../../model/anywhere/wildcardFilters';
import { maxPriceOf } from '../../model/anywhere/wildcardPrice';
import { areModified } from '../../model/filters/filterKeys';
import type { FlightResultsRoutes } from '../../routes';
import { AnywhereHeader } from './AnywhereHeader';
import { FlightFiltersBar } from './filters/WildcardFlightFilters';
import { MapMessage } from './map/MapMessage';
import { WildcardsMap } from './map/WildcardsMap';
import { didTap, useAnywhereSearch, useOpenFlights } from './useAnywhereSearch';
import { Wildcard } from './Wildcard';
import { WildcardFlightsList } from './WildcardFlightsList';

interface Props {
	route: RouteProp<FlightResultsRoutes, 'WildcardFlights'>;
}

const ids = TestIDGenerator.WildcardFlights;

/** The cheapest destinations, on a map or as a list. */
export function WildcardFlights({ route }: Props) {
	const styles = getStyles(useTheme());
	const anywhere = useAnywhereSearch(route.params);
	// The list reads the results of the current request, while the map, the selected card and the
	// price limit of the filters read the gathered trips.
	const { search, searchKey, results, gathered, isMap, filters, setFilters } = anywhere;
	const openFlights = useOpenFlights(search);
	// Holds the city and not the trip, so the card shows the trip as it is now in the gathered
	// ones.
	const [selection, setSelection] = useState<{ city: string; searchKey: string }>();
	// A selection counts for the search it was made in. If a city was picked under one key and the
	// dates then change the key, the card vanishes without a reset; it also vanishes if the city
	// is no longer among the gathered trips.
	const selected =
		selection?.searchKey === searchKey
			? gathered.find(({ city }) => city === selection.city)
			: undefined;
	// A list keeps its last error while it is refreshed, and the next one would get no popup then.
	useServerErrorPopup((!results.isFetching && results.error) || undefined);
	useNextScreen('Flights');

	const toggleView = () => {
		// The event names the view being switched to, so it has to be chosen from the old value of
		// isMap.
		didTap(isMap ? 'show_list' : 'show_map');
		// The card is drawn outside the map, so a selection left behind would stay on top of the
		// list.
		setSelection(undefined);
		anywhere.setIsMap(!isMap);
	};
	const openDestination = ({ city }: Destination) => {
		didTap('flight');
		// The current filters go along, so the flights open with the same restrictions.
		openFlights(mapAirportCodeToSuggestion(city), filters);
	};
	// Undefined stands for no filters at all, not for an empty choice within one.
	const resetFilters = () => setFilters(undefined);
	// On the map, modified filters are enough to show the reset bar. The list also needs loaded
	// trips, counted before its own filtering: with none it shows a screen that has a button of
	// its own.
	const hasReset = areModified(filters, true) && (isMap || !!results.data?.length);

	// Just for the map, because the list reports the error itself in place of its rows.
	const problem = isMap && results.error && (
		<MapMessage error={results.error} retry={results.refetch} />
	);
	// A selected trip takes the place of the error, so a failed refresh does not hide the card
	// being looked at.
	const card = selected ? <Wildcard onPress={openDestination} trip={selected} /> : problem;

	// The map's trips are filtered here by price alone, whereas the list applies the full set. The
	// map clears the selection by calling onSelect without a trip. The loading screen belongs to
	// the list view, and the map is told of the pending state instead.
	return (
		<View style={styles.fill}>
			<AnywhereHeader isMap={isMap} onToggleView={toggleView} search={search} />
			<View style={styles.body} testID={ids.container}>
				<Text numberOfLines={1} style={styles.notice}>
					{LocalizedStrings.flights.wildcard.header}
				</Text>
				<FlightFiltersBar
					filters={filters}
					isRoundTrip={!!search.returnDate}
					maxPrice={maxPriceOf(gathered)}
					onChange={setFilters}
				/>
				<View style={styles.fill}>
					{isMap ? (
						<WildcardsMap
							isPending={results.isPending}
							onAreaChange={anywhere.setArea}
							onReady={() => anywhere.setMapReady(true)}
							onSelect={(trip) => setSelection(trip && { city: trip.city, searchKey })}
							searchKey={searchKey}
							selectedCity={selected?.city}
							trips={filteredTripsWithLocation(gathered, { price: filters?.price })}
						/>
					) : (
						<WildcardFlightsList
							fetchError={results.error}
							filters={filters}
							onDestinationSelect={openDestination}
							onResetFilters={resetFilters}
							refetch={results.refetch}
							trips={results.data}
						/>
					)}
					{hasReset && (
						<View style={styles.reset}>
							<ResetFiltersBar onPress={resetFilters} testID={ids.resetFiltersHeaderButton} />
						</View>
					)}
				</View>
				{!isMap && results.isPending && <AnywhereLoading search={search} />}
				<MapInfoView>{card && <View style={styles.card}>{card}</View>}</MapInfoView>
			</View>
		</View>
	);
}

/** Shows where the search starts, once the device's location is known. */
function AnywhereLoading({ search }: { search: FlightSearchDraft }) {
	// Title and subtitle stay undefined until there is an origin, which leaves the loading screen
	// without text.
	const { srcSuggestion: source, departureDate, returnDate } = search;
	const { flightWildcardName } = LocalizedStrings.suggestions;
	return (
		<LoadingScreen
			subtitle={source && DateFormatter.suggestionsFormat(departureDate, returnDate)}
			testID={TestIDGenerator.WildcardFlights.loading}
			title={source && `${printableSuggestionTitle(source)} - ${flightWildcardName}`}
		/>
	);
}

/** The notice and the filters below it share one background. */
const palette = {
	light: { ...Roles.light, band: Colors.whiteSeven },
	dark: { ...Roles.dark, band: DarkColors.whiteTwo },
};

/**
 * The reset bar lies over the top of the map or list and takes no space, so the list has to leave
 * room for it. The card fills a phone's width but stops at 600 on wider screens.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		fill: { flex: 1 },
		body: { backgroundColor: colors.page, flex: 1, overflow: 'hidden' },
		notice: {
			...Typography.label,
			backgroundColor: colors.band,
			color: colors.mutedText,
			lineHeight: 28,
			textAlign: 'center',
		},
		reset: { left: 0, position: 'absolute', right: 0, top: 0 },
		card: { maxWidth: 600, paddingBottom: 16, paddingHorizontal: 16, width: '100%' },
	}),
);
