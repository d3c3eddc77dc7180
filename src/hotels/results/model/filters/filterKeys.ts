import type { HotelResult } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import {
	chainsOf,
	chosenKeys,
	hasDiscounts,
	priceInForce,
	showBestDealsOnly,
	usualSort,
} from './applyFilters';
import {
	type HotelFiltersState,
	type HotelSort,
	LEAST_STARS,
	LEAST_USER_RATING,
} from './HotelFiltersState';

/** Sections and chips stand in this order. */
const filterKeys = [
	'sort',
	'bestDealsOnly',
	'price',
	'userRating',
	'stars',
	'hotelName',
	'amenities',
	'chains',
] as const;

export type HotelFilterKey = (typeof filterKeys)[number];

const texts = LocalizedStrings.filters;

export const filterTitles: Record<HotelFilterKey, string> = {
	sort: texts.headerSorting,
	bestDealsOnly: texts.bestDeals,
	price: texts.headerPricePerNights,
	userRating: texts.headerUserRating,
	stars: texts.headerStars,
	hotelName: texts.headerName,
	amenities: texts.headerAmenities,
	chains: texts.headerChains,
};

/** Independent hotels are a chain without a name. */
export const chainTitle = (chain: string) => chain || texts.defaultChain;

const knownAmenities: Readonly<Partial<Record<string, string>>> = LocalizedStrings.hotel.amenities;

/** The backend's own label, in English, serves for those that the app has no text for. */
export const amenityTitle = (code: string, labels: Found['amenities']) =>
	knownAmenities[code] ?? labels[code];

const sortTitles: Record<HotelSort, string> = {
	price: texts.sortPrice,
	discount: texts.sortDiscount,
	value: texts.sortValue,
	ranking: texts.sortRanking,
};

/** The orders to choose from: by discount only where there are any. */
export const offeredSorts = (hotels: readonly HotelResult[]) =>
	(['price', 'discount', 'value', 'ranking'] as const)
		.filter((key) => key !== 'discount' || hasDiscounts(hotels))
		.map((key) => ({ key, value: sortTitles[key] }));

/** What a search has found to filter by. */
export interface Found {
	hotels: readonly HotelResult[];
	/** Labels by code. */
	amenities: Readonly<Record<string, string>>;
	/** The map has no order. */
	isMap: boolean;
}

/** The filters that leave a choice. */
export function offeredFilters({ hotels, amenities, isMap }: Found): HotelFilterKey[] {
	const hasHotels = hotels.length > 0;
	const isOffered: Record<HotelFilterKey, boolean> = {
		sort: hasHotels && !isMap,
		bestDealsOnly: showBestDealsOnly(hotels),
		price: hasHotels,
		userRating: hasHotels,
		stars: hasHotels,
		hotelName: hasHotels,
		amenities: Object.keys(amenities).length > 1,
		chains: chainsOf(hotels).length > 1,
	};
	return filterKeys.filter((key) => isOffered[key]);
}

/** The filters that hide something which a reset would bring back. */
export function modifiedFilters(state: HotelFiltersState): HotelFilterKey[] {
	const { userRating = LEAST_USER_RATING, stars = LEAST_STARS } = state;
	const isModified: Record<HotelFilterKey, boolean> = {
		sort: false,
		bestDealsOnly: state.bestDealsOnly === true,
		price: priceInForce(state) !== undefined,
		userRating: userRating !== LEAST_USER_RATING,
		stars: stars !== LEAST_STARS,
		hotelName: !!state.hotelName,
		amenities: chosenKeys(state.amenities).length > 0,
		chains: chosenKeys(state.chains).length > 0,
	};
	return filterKeys.filter((key) => isModified[key]);
}

/** A chip for each filter, also for those that leave no choice: the bar keeps its shape. */
export function filterChips(found: Found, state: HotelFiltersState) {
	const offered = offeredFilters(found);
	const modified = modifiedFilters(state);
	const sort = state.sort ?? usualSort(found.hotels);
	return filterKeys
		.filter((key) => !(found.isMap && key === 'sort'))
		.map((key) => ({
			key,
			text: key === 'sort' ? `${filterTitles.sort}: ${sortTitles[sort]}` : filterTitles[key],
			isSelected: modified.includes(key),
			disabled: !offered.includes(key),
		}));
}
