/*
 * Fixes the order of the filters and derives from it their key type, their titles and the state of
 * their chips. A filter counts as set once its group is present in the filter set, whatever it
 * contains, and this one test serves both the reset and the highlighting of chips.
 */
import type { Direction } from '@/core/trip/Direction';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** The order of sections and chips. */
export const filterKeys = [
	'sort',
	'price',
	'types',
	'stops',
	'departingTakeOff',
	'departingLanding',
	'returningTakeOff',
	'returningLanding',
	'flightDuration',
	'layoverDuration',
	'airlines',
	'srcAirports',
	'dstAirports',
	'cities',
] as const;

/**
 * Derived from the list, so a key added there fails to compile until it has a title below.
 */
export type FilterKey = (typeof filterKeys)[number];

const texts = LocalizedStrings.filters;

/**
 * Departing and returning times share their titles, so a title can't serve as a unique key.
 */
export const filterTitles: Record<FilterKey, string> = {
	sort: texts.headerSorting,
	price: texts.headerPriceRange,
	types: texts.headerType,
	stops: texts.headerStops,
	departingTakeOff: texts.headerTakeOff,
	departingLanding: texts.headerLanding,
	returningTakeOff: texts.headerTakeOff,
	returningLanding: texts.headerLanding,
	flightDuration: texts.headerFlightDuration,
	layoverDuration: texts.headerLayoverDuration,
	airlines: texts.headerAirlines,
	srcAirports: texts.headerDepartureAirport,
	dstAirports: texts.headerArrivalAirport,
	cities: texts.headerLayoverCities,
};

/**
 * NonNullable leaves out the unset order, for which the chips fall back to the title of cost.
 */
export const sortTitles: Record<NonNullable<FlightFilterSet['sort']>, string> = {
	duration: texts.sortDuration,
	cost: texts.sortCost,
	value: texts.sortValue,
};

/** Whether the filters hide anything, so that a reset makes sense. */
export const areModified = (filters: FlightFilterSet | undefined, isDeparting: boolean) =>
	filters !== undefined &&
	filterKeys.some((key) => isInForce(key, filters, isDeparting ? 'departing' : 'returning'));

/**
 * Bounds with active: false still count here, because only undefined means unset.
 */
function isInForce(key: FilterKey, filters: FlightFilterSet, direction: Direction) {
	// Sorting hides nothing.
	if (key === 'sort') return false;
	// Durations are kept for each direction under one key, while take-off and landing have a key
	// for each.
	if (key === 'flightDuration' || key === 'layoverDuration') {
		return filters[key]?.[direction] !== undefined;
	}
	return filters[key] !== undefined;
}

/** The label of each chip in the filter bar. */
export const filterChips = (
	keys: readonly FilterKey[],
	direction: Direction,
	filters: FlightFilterSet = {},
) =>
	keys.map((key) => ({
		key,
		text:
			key === 'sort'
				? `${filterTitles.sort}: ${sortTitles[filters.sort ?? 'cost']}`
				: filterTitles[key],
		isSelected: isInForce(key, filters, direction),
	}));
