import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { useServerErrorPopup } from '@/ui/errors/useServerErrorPopup';
import { ResetFiltersBar } from '@/ui/filters/ResetFiltersBar';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { useTheme } from '@/ui/theme/theme';
import { timelineDensity } from '../model/cell/timeline';
import { hasModifiedFilters, shownTrips } from '../model/results/ResultsState';
import type { FlightSearchParams } from '../routes';
import { DetailsColumn } from './DetailsColumn';
import { FlightFiltersDisplay } from './filters/FlightFiltersDisplay';
import { ResultsHeader } from './header/ResultsHeader';
import { Departures } from './list/Departures';
import { Returns } from './list/Returns';
import { COMPACT_HEIGHT } from './prediction/drawerHeights';
import { PriceAdvice } from './prediction/PriceAdvice';
import { usePriceAdvice } from './prediction/usePriceAdvice';
import { useBackToDepartures } from './useBackToDepartures';
import { useColumns } from './useColumns';
import { useFlightResults } from './useFlightResults';
import { useOpenTrip } from './useOpenTrip';
import { usePendingTrip } from './usePendingTrip';

const ids = TestIDGenerator.Flights;

/** A flight search with everything that can be done to it. */
export function Flights({ route }: { route: FlightSearchParams }) {
	const results = useFlightResults(route);
	const state = useStore(results.store);
	const { openTrip, showDepartures } = useOpenTrip(results);
	const advice = usePriceAdvice(results);

	usePendingTrip(results, route.pendingTrip, openTrip);
	useBackToDepartures(results, showDepartures);
	useServerErrorPopup(state.error);

	const trips = shownTrips(state);
	const { selectedFlight } = state;
	const selectedTrip = trips.find((trip) => trip.getFlightKey() === selectedFlight);
	const columns = useColumns(selectedTrip !== undefined);
	const prediction = selectedTrip ? undefined : advice.prediction;
	const list = {
		results,
		onPress: openTrip,
		density: DeviceProfile.isPad
			? timelineDensity(state.departure ? [state.departure, ...trips] : trips, columns.list)
			: undefined,
	};
	const backgroundColor = useTheme() === 'dark' ? DarkColors.white : Colors.white;
	const closeAdvice = () => advice.toggle(false);
	return (
		<View style={styles.fill}>
			<ResultsHeader
				cameFromAnywhere={route.previousScreen === 'WildcardFlights'}
				onBack={state.departure && showDepartures}
				onToggleAlert={closeAdvice}
				results={results}
			/>
			<View style={styles.fill}>
				<FlightFiltersDisplay onOpenAll={closeAdvice} results={results} />
				{hasModifiedFilters(state) && trips.length > 0 && (
					<ResetFiltersBar
						onPress={() => results.resetFilters()}
						testID={ids.resetFiltersHeaderButton}
					/>
				)}
				<View style={styles.columns}>
					<View
						style={[
							styles.lists,
							{ backgroundColor },
							prediction && { marginBottom: COMPACT_HEIGHT },
						]}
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

const styles = StyleSheet.create({
	fill: { flex: 1 },
	columns: { flex: 1, flexDirection: 'row' },
	lists: { flex: 1, overflow: 'hidden' },
});
