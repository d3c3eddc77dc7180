import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { StopsKey } from '@/core/trip/Trip';
import {
	getWildcardPriceRangeMax,
	normalizeWildcardPriceFilterValue,
	wildcardPriceRangeCap,
	wildcardPriceRangeStep,
	wildcardPriceSelectionMin,
} from '../filters/wildcardPrice';

/**
 * The right end of the price slider: a whole number of steps, or one step to the left would lead back to it.
 * Before anything is found it leaves room for every price.
 */
export function maxPriceOf(trips: readonly { cost: number }[]) {
	if (trips.length === 0) return wildcardPriceRangeCap;
	const dearest = getWildcardPriceRangeMax(trips);
	return Math.ceil(dearest / wildcardPriceRangeStep) * wildcardPriceRangeStep;
}

export const selectedPrice = ({ price = Number.POSITIVE_INFINITY }: FlightFilterSet, max: number) =>
	Math.max(wildcardPriceSelectionMin, Math.min(price, max));

export const choosePrice = (filters: FlightFilterSet, price: number, max: number) => ({
	...filters,
	price: normalizeWildcardPriceFilterValue(price, max),
});

export const selectedStops = ({ stops }: FlightFilterSet): StopsKey =>
	(['many', 'one', 'none'] as const).find((key) => stops?.[key]) ?? 'many';

export const chooseStops = (filters: FlightFilterSet, key: StopsKey): FlightFilterSet => ({
	...filters,
	stops: { none: true, one: key !== 'none', many: key === 'many' },
});

/** Ordinary trips can't be dropped: without hidden cities there must be something left. */
export function chooseTypes(
	filters: FlightFilterSet,
	changes: NonNullable<FlightFilterSet['types']>,
): FlightFilterSet {
	const types = { hiddenCity: true, standard: true, vi: true, ...filters.types, ...changes };
	return { ...filters, types: types.hiddenCity ? types : { ...types, standard: true } };
}
