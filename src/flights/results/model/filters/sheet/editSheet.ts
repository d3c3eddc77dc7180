import type {
	Choices,
	DurationBound,
	FilterRange,
	FlightFilterSet,
} from '@/core/trip/FlightFilterSet';
import type { StopsKey } from '@/core/trip/Trip';
import { type FiltersSheet, type OptionGroup, rememberedAs } from './FiltersSheet';

type TimeKey = 'departingTakeOff' | 'departingLanding' | 'returningTakeOff' | 'returningLanding';

export const chooseSort = (
	sheet: FiltersSheet,
	sort: NonNullable<FlightFilterSet['sort']>,
): FiltersSheet => ({ ...sheet, sort });

/** Options missing in `choices` stay as they are. */
export function chooseOptions(
	sheet: FiltersSheet,
	group: OptionGroup,
	choices: Choices,
): FiltersSheet {
	const chosen = { ...sheet[group], ...choices };
	return {
		...sheet,
		[group]: chosen,
		remembered: { ...sheet.remembered, [rememberedAs(group, sheet.page)]: chosen },
	};
}

/** Allows up to that many stops. The highest option allows any number. */
export function chooseStops(sheet: FiltersSheet, key: StopsKey) {
	const isAny = key === sheet.offeredStops.at(-1);
	return chooseOptions(sheet, 'stops', {
		none: true,
		one: isAny || key !== 'none',
		many: isAny || key === 'many',
	});
}

/** Empty when a choice from another route excludes all offered options. */
export const selectedStops = ({ stops, offeredStops }: FiltersSheet) =>
	offeredStops.findLast((key) => stops[key]);

export const chooseTimes = (
	sheet: FiltersSheet,
	key: TimeKey,
	range: FilterRange,
): FiltersSheet => ({ ...sheet, [key]: range });

/** Sets the range for the current direction. An end that isn't given stays as it is. */
export function chooseDuration(
	sheet: FiltersSheet,
	key: 'flightDuration' | 'layoverDuration',
	ends: Partial<FilterRange>,
): FiltersSheet {
	const span = sheet[`${key}Range`];
	const { lower, upper } = { ...sheet[key][sheet.page], ...ends };
	const bound: DurationBound = {
		lower,
		upper,
		active: lower > span.lower || upper < span.upper,
	};
	return { ...sheet, [key]: { ...sheet[key], [sheet.page]: bound } };
}
