import type { DurationBound } from '@/core/trip/FlightFilterSet';
import { getActiveFilters } from '../getActiveFilters';
import type { FiltersSheet } from './FiltersSheet';

/** What the sheet reports when the user confirms it. */
export const sheetFilters = (sheet: FiltersSheet) =>
	getActiveFilters({
		...sheet,
		flightDuration: {
			departing: withoutLowerEnd(sheet.flightDuration.departing),
			returning: withoutLowerEnd(sheet.flightDuration.returning),
		},
	});

/** The slider has one thumb, for the longest flight: a short hop beside it must not drop a trip. */
const withoutLowerEnd = (bound: DurationBound): DurationBound => ({ ...bound, lower: 0 });
