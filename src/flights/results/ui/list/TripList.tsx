import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import type { Trip } from '@/core/trip/Trip';
import { PausedWhileCovered } from '@/ui/screen/PausedWhileCovered';
import type { FlightResults } from '../../data/FlightResults';
import type { Direction } from '../../model/filters/Direction';
import { useSeenTrips } from './useSeenTrips';

interface Props
	extends Pick<
		FlashListProps<Trip>,
		'contentContainerStyle' | 'ListHeaderComponent' | 'scrollEnabled' | 'testID'
	> {
	results: FlightResults;
	direction: Direction;
	trips: readonly Trip[];
	renderTrip: (trip: Trip) => ReactElement;
	listRef?: Ref<FlashListRef<Trip>>;
}

/** Thousands of trips: only those in view and next to it are drawn, in cells that are used again. */
export function TripList({ results, direction, trips, renderTrip, listRef, ...list }: Props) {
	const onViewableItemsChanged = useSeenTrips(results, direction);
	return (
		<PausedWhileCovered>
			<FlashList
				data={trips}
				drawDistance={DRAW_DISTANCE}
				keyExtractor={keyOf}
				onViewableItemsChanged={onViewableItemsChanged}
				ref={listRef}
				renderItem={({ item }) => renderTrip(item)}
				viewabilityConfig={viewability}
				{...list}
			/>
		</PausedWhileCovered>
	);
}

/** The list draws 1.4 times as far ahead, the way it is scrolled: 500 points. */
const DRAW_DISTANCE = 360;

const keyOf = (trip: Trip) => trip.getFlightKey();

const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 250 };
