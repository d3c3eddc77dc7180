/*
 * Opens a sheet in two steps: refreshSheet fills the empty sheet with the options of the trips,
 * then loadSheet lays the filters over them. The order matters, because loading needs the page and
 * the flight range that the refresh sets.
 */
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';
import { chooseOptions } from './editSheet';
import { emptySheet, type FiltersSheet, type OptionGroup } from './FiltersSheet';
import { refreshSheet } from './refreshSheet';

const GROUPS: OptionGroup[] = [
	'types',
	'stops',
	'airlines',
	'cities',
	'srcAirports',
	'dstAirports',
];

/** A sheet over these trips, with the filters in force. */
export const openSheet = (trips: readonly Trip[], filters?: FlightFilterSet) =>
	loadSheet(refreshSheet(emptySheet, trips), filters);

/** Lays the filters in force over the sheet's choices. */
export function loadSheet(sheet: FiltersSheet, filters?: FlightFilterSet): FiltersSheet {
	if (!filters) return sheet;
	// Merged by direction, so a filter for one direction leaves the bound of the other as it is.
	const flightDuration = { ...sheet.flightDuration, ...filters.flightDuration };
	const chosen = GROUPS.reduce(
		(next, group) => (filters[group] ? chooseOptions(next, group, filters[group]) : next),
		sheet,
	);
	// `chosen` comes first because it carries the groups and their `remembered` entries. The lower
	// end comes from the trips: a filter of 0 to 6 h over flights of 4 to 8 h shows as 4 to 6 h.
	return {
		...chosen,
		sort: filters.sort ?? sheet.sort,
		departingTakeOff: filters.departingTakeOff ?? sheet.departingTakeOff,
		departingLanding: filters.departingLanding ?? sheet.departingLanding,
		returningTakeOff: filters.returningTakeOff ?? sheet.returningTakeOff,
		returningLanding: filters.returningLanding ?? sheet.returningLanding,
		flightDuration: {
			...flightDuration,
			[sheet.page]: { ...flightDuration[sheet.page], lower: sheet.flightDurationRange.lower },
		},
		layoverDuration: { ...sheet.layoverDuration, ...filters.layoverDuration },
	};
}
