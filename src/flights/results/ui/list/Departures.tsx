import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';
import { Config } from '@/core/config/Config';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { listContent } from '../../model/results/ResultsState';
import { FlightCell } from '../cell/FlightCell';
import { FlightsTableHeader } from './FlightsTableHeader';
import { NoFlights } from './NoFlights';
import { SearchingView } from './SearchingView';
import { TopBanner } from './TopBanner';
import { TripList } from './TripList';
import { useListPosition } from './useListPosition';

interface Props {
	results: FlightResults;
	onPress: (trip: Trip) => void;
	/** Back from the returns. */
	onChange: () => void;
	density?: number;
}

/** The ways out; while the returns are on show, the chosen one alone at the top. */
export function Departures({ results, onPress, onChange, density }: Props) {
	const state = useStore(results.store);
	const { height } = useWindowDimensions();
	const hasBanner = Config.getBooleanValue('isGuaranteeBannerEnabled');
	const list = useListPosition(results);
	const { shownDepartures, departure, selectedFlight, search, activity } = state;

	if (shownDepartures.length === 0) {
		return listContent(state) === 'searching' ? (
			<SearchingView search={search} />
		) : (
			<NoFlights results={results} />
		);
	}
	const chosen = departure?.getFlightKey();
	return (
		<View style={styles.column}>
			<FlightsTableHeader
				onChange={departure && onChange}
				rightText={LocalizedStrings.flights.totalCost}
				showProgressView={!departure && activity === 'polling'}
				title={titleOf(search.returnDate !== undefined, departure !== undefined)}
			/>
			<TripList
				banner={hasBanner ? <TopBanner /> : undefined}
				// Room below, so that any departure can stand at the top.
				contentContainerStyle={departure && { paddingBottom: height }}
				direction="departing"
				listRef={list}
				renderTrip={(trip) => (
					<FlightCell
						density={density}
						isChosenDeparture={trip.getFlightKey() === chosen}
						isCovered={chosen !== undefined && trip.getFlightKey() !== chosen}
						isSelected={trip.getFlightKey() === selectedFlight}
						onPress={onPress}
						trip={trip}
					/>
				)}
				results={results}
				scrollEnabled={!departure}
				testID={TestIDGenerator.Flights.list}
				trips={shownDepartures}
			/>
		</View>
	);
}

function titleOf(isRoundTrip: boolean, isChosen: boolean) {
	const texts = LocalizedStrings.flights;
	if (!isRoundTrip) return texts.departingOnewayFlightHeader;
	return isChosen ? texts.departingSelectedFlightHeader : texts.departingFlightHeader;
}

const styles = StyleSheet.create({ column: { flex: 1 } });
