/*
 * Builds a reduced copy of the filter state by spreading one fragment for each group in a fixed
 * order. Groups that restrict nothing yield undefined or false, which add no key when spread, so
 * equal filters give equal JSON text whatever order they were set in.
 */
import type { DurationBounds, FilterRange, FlightFilterSet } from '@/core/trip/FlightFilterSet';
import {
	normalizeWildcardPriceFilterValue,
	wildcardPriceRangeCap,
} from '../anywhere/wildcardPrice';

/**
 * Keeps only what differs from the defaults; undefined if nothing does. The order of the keys
 * matters, because stored and sent filters are compared as JSON text.
 */
export function getActiveFilters(
	state: FlightFilterSet,
	priceCap = wildcardPriceRangeCap,
): FlightFilterSet | undefined {
	// The normalized price only decides whether the filter is kept; the stored value is the
	// original one.
	const { sort, price } = state;
	const filters: FlightFilterSet = {
		...(sort && sort !== 'cost' && { sort }),
		...whole(state, 'types', isNarrowed),
		...whole(state, 'stops', isNarrowed),
		...whole(state, 'airlines', isNarrowed),
		...whole(state, 'cities', isNarrowed),
		...whole(state, 'departingTakeOff', isPartOfDay),
		...whole(state, 'departingLanding', isPartOfDay),
		...whole(state, 'returningTakeOff', isPartOfDay),
		...whole(state, 'returningLanding', isPartOfDay),
		...activeBounds('flightDuration', state.flightDuration),
		...activeBounds('layoverDuration', state.layoverDuration),
		...(normalizeWildcardPriceFilterValue(price, priceCap) !== undefined && { price }),
		...whole(state, 'srcAirports', isNarrowed),
		...whole(state, 'dstAirports', isNarrowed),
	};
	return Object.keys(filters).length > 0 ? filters : undefined;
}

/**
 * Copies the group as it is, including its selected options, or leaves it out altogether.
 */
function whole<Key extends keyof FlightFilterSet>(
	state: FlightFilterSet,
	key: Key,
	isActive: (value: NonNullable<FlightFilterSet[Key]>) => boolean,
) {
	const value = state[key];
	return value && isActive(value) ? { [key]: value } : undefined;
}

/**
 * One deselected option is enough. An empty group, or one with only true values, is dropped.
 */
const isNarrowed = (choices: object) => Object.values(choices).includes(false);

/**
 * Minutes 0 to 1439 are the full day, from 0:00 to 23:59.
 */
const isPartOfDay = ({ lower, upper }: FilterRange) => lower !== 0 || upper !== 1439;

/**
 * Each direction is kept or dropped by its own active flag, whatever its bounds are.
 */
function activeBounds(key: 'flightDuration' | 'layoverDuration', bounds: DurationBounds = {}) {
	const { departing, returning } = bounds;
	const active: DurationBounds = {
		...(departing?.active && { departing }),
		...(returning?.active && { returning }),
	};
	// Without this check an empty object would remain and count as a filter.
	return Object.keys(active).length > 0 ? { [key]: active } : undefined;
}
