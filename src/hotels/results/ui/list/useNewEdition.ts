import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { HotelResults } from '../../data/HotelResults';

/** With other filters the list begins at its top again; what the map finds leaves it where it is. */
export function useNewEdition(
	{ store }: HotelResults,
	list: RefObject<FlashListRef<HotelResult> | null>,
) {
	const filters = useStore(store, (state) => state.filtersState);
	const [edition, setEdition] = useState({ filters, number: 0 });
	if (edition.filters !== filters) setEdition({ filters, number: edition.number + 1 });
	useEffect(() => {
		if (edition.number > 0) list.current?.scrollToOffset({ offset: 0, animated: false });
	}, [edition.number, list]);
	return edition.number;
}
