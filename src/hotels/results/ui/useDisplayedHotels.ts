import { useMemo } from 'react';
import { useStore } from 'zustand';
import type { HotelsStore } from '../data/HotelsStore';
import { displayedHotels } from '../model/HotelsState';

/**
 * The hotels of the list. The map's area is read without subscribing, so that moving the map
 * doesn't rebuild the list.
 */
export function useDisplayedHotels(store: HotelsStore) {
	const hotels = useStore(store, (state) => state.hotels);
	const mapObjects = useStore(store, (state) => state.mapObjects);
	const showMap = useStore(store, (state) => state.showMap);
	const filtersState = useStore(store, (state) => state.filtersState);
	return useMemo(
		() =>
			displayedHotels({ hotels, mapObjects, showMap, filtersState, bBox: store.getState().bBox }),
		[store, hotels, mapObjects, showMap, filtersState],
	);
}
