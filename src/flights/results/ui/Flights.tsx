import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { usePricePrediction } from '../data/usePricePrediction';
import type { FlightSearchParams } from '../model/FlightSearchParams';
import { hasModifiedFilters, shownTrips } from '../model/results/ResultsState';
import { timelineDensity } from '../model/results/timelineDensity';
import { Departures } from './list/Departures';
import { Returns } from './list/Returns';
import { COMPACT_HEIGHT } from './prediction/drawerHeights';
import { PriceAdvice } from './prediction/PriceAdvice';
import { ResultsHeader } from './ResultsHeader';
import { useBackToDepartures } from './useBackToDepartures';
import { useFlightResults } from './useFlightResults';
import { useOpenTrip } from './useOpenTrip';
import { usePendingTrip } from './usePendingTrip';
import { useServerErrorPopup } from './useServerErrorPopup';

/** A flight search with everything that can be done to it. */
export function Flights({ route }: { route: FlightSearchParams }) {
	const results = useFlightResults(route);
	const state = useStore(results.store);
	const { openTrip, showDepartures, selectedFlight } = useOpenTrip(results);
	const prediction = usePricePrediction(results);
	const [isAdviceOpen, setAdviceOpen] = useState(false);
	const { width } = useWindowDimensions();

	usePendingTrip(results, route.pendingTrip, openTrip);
	useBackToDepartures(results, showDepartures);
	useServerErrorPopup(state.error);

	const trips = shownTrips(state);
	const hasAdvice =
		prediction !== undefined &&
		prediction.history.length > 0 &&
		trips.length > 0 &&
		state.activity !== 'loading' &&
		!hasModifiedFilters(state);
	const list = {
		results,
		onPress: openTrip,
		selectedFlight,
		density: DeviceProfile.isPad ? timelineDensity(trips, width) : undefined,
	};
	return (
		<View style={styles.fill}>
			<ResultsHeader
				cameFromAnywhere={route.previousScreen === 'WildcardFlights'}
				onBack={state.departure && showDepartures}
				onToggleAlert={() => setAdviceOpen(false)}
				results={results}
			/>
			<View style={styles.fill}>
				<View
					style={[styles.lists, hasAdvice && { marginBottom: COMPACT_HEIGHT }]}
					testID={TestIDGenerator.Flights.container}
				>
					<Departures {...list} onChange={showDepartures} />
					<Returns {...list} />
				</View>
				{hasAdvice && (
					<PriceAdvice isOpen={isAdviceOpen} onOpenChange={setAdviceOpen} prediction={prediction} />
				)}
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	lists: { flex: 1, overflow: 'hidden' },
});
