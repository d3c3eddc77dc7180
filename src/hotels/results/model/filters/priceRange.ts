import type { HotelResult } from '@/core/hotels/HotelResult';
import type { PriceRange } from './HotelFiltersState';

/** US dollars. */
const PRICE_STEP_IN_DOLLARS = 5;

/** Of the dearest hotels this share lies beyond the slider, or a palace would leave the rest no room on it. */
const SHARE_ABOVE = 0.03;

/** What the price filter offers over these hotels, in steps of whole dollars. */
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

/** The dollars behind the round amount of the user's currency at or below an amount. */
export const localizedRoundedValue = (dollars: number, currencyRate: number) =>
	(Math.floor(Math.floor(dollars * currencyRate) / 5) * 5) / currencyRate;

/** How far the slider moves at once, in dollars: a round amount of the user's currency. */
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
