import { useEffect, useEffectEvent, useState } from 'react';
import { createStore } from 'zustand/vanilla';

const newPlaces = () => createStore<{ places?: readonly number[] }>(() => ({}));

/** The places in a list that are in view, once it has told: rows follow them one by one, without a new draw of the list. */
export type PlacesInView = ReturnType<typeof newPlaces>;

type Report = { viewableItems: readonly { index?: number | null }[] };

/** Tells which items are in view, and the place of the first: as the list is scrolled, and when others have taken their places. */
export function useItemsInView<Item>(
	items: readonly Item[],
	didSee: (items: Item[], place: number) => void,
) {
	const [inView] = useState(newPlaces);

	const report = useEffectEvent(() => {
		const { places = [] } = inView.getState();
		const seen = places.flatMap((place) => items[place] ?? []);
		if (seen.length > 0) didSee(seen, Math.min(...places));
	});
	// biome-ignore lint/correctness/useExhaustiveDependencies: others have taken the places in view
	useEffect(() => report(), [items]);
	useEffect(() => inView.subscribe(() => report()), [inView]);

	// Lists want the same function for as long as they live.
	const [onViewableItemsChanged] = useState(() => ({ viewableItems }: Report) => {
		inView.setState({ places: viewableItems.flatMap(({ index }) => index ?? []) });
	});
	return { inView, onViewableItemsChanged };
}
