/*
 * Connects the filter chips to the sheets that edit the filters. A tap is logged first and then
 * opens either a tall sheet with the filters together or a sheet for the tapped chip. Both start
 * from the active filters and return their result through `changeFilters`, while only the tall one
 * is given `resetFilters`.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { FilterChipBar } from '@/ui/filters/FilterChipBar';
import { showSheet, showTallSheet } from '@/ui/popups/Sheet';
import type { FoundCars } from '../../../model/CarOffer';
import { type CarFilters, modifiedFilters } from '../../../model/results/CarFilters';
import { filterChips } from '../../../model/results/filterTexts';
import { Filters, SingleCarFilter } from './Filters';

const didTap = (name: string, parameters?: Record<string, string>) =>
	AnalyticsHelper.addTapButtonEvent(name, 'Cars', parameters);

interface Props {
	found: FoundCars;
	filters: CarFilters;
	changeFilters: (filters: CarFilters) => void;
	resetFilters: () => void;
}

/** The filter bar above the cars. Each chip opens its sheet. */
export function CarFiltersDisplay({ found, filters, changeFilters, resetFilters }: Props) {
	// A sheet gets the vehicle types and filters of the render in which its chip was tapped.
	const sheet = { vehicleTypes: found.vehicleTypes, filters, onDone: changeFilters };
	return (
		<FilterChipBar
			chips={filterChips(filters)}
			hasModifiedFilters={modifiedFilters(filters).length > 0}
			isLoading={found.cars.length === 0}
			onAllFiltersSelect={() => {
				didTap('all_filters');
				showTallSheet(<Filters {...sheet} onReset={resetFilters} />);
			}}
			onFilterSelect={(filter) => {
				didTap('filters_popup', { value: filter });
				showSheet(<SingleCarFilter {...sheet} filter={filter} />);
			}}
		/>
	);
}
