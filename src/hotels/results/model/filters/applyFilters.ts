import type { HotelResult } from '@/core/hotels/HotelResult';
import { getHotelPrice } from '@/core/prices/hotelPrices';
import { comparable } from '@/core/text/text';
import {
	type HotelFiltersState,
	type HotelSort,
	LEAST_STARS,
	LEAST_USER_RATING,
} from './HotelFiltersState';

type Rule = (hotel: HotelResult) => boolean;

/** The hotels that pass every filter, in the chosen order. */
export const applyFilters = (hotels: readonly HotelResult[], state: HotelFiltersState) => {
	const rules = rulesOf(state);
	return sortHotels(
		hotels.filter((hotel) => rules.every((passes) => passes(hotel))),
		state.sort,
	);
};

function rulesOf(state: HotelFiltersState) {
	const { userRating, stars, bestDealsOnly } = state;
	const rules: Rule[] = [];
	const name = soughtName(state);
	// Someone who looks for one hotel also wants to find it if nobody has rated it.
	const hidesUnrated = !name;
	if (userRating !== undefined && (hidesUnrated || userRating > LEAST_USER_RATING)) {
		rules.push(({ ratings }) => userRating <= (ratings.review_rating ?? -1));
	}
	const price = priceInForce(state);
	if (price) {
		const { lower = 0, upper = Number.POSITIVE_INFINITY } = price;
		rules.push((hotel) => {
			const dollars = Math.floor(getHotelPrice(hotel) ?? NaN);
			return lower <= dollars && dollars <= upper;
		});
	}
	if (stars !== undefined && (hidesUnrated || stars !== LEAST_STARS)) {
		const least = Number(stars);
		rules.push(({ ratings }) => least <= (ratings.star_rating ?? 0));
	}
	if (bestDealsOnly) rules.push(isBestDeal);
	if (name) rules.push((hotel) => comparable(hotel.name).includes(name));
	const amenities = chosenKeys(state.amenities).map(Number);
	if (amenities.length > 0) {
		rules.push(({ amenity_codes }) => amenities.every((code) => amenity_codes.includes(code)));
	}
	const chains = new Set(chosenKeys(state.chains));
	if (chains.size > 0) rules.push((hotel) => chains.has(chainOf(hotel)));
	return rules;
}

/**
 * The part of the name that a hotel must have; empty for all hotels. Keyboards of phones add a blank
 * after a word.
 */
export const soughtName = ({ hotelName = '' }: HotelFiltersState) => comparable(hotelName.trim());

export const chosenKeys = (options: HotelFiltersState['amenities'] = {}) =>
	Object.keys(options).filter((key) => options[key]);

/** The bounds of the price filter that hide hotels; undefined if neither does. */
export function priceInForce({ price, priceRange }: HotelFiltersState) {
	const { lower, upper } = price ?? {};
	const isFrom = lower !== undefined && !(priceRange && lower <= priceRange.lower);
	const isUpTo = upper !== undefined && !(priceRange && upper >= priceRange.upper);
	return isFrom || isUpTo ? { ...(isFrom && { lower }), ...(isUpTo && { upper }) } : undefined;
}

const isBestDeal = ({ rates }: HotelResult) => rates?.tarvolin_rate != null;

/** The hotel's key in the chain filter, empty for independent hotels. */
const chainOf = ({ chain_name }: HotelResult) => chain_name ?? '';

export const chainsOf = (hotels: readonly HotelResult[]) => [...new Set(hotels.map(chainOf))];

/** The filter for best deals is offered from this number of deals. */
const BEST_DEALS_LIMIT = 12;

export const showBestDealsOnly = (hotels: readonly HotelResult[]) =>
	hotels.filter(isBestDeal).length >= BEST_DEALS_LIMIT;

/**
 * A sort criterion: smaller values come first, and the next criterion decides between equal ones.
 */
type Measure = (hotel: HotelResult) => number;

const value: Measure = ({ ratings }) => -(ratings.value_rating ?? 0);
const ranking: Measure = ({ ratings }) => -(ratings.ranking ?? 0);
const customRating: Measure = ({ ratings }) => -(ratings.custom_rating ?? 0);
const price: Measure = (hotel) => getHotelPrice(hotel) ?? Number.POSITIVE_INFINITY;

const discount: Measure[] = [
	({ rates }) => (rates ? 0 : 1),
	({ rates }) => (rates?.tarvolin_rate ? 0 : 1),
	(hotel) => {
		const { tarvolin_rate, tarvolin_new_rate } = hotel.rates ?? {};
		return tarvolin_rate ? tarvolin_rate - (tarvolin_new_rate ?? 0) : value(hotel);
	},
	({ rates }) => (rates?.tarvolin_rate ?? 0) / (rates?.ridevadir_low_rate || 1),
];

/** The default sort order. */
export const usualSort = (hotels: readonly HotelResult[]): HotelSort =>
	areRanked(hotels) && hasDiscounts(hotels) ? 'discount' : 'value';

export const hasDiscounts = (hotels: readonly HotelResult[]) =>
	hotels.some(({ rates }) => rates?.tarvolin_new_rate);

const areRanked = (hotels: readonly HotelResult[]) =>
	hotels.some(({ ratings }) => (ratings.ranking ?? 0) > 0);

/** Returns a new array. Equal hotels keep their order. */
export function sortHotels(hotels: readonly HotelResult[], sort = usualSort(hotels)) {
	const measures: Record<HotelSort, Measure[]> = {
		value: [value],
		ranking: [areRanked(hotels) ? ranking : customRating],
		price: [price],
		discount,
	};
	return [...hotels].sort((a, b) => {
		for (const measure of measures[sort]) {
			const [left, right] = [measure(a), measure(b)];
			if (left !== right) return left < right ? -1 : 1;
		}
		return 0;
	});
}
