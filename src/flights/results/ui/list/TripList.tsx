import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Direction } from '@/core/trip/Direction';
import type { Trip } from '@/core/trip/Trip';
import { PausedWhileCovered } from '@/ui/screen/PausedWhileCovered';
import type { FlightResults } from '../../data/FlightResults';
import { TOP_ROW, type TripRow } from './TripRow';
import { useNewEdition } from './useNewEdition';
import { useSeenTrips } from './useSeenTrips';

interface Props
	extends Pick<FlashListProps<TripRow>, 'contentContainerStyle' | 'scrollEnabled' | 'testID'> {
	results: FlightResults;
	direction: Direction;
	listRef: RefObject<FlashListRef<TripRow> | null>;
	trips: readonly Trip[];
	renderTrip: (trip: Trip) => ReactElement;
	/** Stands above the first trip. */
	banner?: ReactElement;
}

/** Thousands of trips: only those in view and next to it are drawn, in cells that are used again. */
export function TripList({
	results,
	direction,
	trips,
	listRef,
	renderTrip,
	banner,
	...list
}: Props) {
	const edition = useNewEdition(results, direction, listRef);
	const onViewableItemsChanged = useSeenTrips(results, direction);
	return (
		<PausedWhileCovered>
			<FlashList
				data={[TOP_ROW, ...trips]}
				drawDistance={DRAW_DISTANCE}
				getItemType={(row) => (row === TOP_ROW ? 'top' : 'trip')}
				// The first row in view keeps its place when others arrive, but not when the filters change.
				keyExtractor={(row) => (row === TOP_ROW ? row : `${edition} ${row.getFlightKey()}`)}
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

/** The list draws 1.4 times as far ahead, the way it is scrolled: 500 points. */
const DRAW_DISTANCE = 360;

const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 250 };

const styles = StyleSheet.create({ top: { height: 1 } });
