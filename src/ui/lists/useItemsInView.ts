import { useEffect, useEffectEvent, useState } from 'react';
import { createStore } from 'zustand/vanilla';

const newPlaces = () => createStore<{ places?: readonly number[] }>(() => ({}));

/**
 * The indices of the visible items, once the list has reported them. Rows subscribe to it, so that
 * the list doesn't render again.
 */
export type PlacesInView = ReturnType<typeof newPlaces>;

type Report = { viewableItems: readonly { index?: number | null }[] };

/** Reports the visible items and the first one's index after scrolling and when items change. */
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
	// biome-ignore lint/correctness/useExhaustiveDependencies: new items may be in view
	useEffect(() => report(), [items]);
	useEffect(() => inView.subscribe(() => report()), [inView]);

	// Lists don't allow this function to change.
	const [onViewableItemsChanged] = useState(() => ({ viewableItems }: Report) => {
		const places = viewableItems.flatMap(({ index }) => index ?? []);
		// Browsers hide a list below another screen. Its items must not fade in anew on return.
		if (places.length > 0) inView.setState({ places });
	});
	return { inView, onViewableItemsChanged };
}
