import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import type { Trip } from '@/core/trip/Trip';
import type { FlightResults } from '../../data/FlightResults';
import type { ResultsState } from '../../model/results/ResultsState';

/** Until then the list may not have room enough to scroll so far. */
const LIST_IS_READY = 100;

/** Keeps the chosen departure at the top of its list, and begins anew when the filters change. */
export function useListPosition({ store }: FlightResults) {
	const list = useRef<FlashListRef<Trip>>(null);

	useEffect(() => {
		let timer: ReturnType<typeof setTimeout>;
		const stop = store.subscribe((state, before) => {
			const chosen = state.departure ?? before.departure;
			if (state.departure !== before.departure && chosen) {
				const index = state.shownDepartures.findIndex(
					(trip) => trip.getFlightKey() === chosen.getFlightKey(),
				);
				if (index < 0) return;
				const animated = state.departure !== undefined;
				clearTimeout(timer);
				timer = setTimeout(() => list.current?.scrollToIndex({ index, animated }), LIST_IS_READY);
			} else if (hasOtherFilters(state, before)) {
				list.current?.scrollToOffset({ offset: 0, animated: false });
			}
		});
		return () => {
			clearTimeout(timer);
			stop();
		};
	}, [store]);

	return list;
}

/** The user's doing: a reply may only add its options to them. */
const hasOtherFilters = (state: ResultsState, before: ResultsState) =>
	!state.departure && state.reply === before.reply && state.filters !== before.filters;
