/*
 * Scrolls a list back to its top when the store's `edition` changes while the list's own direction
 * is shown, and returns the current edition to the caller.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import { useStore } from 'zustand';
import type { Direction } from '@/core/trip/Direction';
import type { FlightResults } from '../../data/FlightResults';
import { shownDirection } from '../../model/results/ResultsState';
import type { TripRow } from './TripRow';

/** With other filters the list on show begins at its top again. */
export function useNewEdition(
	{ store }: FlightResults,
	direction: Direction,
	list: RefObject<FlashListRef<TripRow> | null>,
) {
	useEffect(
		() =>
			store.subscribe((state, before) => {
				// A change made while the other direction is shown leaves this list at its offset.
				if (state.edition !== before.edition && shownDirection(state) === direction) {
					list.current?.scrollToOffset({ offset: 0, animated: false });
				}
			}),
		[store, direction, list],
	);
	return useStore(store, ({ edition }) => edition);
}
