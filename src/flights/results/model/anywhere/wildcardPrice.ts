import { convertPrice } from '@/core/prices/convertPrice';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** The price slider for destinations; whole US dollars. */
export const wildcardPriceRangeMin = 0;
const wildcardPriceSelectionMin = 5;
export const wildcardPriceRangeStep = 5;
export const wildcardPriceRangeCap = 10_000;

/** The right end of the slider: the price of the most expensive destination. */
export function getWildcardPriceRangeMax(trips: readonly { cost: number }[] = []) {
	const costs = trips.map(({ cost }) => cost).filter(Number.isFinite);
	const dearest = Math.ceil(Math.max(0, ...costs) / 100);
	return Math.min(Math.max(dearest, wildcardPriceSelectionMin), wildcardPriceRangeCap);
}

/** The price to filter by; undefined within the last step of the slider. */
export const normalizeWildcardPriceFilterValue = (
	value: number | undefined,
	cap = wildcardPriceRangeCap,
) =>
	value !== undefined && value < cap - wildcardPriceRangeStep + 1
		? Math.max(value, wildcardPriceSelectionMin)
		: undefined;

export function formatWildcardPriceBound(value: number, cap = wildcardPriceRangeCap) {
	const bound = Math.min(Math.floor(value), cap);
	// The "+" appears only at the slider's cap, above which trips are still shown.
	return convertPrice(bound) + (bound === wildcardPriceRangeCap ? '+' : '');
}

/**
 * The right end of the price slider. It is a whole number of steps, otherwise one step to the left
 * would jump back to it. Before the first results it leaves room for every price.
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
