/*
 * Returns a new sheet with the options of all six groups selected, sorting by cost and no active
 * duration bounds. The groups go through chooseOptions, which also records them in `remembered`.
 * The given sheet stays unchanged.
 */
import { chooseOptions } from './editSheet';
import type { Choices, FiltersSheet, OptionGroup } from './FiltersSheet';
import { WHOLE_DAY } from './FiltersSheet';

const GROUPS: OptionGroup[] = [
	'types',
	'stops',
	'airlines',
	'cities',
	'srcAirports',
	'dstAirports',
];

/** Everything selected again. The other direction keeps its times of day. */
export function resetSheet(sheet: FiltersSheet): FiltersSheet {
	// Each step must build on `next`: starting again from `sheet` would lose the groups already
	// reset, along with their `remembered` entries.
	const allChosen = GROUPS.reduce(
		(next, group) => chooseOptions(next, group, allTrue(next[group])),
		sheet,
	);
	const flight = { ...sheet.flightDurationRange, active: false };
	const layover = { ...sheet.layoverDurationRange, active: false };
	return {
		...allChosen,
		sort: 'cost',
		[`${sheet.page}TakeOff`]: WHOLE_DAY,
		[`${sheet.page}Landing`]: WHOLE_DAY,
		flightDuration: { departing: flight, returning: flight },
		layoverDuration: { departing: layover, returning: layover },
	};
}

const allTrue = (choices: Choices): Choices =>
	Object.fromEntries(Object.keys(choices).map((code) => [code, true]));
