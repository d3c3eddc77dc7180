import { FiltersPanel } from '@/ui/filters/FiltersPanel';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { areModified } from '../../model/filters/filterKeys';
import { offeredFilters, visibleFilters } from '../../model/filters/filterOptions';
import { resetSheet, sheetFilters } from '../../model/filters/sheet/FiltersSheet';
import { FlightFilterSection } from './sections/FlightFilterSection';
import { useFiltersSheet } from './useFiltersSheet';

/** The list behind the sheet is long: the sheet shows its own reset first. */
const RESULTS_FOLLOW = 100;

/** Every filter that the results leave a choice for. */
export function Filters({ results }: { results: FlightResults }) {
	const { onDone, ...editing } = useFiltersSheet(results);
	const { trips, sheet, onChange } = editing;
	const reset = () => {
		onChange({ ...resetSheet(sheet), sort: sheet.sort });
		setTimeout(() => results.resetFilters(), RESULTS_FOLLOW);
	};
	return (
		<FiltersPanel
			onDone={onDone}
			onReset={areModified(sheetFilters(sheet), sheet.page === 'departing') ? reset : undefined}
			testID={TestIDGenerator.FlightFilters.container}
		>
			{visibleFilters(offeredFilters(trips, sheet.page), sheet).map((filter) => (
				<FlightFilterSection key={filter} {...editing} filter={filter} />
			))}
		</FiltersPanel>
	);
}
