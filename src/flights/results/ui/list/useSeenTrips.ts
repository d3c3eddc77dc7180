import type { ViewToken } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { searchRequestOf } from '@/core/searches/FlightSearch';
import type { Direction } from '@/core/trip/Direction';
import type { FlightResults } from '../../data/FlightResults';
import { type ResultsState, shownDirection, shownTrips } from '../../model/results/ResultsState';
import type { TripRow } from './TripRow';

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

	return ({ viewableItems }: { viewableItems: ViewToken<TripRow>[] }) => {
		// The row above the trips is none of them.
		places.current = viewableItems.flatMap(({ index }) => (index ? index - 1 : []));
		reportTrips(store.getState(), direction, places.current);
	};
}

function reportTrips(state: ResultsState, direction: Direction, places: number[]) {
	// The departures stay drawn beneath the returns.
	if (shownDirection(state) !== direction) return;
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
