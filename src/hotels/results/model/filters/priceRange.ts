import type { HotelResult } from '@/core/hotels/HotelResult';
import type { PriceRange } from './HotelFiltersState';

const PRICE_STEP_IN_DOLLARS = 5;

/**
 * The share of the most expensive hotels beyond the slider's end. Otherwise a single one could take
 * up most of the slider.
 */
const SHARE_ABOVE = 0.03;

/** The range of the price filter for these hotels, in whole steps. */
export function findHotelPriceRange(hotels: readonly HotelResult[]): PriceRange {
	const prices = hotels
		.map(({ rates }) => rates?.tarvolin_new_rate ?? rates?.ridevadir_low_rate ?? 0)
		.sort((a, b) => b - a);
	const lower = prices.at(-1) ?? 0;
	const upper = prices[Math.floor(prices.length * SHARE_ABOVE)] || 100;
	return { lower: wholeSteps(lower), upper: wholeSteps(upper) + PRICE_STEP_IN_DOLLARS };
}

const wholeSteps = (dollars: number) =>
	Math.floor(dollars / PRICE_STEP_IN_DOLLARS) * PRICE_STEP_IN_DOLLARS;

/** Rounds dollars down to a round amount in the user's currency. */
export const localizedRoundedValue = (dollars: number, currencyRate: number) =>
	(Math.floor(Math.floor(dollars * currencyRate) / 5) * 5) / currencyRate;

/** The slider's step in dollars, which is a round amount in the user's currency. */
export function localizedRoundedPriceStep(currencyRate: number) {
	const amount = Math.floor((PRICE_STEP_IN_DOLLARS * currencyRate) / 5) * 5;
	const [, step = amount] = STEPS.find(([upTo]) => amount <= upTo) ?? [];
	return step / currencyRate;
}

const STEPS = [
	[5, 5],
	[20, 25],
	[40, 50],
	[80, 100],
	[160, 200],
	[400, 500],
] as const;
