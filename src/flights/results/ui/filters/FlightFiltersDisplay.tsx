import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { FilterChipBar } from '@/ui/filters/FilterChipBar';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { SHEET_MODE, TALL_SHEET_MODE } from '@/ui/popups/sheetModes';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { filterChips } from '../../model/filters/filterChips';
import { filterKeys } from '../../model/filters/filterKeys';
import { offeredFilters, visibleFilters } from '../../model/filters/visibleFilters';
import { listContent } from '../../model/results/listContent';
import { foundTrips, hasModifiedFilters } from '../../model/results/ResultsState';
import { Filters } from './Filters';
import { SingleFilter } from './SingleFilter';

interface Props {
	results: FlightResults;
	/** The sheet with all filters is about to cover the screen. */
	onOpenAll?: () => void;
}

/** The filters above the results. Each chip opens its sheet. */
export function FlightFiltersDisplay({ results, onOpenAll }: Props) {
	const state = useStore(results.store);
	const { filters, departure } = state;
	const isLoading = state.activity === 'loading' || listContent(state) === 'searching';
	const direction = departure ? 'returning' : 'departing';
	const offered = offeredFilters(foundTrips(state), direction);
	return (
		<FilterChipBar
			chips={filterChips(
				isLoading ? filterKeys : visibleFilters(offered, filters),
				direction,
				filters,
			)}
			hasModifiedFilters={hasModifiedFilters(state)}
			isLoading={isLoading}
			onAllFiltersSelect={() => {
				AnalyticsHelper.addTapButtonEvent('all_filters', 'Flights');
				onOpenAll?.();
				AlertHelper.showCustom(<Filters results={results} />, TALL_SHEET_MODE, true);
			}}
			onFilterSelect={(filter) => {
				AnalyticsHelper.addTapButtonEvent('filters_popup', 'Flights', { value: filter });
				AlertHelper.showCustom(
					<SingleFilter filter={filter} results={results} />,
					SHEET_MODE,
					true,
				);
			}}
			testID={TestIDGenerator.Flights.topFilters}
		/>
	);
}
