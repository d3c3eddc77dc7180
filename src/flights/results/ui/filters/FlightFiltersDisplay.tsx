/*
 * Shows the bar of filter chips above the results and opens a sheet for one filter or for all. It
 * reads filters, direction and trips from the results' store, so the chips follow a running search
 * and choices made in a sheet. The sheets get the results object itself and subscribe on their
 * own, which keeps them current while they are open.
 */
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { Direction } from '@/core/trip/Direction';
import { FilterChipBar } from '@/ui/filters/FilterChipBar';
import { showSheet, showTallSheet } from '@/ui/popups/Sheet';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { areModified, filterChips, filterKeys } from '../../model/filters/filterKeys';
import { offeredFilters, visibleFilters } from '../../model/filters/filterOptions';
import { foundTrips, shownDirection } from '../../model/results/ResultsState';
import { Filters, SingleFilter } from './Filters';

interface Props {
	results: FlightResults;
	/** Called before the sheet with all filters opens. */
	onOpenAll?: () => void;
}

/** The filter bar above the results. Each chip opens its sheet. */
export function FlightFiltersDisplay({ results, onOpenAll }: Props) {
	const filters = useStore(results.store, (state) => state.filters);
	const direction = useStore(results.store, shownDirection);
	// Having no trips counts as loading too, even when no activity is set. The chips then come
	// from the full list of keys, because without trips no filter would have a choice to offer.
	const isLoading = useStore(
		results.store,
		(state) => state.activity === 'loading' || foundTrips(state).length === 0,
	);
	// Called while loading as well, although its result isn't used then: hooks must run in the
	// same order on each render.
	const offered = useOfferedFilters(results, direction);
	return (
		<FilterChipBar
			chips={filterChips(
				isLoading ? filterKeys : visibleFilters(offered, filters),
				direction,
				filters,
			)}
			hasModifiedFilters={areModified(filters, direction === 'departing')}
			isLoading={isLoading}
			onAllFiltersSelect={() => {
				AnalyticsHelper.addTapButtonEvent('all_filters', 'Flights');
				// Runs before the sheet is shown, so the caller can still prepare the screen.
				onOpenAll?.();
				showTallSheet(<Filters results={results} />);
			}}
			onFilterSelect={(filter) => {
				AnalyticsHelper.addTapButtonEvent('filters_popup', 'Flights', { value: filter });
				// A single filter gets the ordinary sheet, the full set the tall one.
				showSheet(<SingleFilter filter={filter} results={results} />);
			}}
			testID={TestIDGenerator.Flights.topFilters}
		/>
	);
}

/** Looks through all trips, so it only runs when they or the filters have changed. */
function useOfferedFilters({ store }: FlightResults, direction: Direction) {
	// `useStore` compares what a selector returns by identity, so `foundTrips` should return the
	// same array while the trips are unchanged. A new array on each call would count as a change.
	const trips = useStore(store, foundTrips);
	const filters = useStore(store, (state) => state.filters);
	return offeredFilters(trips, direction, filters);
}
