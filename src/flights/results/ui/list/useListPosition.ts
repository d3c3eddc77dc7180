import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import type { Trip } from '@/core/trip/Trip';
import type { FlightResults } from '../../data/FlightResults';
import type { TripRow } from './TripRow';

/** Until then the list may not have room enough to scroll so far; it may also get more trips. */
const LIST_IS_READY = 100;

/** So long after going back, trips that arrive would push the departure away that was chosen. */
const SETTLING = 500;

/** Keeps the chosen departure at the top of its list, also on the way back from its returns. */
export function useListPosition({ store }: FlightResults) {
	const list = useRef<FlashListRef<TripRow>>(null);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

	const showAtTop = useCallback(
		(chosen: Trip, animated: boolean) => {
			clearTimeout(timer.current);
			timer.current = setTimeout(() => {
				const place = store
					.getState()
					.shownDepartures.findIndex((trip) => trip.getFlightKey() === chosen.getFlightKey());
				// One row stands above the trips.
				if (place >= 0) list.current?.scrollToIndex({ index: place + 1, animated });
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
			} else if (state.edition !== before.edition) {
				left = undefined;
				clearTimeout(timer.current);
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
