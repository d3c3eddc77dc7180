import { useState } from 'react';
import { useStore } from 'zustand';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import type { FlightResults } from '../../data/FlightResults';
import { type FiltersSheet, sheetFilters } from '../../model/filters/sheet/FiltersSheet';
import { openSheet, refreshSheet } from '../../model/filters/sheet/openSheet';
import { foundTrips } from '../../model/results/ResultsState';

/** The filters of the results while the user edits them: the results follow on "Done". */
export function useFiltersSheet(results: FlightResults) {
	const trips = useStore(results.store, foundTrips);
	const [edited, setEdited] = useState(() => ({
		trips,
		sheet: openSheet(trips, results.state.filters),
	}));
	// The search may still be running: what it finds joins the options, and what was chosen stays.
	if (edited.trips !== trips) {
		setEdited({ trips, sheet: refreshSheet(edited.sheet, trips) });
	}
	const { sheet } = edited;
	return {
		trips,
		sheet,
		onChange: (next: FiltersSheet) => setEdited({ trips, sheet: next }),
		onDone() {
			AlertHelper.dismiss();
			results.changeFilters(sheetFilters(sheet));
		},
	};
}
