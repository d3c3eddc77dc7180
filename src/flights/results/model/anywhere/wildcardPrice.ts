import { convertPrice } from '@/core/prices/convertPrice';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** The price slider of the search without a destination; whole US dollars. */
export const wildcardPriceRangeMin = 0;
const wildcardPriceSelectionMin = 5;
export const wildcardPriceRangeStep = 5;
export const wildcardPriceRangeCap = 10_000;

/** The right end of the slider: what the dearest destination costs. */
export function getWildcardPriceRangeMax(trips: readonly { cost: number }[] = []) {
	const costs = trips.map(({ cost }) => cost).filter(Number.isFinite);
	const dearest = Math.ceil(Math.max(0, ...costs) / 100);
	return Math.min(Math.max(dearest, wildcardPriceSelectionMin), wildcardPriceRangeCap);
}

/** The price to filter by; within the slider's last step it is none. */
export const normalizeWildcardPriceFilterValue = (
	value: number | undefined,
	cap = wildcardPriceRangeCap,
) =>
	value !== undefined && value < cap - wildcardPriceRangeStep + 1
		? Math.max(value, wildcardPriceSelectionMin)
		: undefined;

export function formatWildcardPriceBound(value: number, cap = wildcardPriceRangeCap) {
	const bound = Math.min(Math.floor(value), cap);
	// Only the slider's own cap hides dearer trips.
	return convertPrice(bound) + (bound === wildcardPriceRangeCap ? '+' : '');
}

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
