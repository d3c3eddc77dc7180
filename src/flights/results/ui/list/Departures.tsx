import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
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
import { TopBanner } from './GuaranteeFlightsBanner';
import { NoFlights, SearchingView } from './NoFlights';
import { TripList, type TripRow } from './TripList';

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

/** Until then the list may not have room enough to scroll so far; it may also get more trips. */
const LIST_IS_READY = 100;

/** So long after going back, trips that arrive would push the departure away that was chosen. */
const SETTLING = 500;

/** Keeps the chosen departure at the top of its list, also on the way back from its returns. */
function useListPosition({ store }: FlightResults) {
	const list = useRef<FlashListRef<TripRow>>(null);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

	const showAtTop = useCallback(
		(chosen: Trip, animated: boolean) => {
			clearTimeout(timer.current);
			const isChosen = (trip?: Trip) => trip?.getFlightKey() === chosen.getFlightKey();
			timer.current = setTimeout(async () => {
				const place = store.getState().shownDepartures.findIndex(isChosen);
				if (place < 0) return;
				// One row stands above the trips.
				const index = place + 1;
				await list.current?.scrollToIndex({ index, animated });
				// That ends with the last trip, whatever room there is below it.
				const row = isChosen(store.getState().departure) && list.current?.getLayout(index);
				if (row) list.current?.scrollToOffset({ offset: row.y, animated });
			}, LIST_IS_READY);
		},
		[store],
	);

	useEffect(() => {
		let left: { departure: Trip; until: number } | undefined;
		const stop = store.subscribe((state, before) => {
			const chosen = state.departure ?? before.departure;
			if (state.departure !== before.departure && chosen) {
				left = state.departure ? undefined : { departure: chosen, until: Date.now() + SETTLING };
				showAtTop(chosen, state.departure !== undefined);
			} else if (state.edition !== before.edition) {
				left = undefined;
				clearTimeout(timer.current);
			} else if (left && Date.now() < left.until) {
				showAtTop(left.departure, false);
			}
		});
		return () => {
			clearTimeout(timer.current);
			stop();
		};
	}, [store, showAtTop]);

	// A link opens an itinerary at once, and a list that lies below can't be scrolled.
	useFocusEffect(
		useCallback(() => {
			const { departure } = store.getState();
			if (departure) showAtTop(departure, false);
		}, [store, showAtTop]),
	);

	return list;
}

const styles = StyleSheet.create({ column: { flex: 1 } });
