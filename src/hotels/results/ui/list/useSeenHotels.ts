import type { ViewToken } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useState } from 'react';
import { createStore } from 'zustand/vanilla';
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { HotelResults } from '../../data/HotelResults';

const newPlaces = () => createStore<{ places: readonly number[] }>(() => ({ places: [] }));

/** The places in the list that are in view: cards follow them one by one, without a new draw of the list. */
export type SeenPlaces = ReturnType<typeof newPlaces>;

/** Reports the hotels in view: as the list is scrolled, and again when others have taken their places. */
export function useSeenHotels(results: HotelResults, hotels: readonly HotelResult[]) {
	const [seen] = useState(newPlaces);

	const report = useEffectEvent(() => {
		const { places } = seen.getState();
		const inView = places.flatMap((place) => hotels[place] ?? []);
		if (inView.length > 0) results.didSee(inView, Math.min(...places));
	});
	// biome-ignore lint/correctness/useExhaustiveDependencies: others have taken the places in view
	useEffect(() => report(), [hotels]);
	useEffect(() => seen.subscribe(() => report()), [seen]);

	return {
		seen,
		onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<HotelResult>[] }) =>
			seen.setState({ places: viewableItems.flatMap(({ index }) => index ?? []) }),
	};
}
