import { useState } from 'react';
import { useStore } from 'zustand';
import { FiltersPanel, SingleFilterPanel } from '@/ui/filters/FiltersPanel';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { areModified, type FilterKey } from '../../model/filters/filterKeys';
import { offeredFilters, visibleFilters } from '../../model/filters/filterOptions';
import {
	type FiltersSheet,
	resetSheet,
	sheetFilters,
} from '../../model/filters/sheet/FiltersSheet';
import { openSheet, refreshSheet } from '../../model/filters/sheet/openSheet';
import { foundTrips } from '../../model/results/ResultsState';
import { FlightFilterSection } from './FlightFilterSection';

/** Milliseconds. The list takes long to render, so the sheet shows its reset first. */
const RESULTS_FOLLOW = 100;

/** The sheet with all filters that have a choice. */
export function Filters({ results }: { results: FlightResults }) {
	const { onDone, ...editing } = useFiltersSheet(results);
	const { trips, filters, sheet, onChange } = editing;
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
			{visibleFilters(offeredFilters(trips, sheet.page, filters), sheet).map((filter) => (
				<FlightFilterSection key={filter} {...editing} filter={filter} />
			))}
		</FiltersPanel>
	);
}

/** The sheet with a single filter. */
export function SingleFilter({ results, filter }: { results: FlightResults; filter: FilterKey }) {
	const { onDone, ...editing } = useFiltersSheet(results);
	return (
		<SingleFilterPanel onDone={onDone} testID={TestIDGenerator.FlightFilters.container}>
			<FlightFilterSection {...editing} filter={filter} isAlone />
		</SingleFilterPanel>
	);
}

/** The state of the filters sheet. Changes apply to the results on "Done". */
function useFiltersSheet(results: FlightResults) {
	const trips = useStore(results.store, foundTrips);
	const filters = useStore(results.store, (state) => state.filters);
	// Until the user changes something, the sheet follows the results.
	const [edited, setEdited] = useState<{ trips: typeof trips; sheet: FiltersSheet }>();
	// The search may still be running: new trips add options, and the user's choices stay.
	if (edited && edited.trips !== trips) {
		setEdited({ trips, sheet: refreshSheet(edited.sheet, trips) });
	}
	const sheet = edited?.sheet ?? openSheet(trips, filters);
	return {
		trips,
		filters,
		sheet,
		onChange: (next: FiltersSheet) => setEdited({ trips, sheet: next }),
		onDone() {
			AlertHelper.dismiss();
			if (edited) results.changeFilters(sheetFilters(sheet));
		},
	};
}
