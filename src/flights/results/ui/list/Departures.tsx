import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';
import { useSwitch } from '@/contexts/useSwitch';
import { Constants } from '@/core/constants/Constants';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { jumpToTop } from '@/ui/lists/jumpToTop';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { listContent } from '../../model/results/ResultsState';
import { TripCell } from '../cell/TripCell';
import { FlightsTableHeader } from './FlightsTableHeader';
import { NoFlights, SearchingView } from './NoFlights';
import { TopBanner } from './TopBanner';
import { TripList, type TripRow } from './TripList';

interface Props {
	results: FlightResults;
	onPress: (trip: Trip) => void;
	/** Goes back from the returns. */
	onChange: () => void;
	density?: number;
}

/** The list of departures. While returns are shown, only the chosen one is visible at the top. */
export function Departures({ results, onPress, onChange, density }: Props) {
	const state = useStore(results.store);
	const { height } = useWindowDimensions();
	const hasBanner = useSwitch('isGuaranteeBannerEnabled');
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
				showProgressView={!departure && activity !== undefined}
				title={titleOf(search.returnDate !== undefined, departure !== undefined)}
			/>
			<TripList
				banner={hasBanner ? <TopBanner /> : undefined}
				// Padding below lets any departure scroll to the top.
				contentContainerStyle={departure && { paddingBottom: height }}
				direction="departing"
				listRef={list}
				renderTrip={(trip) => (
					<TripCell
						density={density}
						isChosenDeparture={trip.getFlightKey() === chosen}
						isCovered={chosen !== undefined && trip.getFlightKey() !== chosen}
						isSelected={trip.getFlightKey() === selectedFlight}
						onPress={onPress}
						showsIcon={results.showsAirlineIcons}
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

/** Milliseconds until the list has its new height and trips, and can scroll that far. */
const LIST_IS_READY = 100;

/** Points. A list scrolled by less than half a row still shows the same trip at the top. */
const NEAR = Constants.FLIGHT_ITEM_HEIGHT / 2;

/** Keeps the chosen departure at the top of the list, also after going back from its returns. */
function useListPosition({ store }: FlightResults) {
	const list = useRef<FlashListRef<TripRow>>(null);
	/** Empty once the list has moved. */
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

	const showAtTop = useCallback(
		(chosen: Trip, animated: boolean) => {
			clearTimeout(timer.current);
			const move = setTimeout(async () => {
				const index = rowOf(chosen, store.getState().shownDepartures);
				if (index > 0) {
					await list.current?.scrollToIndex({ index, animated });
					// `scrollToIndex` stops at the last trip and ignores the padding below it.
					const { departure } = store.getState();
					const row = departure && isSame(departure, chosen) && list.current?.getLayout(index);
					if (row) list.current?.scrollToOffset({ offset: row.y, animated });
				} else {
					// The filters of the returns now hide the departure: start from the top.
					jumpToTop(list.current);
				}
				if (timer.current === move) timer.current = undefined;
			}, LIST_IS_READY);
			timer.current = move;
		},
		[store],
	);

	useEffect(() => {
		const isAtTop = (trip: Trip, trips: readonly Trip[]) => {
			const row = list.current?.getLayout(rowOf(trip, trips));
			const offset = list.current?.getAbsoluteLastScrollOffset() ?? 0;
			return row !== undefined && Math.abs(row.y - offset) < NEAR;
		};
		let left: Trip | undefined;
		const stop = store.subscribe((state, before) => {
			const chosen = state.departure ?? before.departure;
			if (state.departure !== before.departure && chosen) {
				left = !state.departure && rowOf(chosen, state.shownDepartures) > 0 ? chosen : undefined;
				showAtTop(chosen, state.departure !== undefined);
			} else if (state.filterChanges !== before.filterChanges) {
				left = undefined;
				clearTimeout(timer.current);
			} else if (left && state.shownDepartures !== before.shownDepartures) {
				// New trips would push the departure down. Keep it at the top unless the user has scrolled
				// on.
				if (timer.current || isAtTop(left, before.shownDepartures)) showAtTop(left, false);
				else left = undefined;
			}
		});
		return () => {
			clearTimeout(timer.current);
			stop();
		};
	}, [store, showAtTop]);

	// A link opens an itinerary at once, and a covered list can't be scrolled.
	useFocusEffect(
		useCallback(() => {
			const { departure } = store.getState();
			if (departure) showAtTop(departure, false);
		}, [store, showAtTop]),
	);

	return list;
}

/** One row comes before the trips. */
const rowOf = (trip: Trip, trips: readonly Trip[]) =>
	trips.findIndex((other) => isSame(other, trip)) + 1;

/** Later replies contain the same trip as another object. */
const isSame = (one: Trip, other: Trip) => one.getFlightKey() === other.getFlightKey();

const styles = StyleSheet.create({ column: { flex: 1 } });
