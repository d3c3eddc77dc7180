/*
 * Shows the details of one trip in a column of a given width, set off by a thin line on its left.
 * The search and the savings are read from the store of the results, while the trip comes from the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import type { Trip } from '@/core/trip/Trip';
import type { FlightDetailsProps } from '@/flights/details/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FlightResults } from '../data/FlightResults';
import { savingsOf } from '../model/results/returns';

/**
 * Created once, outside the component: a new component type on each render would remount the
 * details.
 */
const FlightDetails = lazyScreen<FlightDetailsProps>(
	async () => (await import('@/flights/details/ui/itinerary/FlightDetails')).FlightDetails,
);

interface Props {
	results: FlightResults;
	trip: Trip;
	width: number;
}

/** On tablets the selected trip stands beside the list. */
export function DetailsColumn({ results, trip, width }: Props) {
	// Subscribes to the whole state, so the savings appear as soon as the round trips are known.
	const state = useStore(results.store);
	return (
		<View style={[styles.column, { width }]}>
			<FlightDetails
				search={state.search}
				separateTicketsSavings={savingsOf(trip, state)}
				trip={trip}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	column: { borderLeftColor: 'rgba(0, 0, 0, 0.5)', borderLeftWidth: 0.5 },
});
