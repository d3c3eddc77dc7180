/*
 * Shows the filter chips and opens the filter sheets on a tap. One component serves both sheets:
 * given a visibleFilter it is opened for that filter, without one for the whole set.
 */
import { FilterChipBar } from '@/ui/filters/FilterChipBar';
import { showSheet, showTallSheet } from '@/ui/popups/Sheet';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { wildcardChips } from '../../model/anywhere/wildcardFilters';
import { areModified } from '../../model/filters/filterKeys';
import { didTap } from './didTap';
import {
	WildcardFlightFilters,
	type WildcardFlightFiltersProps,
} from './filters/WildcardFlightFilters';

/** The filters above the destinations. Each chip opens its sheet. */
export function FlightFiltersBar(props: Omit<WildcardFlightFiltersProps, 'visibleFilter'>) {
	// A round trip is passed on to the chips because they depend on it as well as on the filters.
	const { filters, isRoundTrip } = props;
	return (
		<FilterChipBar
			chips={wildcardChips(isRoundTrip, filters)}
			hasModifiedFilters={areModified(filters, true)}
			onAllFiltersSelect={() => {
				didTap('all_filters');
				// The sheet gets the props as they are at the moment of the tap.
				showTallSheet(<WildcardFlightFilters {...props} />);
			}}
			onFilterSelect={(filter) => {
				didTap('filters_popup', { value: filter });
				showSheet(<WildcardFlightFilters {...props} visibleFilter={filter} />);
			}}
			testID={TestIDGenerator.WildcardFlights.topFilters}
		/>
	);
}
