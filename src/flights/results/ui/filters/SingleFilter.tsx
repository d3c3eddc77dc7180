/*
 * Shows a sheet with a single filter of the results, connecting the state from `useFiltersSheet`
 * to the panel and the section.
 */
import { SingleFilterPanel } from '@/ui/filters/FiltersPanel';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import type { FilterKey } from '../../model/filters/filterKeys';
import { FlightFilterSection } from './sections/FlightFilterSection';
import { useFiltersSheet } from './useFiltersSheet';

/** One filter of the results. */
export function SingleFilter({ results, filter }: { results: FlightResults; filter: FilterKey }) {
	// `onDone` goes to the panel alone. The rest is what the section needs to show and change its
	// filter.
	const { onDone, ...editing } = useFiltersSheet(results);
	return (
		<SingleFilterPanel onDone={onDone} testID={TestIDGenerator.FlightFilters.container}>
			<FlightFilterSection {...editing} filter={filter} isAlone />
		</SingleFilterPanel>
	);
}
