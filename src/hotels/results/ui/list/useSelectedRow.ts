/*
 * Links the map's selection to the list through a store subscription, so selecting a pin scrolls
 * without rendering the list again.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { HotelResults } from '../../data/HotelResults';

/** Scrolls to the hotel whose pin is tapped on the map beside the list. */
export function useSelectedRow(
	{ store }: HotelResults,
	hotels: readonly HotelResult[],
	list: RefObject<FlashListRef<HotelResult> | null>,
) {
	useEffect(
		() =>
			store.subscribe(({ selectedHotel }, before) => {
				// Clearing the selection, or setting the same hotel again, doesn't scroll.
				if (!selectedHotel || selectedHotel.id === before.selectedHotel?.id) return;
				const index = hotels.findIndex(({ id }) => id === selectedHotel.id);
				// The index is -1 for a hotel that isn't in the list, which then stays put.
				if (index >= 0) list.current?.scrollToIndex({ index, animated: true });
			}),
		[store, hotels, list],
	);
}
