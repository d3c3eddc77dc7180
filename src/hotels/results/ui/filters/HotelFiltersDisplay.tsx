/*
 * Connects the chip bar to the store and opens the filter popups. The store supplies the hotels
 * and the filters in force, a popup edits its own draft, and `changeFilters` or `resetFilters`
 * brings the outcome back to the results.
 */
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { FilterChipBar } from '@/ui/filters/FilterChipBar';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { showSheet, showTallSheet } from '@/ui/popups/Sheet';
import { didTap, type HotelResults } from '../../data/HotelResults';
import { filterChips, offeredFilters } from '../../model/filters/filterKeys';
import { initialFilters } from '../../model/filters/HotelFiltersState';
import { hasModifiedFilters } from '../../model/HotelsState';
import { Filters, HotelNameFilter, SingleHotelFilter } from './Filters';

/** The filter chips above the hotels. Each opens its own popup. */
export function HotelFiltersDisplay({ results }: { results: HotelResults }) {
	const found = useStore(
		results.store,
		useShallow(({ hotels, amenities, showMap }) => ({ hotels, amenities, isMap: showMap })),
	);
	// Falls back to one shared constant, so the selector returns the same object as long as no
	// filters are set.
	const filters = useStore(results.store, ({ filtersState }) => filtersState ?? initialFilters);
	// A popup element is created on tap with these values, so it keeps the hotels and filters of
	// that moment even if the store changes while it is open.
	const popup = {
		found,
		filters,
		onDone: (chosen: typeof filters) => results.changeFilters(chosen),
	};
	return (
		<FilterChipBar
			chips={filterChips(found, filters)}
			hasModifiedFilters={useStore(results.store, hasModifiedFilters)}
			isLoading={offeredFilters(found).length === 0}
			onAllFiltersSelect={() => {
				didTap('all_filters');
				showTallSheet(
					<Filters {...popup} onReset={() => results.resetFilters({ keepsOrder: false })} />,
				);
			}}
			onFilterSelect={(filter) => {
				didTap('filters_popup', { value: filter });
				if (filter === 'hotelName') {
					AlertHelper.showCustom(<HotelNameFilter {...popup} />, 'alert', true);
				} else {
					showSheet(<SingleHotelFilter {...popup} filter={filter} />);
				}
			}}
		/>
	);
}
