import type { ViewToken } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { Trip } from '@/core/trip/Trip';
import type { FlightResults } from '../../data/FlightResults';
import type { Direction } from '../../model/filters/Direction';
import { type ResultsState, shownTrips } from '../../model/results/ResultsState';
import { searchRequestOf } from '../../model/search/searchRequestOf';

/** Reports the trips in view: as the list is scrolled, and again when others have taken their places. */
export function useSeenTrips({ store }: FlightResults, direction: Direction) {
	const places = useRef<number[]>([]);

	useEffect(
		() =>
			store.subscribe((state, before) => {
				const isOther = shownTrips(state) !== shownTrips(before);
				if (isOther) reportTrips(state, direction, places.current);
			}),
		[store, direction],
	);

	return ({ viewableItems }: { viewableItems: ViewToken<Trip>[] }) => {
		places.current = viewableItems.flatMap(({ index }) => index ?? []);
		reportTrips(store.getState(), direction, places.current);
	};
}

function reportTrips(state: ResultsState, direction: Direction, places: number[]) {
	// The departures stay drawn beneath the returns.
	if ((direction === 'returning') !== (state.departure !== undefined)) return;
	const trips = shownTrips(state);
	const seen = places.flatMap((place) => trips[place] ?? []);
	if (seen.length === 0) return;
	AnalyticsHelper.addFlightsViewItemListEvent(
		seen,
		searchRequestOf(state.search),
		Math.min(...places),
		state.search.fareClass,
	);
}
