/*
 * Draws the flight results: a header, the filters, the lists of departures and returns, and either
 * the details of the selected trip or a price prediction. The origin is settled first, and only
 * then are the results created from the route. All parts share that one results object, whose
 * store drives rendering, while opening a trip and going back run through the same two callbacks
 * wherever they start.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';
import type { Trip } from '@/core/trip/Trip';
import type { FlightDetailsProps } from '@/flights/details/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { useNextScreen } from '@/navigation/useNextScreen';
import { useServerErrorPopup } from '@/ui/errors/useServerErrorPopup';
import { ResetFiltersBar } from '@/ui/filters/ResetFiltersBar';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, useTheme } from '@/ui/theme/theme';
import type { FlightResults } from '../data/FlightResults';
import { useLocatedPlace } from '../data/searchedPlaces';
import { timelineDensity } from '../model/cell/timeline';
import {
	foundTrips,
	hasModifiedFilters,
	listContent,
	shownTrips,
} from '../model/results/ResultsState';
import { savingsOf } from '../model/results/returns';
import type { FlightResultsRoutes, FlightSearchParams } from '../routes';
import { FlightFiltersDisplay } from './filters/FlightFiltersDisplay';
import { ResultsHeader } from './header/ResultsHeader';
import { Departures } from './list/Departures';
import { Returns } from './list/Returns';
import { PriceAdvice, usePriceAdvice } from './prediction/PriceAdvice';
import { COMPACT_HEIGHT } from './prediction/PricePredictionDrawer';
import { useFlightResults } from './useFlightResults';
import { useBackToDepartures, useOpenTrip, usePendingTrip } from './useOpenTrip';

const ids = TestIDGenerator.Flights;

/**
 * Needs a route whose origin is already located. The hooks run in a fixed order, and everything
 * below them is derived anew from the state on each render.
 */
export function Flights({ route }: { route: FlightSearchParams }) {
	const results = useFlightResults(route);
	const state = useStore(results.store);
	// Both lists open trips with the first callback. The second serves the header's back button
	// and the list of departures too.
	const { openTrip, showDepartures } = useOpenTrip(results);
	const advice = usePriceAdvice(results);

	// A trip named by the route opens with the same callback as a press in the list.
	usePendingTrip(results, route, openTrip);
	useBackToDepartures(results, showDepartures);
	// A failed search and failed prices for the filters are separate errors in the state, and both
	// are passed on here.
	useServerErrorPopup(state.error, state.pricesError);
	useNextScreen('FlightDetails');

	const trips = shownTrips(state);
	// The message that no flights were found has its own button.
	const hasReset =
		hasModifiedFilters(state) && foundTrips(state).length > 0 && listContent(state) !== 'nothing';
	// The state holds only a flight key, so the trip is looked up among those listed now. If the
	// filters hide it, the details column goes away. On narrow screens there is no column, so
	// nothing is looked up.
	const { selectedFlight } = state;
	const isWide = useHasTabletWidth();
	const selectedTrip = isWide
		? trips.find((trip) => trip.getFlightKey() === selectedFlight)
		: undefined;
	const columns = useColumns(selectedTrip !== undefined);
	// The details take the place of the prediction, and the space reserved for it below the lists
	// goes as well.
	const prediction = selectedTrip ? undefined : advice.prediction;
	// Both lists get the same props. On tablets the density is worked out from the width left for
	// the list, and a chosen departure is counted along with the listed trips.
	const list = {
		results,
		onPress: openTrip,
		density: isWide
			? timelineDensity(state.departure ? [state.departure, ...trips] : trips, columns.list)
			: undefined,
	};
	const { plainPage } = Roles[useTheme()];
	// Opening all filters or using the alert button closes the advice.
	const closeAdvice = () => advice.toggle(false);
	return (
		<View style={styles.fill}>
			<ResultsHeader
				cameFromAnywhere={route.previousScreen === 'WildcardFlights'}
				onBack={state.departure && showDepartures}
				onToggleAlert={closeAdvice}
				results={results}
			/>
			<View style={[styles.fill, { backgroundColor: plainPage }]}>
				<FlightFiltersDisplay onOpenAll={closeAdvice} results={results} />
				{hasReset && (
					<ResetFiltersBar
						onPress={() => results.resetFilters()}
						testID={ids.resetFiltersHeaderButton}
					/>
				)}
				<View style={styles.columns}>
					<View
						style={[styles.lists, prediction && { marginBottom: COMPACT_HEIGHT }]}
						testID={ids.container}
					>
						<Departures {...list} onChange={showDepartures} />
						<Returns {...list} />
					</View>
					{selectedTrip && (
						<DetailsColumn results={results} trip={selectedTrip} width={columns.details} />
					)}
				</View>
				{prediction && (
					<PriceAdvice
						isOpen={advice.isOpen}
						onOpenChange={advice.toggle}
						prediction={prediction}
					/>
				)}
			</View>
		</View>
	);
}

/** Opens the results once the origin is known. */
export function FlightsScreen({
	route: { params },
}: {
	route: RouteProp<FlightResultsRoutes, 'Flights'>;
}) {
	// Until there is an origin, only the loading screen is mounted, so no results are created for
	// an unknown place.
	const srcSuggestion = useLocatedPlace(params.srcSuggestion);
	// The located origin comes after the spread so that it replaces the one in the route.
	return srcSuggestion ? <Flights route={{ ...params, srcSuggestion }} /> : <LoadingScreen />;
}

/**
 * Defined at module level to keep the same component type between renders; otherwise the details
 * would lose their state.
 */
const FlightDetails = lazyScreen<FlightDetailsProps>(
	async () => (await import('@/flights/details/ui/itinerary/FlightDetails')).FlightDetails,
);

interface Props {
	results: FlightResults;
	trip: Trip;
	width: number;
}

/** On tablets the selected trip is shown beside the list. */
function DetailsColumn({ results, trip, width }: Props) {
	// Round trips may arrive while the details are open, and reading the store here then updates
	// the savings.
	const state = useStore(results.store);
	return (
		<View style={[styles.details, { width }]}>
			<FlightDetails
				search={state.search}
				separateTicketsSavings={savingsOf(trip, state)}
				trip={trip}
			/>
		</View>
	);
}

/** Divides a tablet's width between the list and the details. */
function useColumns(hasDetails: boolean) {
	// Follows rotation and resizing, since the window's size is read through a hook.
	const { width, height } = useWindowDimensions();
	// In landscape the list gets about two thirds, in portrait half.
	const share = width > height ? 0.66 : 0.5;
	// Rounded down, with the rest going to the details, so the two always add up to the full
	// width: 1180 by 820 gives 778 and 402. Without details the list has it all and the other
	// width is 0.
	const list = hasDetails ? Math.floor(width * share) : width;
	return { list, details: width - list };
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	columns: { flex: 1, flexDirection: 'row' },
	lists: { flex: 1, overflow: 'hidden' },
	details: { borderLeftColor: 'rgba(0, 0, 0, 0.5)', borderLeftWidth: 0.5 },
});
