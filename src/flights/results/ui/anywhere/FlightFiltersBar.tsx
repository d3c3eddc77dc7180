import { FilterChipBar } from '@/ui/filters/FilterChipBar';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { SHEET_MODE, TALL_SHEET_MODE } from '@/ui/popups/sheetModes';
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
	const { filters, isRoundTrip } = props;
	return (
		<FilterChipBar
			chips={wildcardChips(isRoundTrip, filters)}
			hasModifiedFilters={areModified(filters, true)}
			onAllFiltersSelect={() => {
				didTap('all_filters');
				AlertHelper.showCustom(<WildcardFlightFilters {...props} />, TALL_SHEET_MODE, true);
			}}
			onFilterSelect={(filter) => {
				didTap('filters_popup', { value: filter });
				AlertHelper.showCustom(
					<WildcardFlightFilters {...props} visibleFilter={filter} />,
					SHEET_MODE,
					true,
				);
			}}
			testID={TestIDGenerator.WildcardFlights.topFilters}
		/>
	);
}
