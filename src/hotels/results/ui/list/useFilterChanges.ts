import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { jumpToTop } from '@/ui/lists/jumpToTop';
import type { HotelResults } from '../../data/HotelResults';

/**
 * Scrolls the list to its top when the filters change, but not when the map finds more hotels.
 * Returns how often the filters have changed.
 */
export function useFilterChanges(
	{ store }: HotelResults,
	list: RefObject<FlashListRef<HotelResult> | null>,
) {
	const filters = useStore(store, (state) => state.filtersState);
	const [changes, setChanges] = useState({ filters, count: 0 });
	if (changes.filters !== filters) setChanges({ filters, count: changes.count + 1 });
	useEffect(() => {
		if (changes.count > 0) jumpToTop(list.current);
	}, [changes.count, list]);
	return changes.count;
}
