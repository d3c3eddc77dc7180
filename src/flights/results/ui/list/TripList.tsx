import {
	FlashList,
	type FlashListProps,
	type FlashListRef,
	type ViewToken,
} from '@shopify/flash-list';
import { type ReactElement, type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { searchRequestOf } from '@/core/searches/FlightSearch';
import type { Direction } from '@/core/trip/Direction';
import type { Trip } from '@/core/trip/Trip';
import { OrderedRow } from '@/platform/views/OrderedRow';
import { jumpToTop } from '@/ui/lists/jumpToTop';
import { PausedWhileCovered } from '@/ui/screen/PausedWhileCovered';
import type { FlightResults } from '../../data/FlightResults';
import { type ResultsState, shownDirection, shownTrips } from '../../model/results/ResultsState';

/** The key of the first row. It keeps the list at its top when cheaper trips are added. */
const TOP_ROW = 'top';

export type TripRow = Trip | typeof TOP_ROW;

interface Props
	extends Pick<FlashListProps<TripRow>, 'contentContainerStyle' | 'scrollEnabled' | 'testID'> {
	results: FlightResults;
	direction: Direction;
	listRef: RefObject<FlashListRef<TripRow> | null>;
	trips: readonly Trip[];
	renderTrip: (trip: Trip) => ReactElement;
	/** Shown above the first trip. */
	banner?: ReactElement;
}

/** A recycling list, because there can be thousands of trips. */
export function TripList({
	results,
	direction,
	trips,
	listRef,
	renderTrip,
	banner,
	...list
}: Props) {
	const filterChanges = useFilterChanges(results, direction, listRef);
	const onViewableItemsChanged = useSeenTrips(results, direction);
	return (
		<PausedWhileCovered>
			<FlashList
				CellRendererComponent={OrderedRow}
				data={[TOP_ROW, ...trips]}
				drawDistance={DRAW_DISTANCE}
				getItemType={(row) => (row === TOP_ROW ? 'top' : 'trip')}
				// The first visible row keeps its position when trips are added, but not when the filters
				// change.
				keyExtractor={(row) => (row === TOP_ROW ? row : `${filterChanges} ${row.getFlightKey()}`)}
				onViewableItemsChanged={onViewableItemsChanged}
				ref={listRef}
				renderItem={({ item }) =>
					item === TOP_ROW ? (banner ?? <View style={styles.top} />) : renderTrip(item)
				}
				viewabilityConfig={viewability}
				{...list}
			/>
		</PausedWhileCovered>
	);
}

/** Points. The list multiplies this by 1.4 in the direction of scrolling, which makes 500. */
const DRAW_DISTANCE = 360;

const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 250 };

const styles = StyleSheet.create({ top: { height: 1 } });

/** Scrolls the list to its top when the filters change. Returns how often they have changed. */
function useFilterChanges(
	{ store }: FlightResults,
	direction: Direction,
	list: RefObject<FlashListRef<TripRow> | null>,
) {
	useEffect(
		() =>
			store.subscribe((state, before) => {
				if (state.filterChanges !== before.filterChanges && shownDirection(state) === direction) {
					jumpToTop(list.current);
				}
			}),
		[store, direction, list],
	);
	return useStore(store, ({ filterChanges }) => filterChanges);
}

/** Reports the visible trips to analytics: after scrolling, and when the trips have changed. */
function useSeenTrips({ store }: FlightResults, direction: Direction) {
	const places = useRef<number[]>([]);

	useEffect(
		() =>
			store.subscribe((state, before) => {
				const isOther = shownTrips(state) !== shownTrips(before);
				if (isOther) reportTrips(state, direction, places.current);
			}),
		[store, direction],
	);

	return ({ viewableItems }: { viewableItems: ViewToken<TripRow>[] }) => {
		// The first row isn't a trip.
		places.current = viewableItems.flatMap(({ index }) => (index ? index - 1 : []));
		reportTrips(store.getState(), direction, places.current);
	};
}

function reportTrips(state: ResultsState, direction: Direction, places: number[]) {
	// The departures stay rendered below the returns.
	if (shownDirection(state) !== direction) return;
	const trips = shownTrips(state);
	const seen = places.flatMap((place) => trips[place] ?? []);
	if (seen.length === 0) return;
	AnalyticsHelper.addFlightsViewItemListEvent(
		seen,
		searchRequestOf(state.search),
		Math.min(...places),
		state.search.fareClass,
	);
}
