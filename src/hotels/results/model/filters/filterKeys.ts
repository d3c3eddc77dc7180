import type { HotelResult } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import {
	chainsOf,
	chosenKeys,
	hasDiscounts,
	priceInForce,
	showBestDealsOnly,
	soughtName,
	usualSort,
} from './applyFilters';
import {
	type HotelFiltersState,
	type HotelSort,
	LEAST_STARS,
	LEAST_USER_RATING,
} from './HotelFiltersState';

/** In the order of the sections and chips. */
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

/** The empty name stands for independent hotels. */
export const chainTitle = (chain: string) => chain || texts.defaultChain;

const knownAmenities: Readonly<Partial<Record<string, string>>> = LocalizedStrings.hotel.amenities;

/** Falls back to the backend's English label if the app has no text. */
export const amenityTitle = (code: string, labels: Found['amenities']) =>
	knownAmenities[code] ?? labels[code];

const sortTitles: Record<HotelSort, string> = {
	price: texts.sortPrice,
	discount: texts.sortDiscount,
	value: texts.sortValue,
	ranking: texts.sortRanking,
};

/** The available sort orders. Sorting by discount needs hotels with discounts. */
export const offeredSorts = (hotels: readonly HotelResult[]) =>
	(['price', 'discount', 'value', 'ranking'] as const)
		.filter((key) => key !== 'discount' || hasDiscounts(hotels))
		.map((key) => ({ key, value: sortTitles[key] }));

/** The data that the filters are derived from. */
export interface Found {
	hotels: readonly HotelResult[];
	/** Labels by amenity code. */
	amenities: Readonly<Record<string, string>>;
	/** Hides the sort order, which the map doesn't need. */
	isMap: boolean;
}

/** The filters that offer a choice for these hotels. */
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

/** The filters that hide hotels which a reset would show. */
export function modifiedFilters(state: HotelFiltersState): HotelFilterKey[] {
	const { userRating = LEAST_USER_RATING, stars = LEAST_STARS } = state;
	const isModified: Record<HotelFilterKey, boolean> = {
		sort: false,
		bestDealsOnly: state.bestDealsOnly === true,
		price: priceInForce(state) !== undefined,
		userRating: userRating !== LEAST_USER_RATING,
		stars: stars !== LEAST_STARS,
		hotelName: soughtName(state) !== '',
		amenities: chosenKeys(state.amenities).length > 0,
		chains: chosenKeys(state.chains).length > 0,
	};
	return filterKeys.filter((key) => isModified[key]);
}

/**
 * One chip per filter. Filters without a choice are disabled instead of removed, so that the bar
 * keeps its layout.
 */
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
