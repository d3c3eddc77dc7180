import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import type { Trip } from '@/core/trip/Trip';
import type { FlightResults } from '../../data/FlightResults';
import type { ResultsState } from '../../model/results/ResultsState';

/** Until then the list may not have room enough to scroll so far. */
const LIST_IS_READY = 100;

/** So long after going back, trips that arrive would push the departure away that was chosen. */
const SETTLING = 500;

/** Keeps the chosen departure at the top of its list, and begins anew when the filters change. */
export function useListPosition({ store }: FlightResults) {
	const list = useRef<FlashListRef<Trip>>(null);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

	const showAtTop = useCallback(
		(chosen: Trip, animated: boolean) => {
			clearTimeout(timer.current);
			timer.current = setTimeout(() => {
				const index = store
					.getState()
					.shownDepartures.findIndex((trip) => trip.getFlightKey() === chosen.getFlightKey());
				if (index >= 0) list.current?.scrollToIndex({ index, animated });
			}, LIST_IS_READY);
		},
		[store],
	);

	useEffect(() => {
		let left: { departure: Trip; until: number } | undefined;
		const stop = store.subscribe((state, before) => {
			const chosen = state.departure ?? before.departure;
			if (state.departure !== before.departure && chosen) {
				left = state.departure ? undefined : { departure: chosen, until: Date.now() + SETTLING };
				showAtTop(chosen, state.departure !== undefined);
			} else if (hasOtherFilters(state, before)) {
				left = undefined;
				list.current?.scrollToOffset({ offset: 0, animated: false });
			} else if (left && Date.now() < left.until) {
				showAtTop(left.departure, false);
			}
		});
		return () => {
			clearTimeout(timer.current);
			stop();
		};
	}, [store, showAtTop]);

	// A link opens an itinerary at once, and a list that lies below can't be scrolled.
	useFocusEffect(
		useCallback(() => {
			const { departure } = store.getState();
			if (departure) showAtTop(departure, false);
		}, [store, showAtTop]),
	);

	return list;
}

/** The user's doing: a reply may only add its options to them. */
const hasOtherFilters = (state: ResultsState, before: ResultsState) =>
	!state.departure && state.reply === before.reply && state.filters !== before.filters;
