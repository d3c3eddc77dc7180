/** Options by key: true for the chosen ones. */
type Chosen = Readonly<Partial<Record<string, boolean>>>;

export type HotelSort = 'price' | 'value' | 'ranking' | 'discount';

/** In US dollars per night. */
export type PriceRange = { lower: number; upper: number };

/** The filters and the sort order. A missing filter hides nothing. */
export interface HotelFiltersState {
	/** See `usualSort` for the default. */
	sort?: HotelSort;
	bestDealsOnly?: boolean;
	/** A missing bound is open. */
	price?: Partial<PriceRange>;
	/** The range of the available prices. A bound of `price` that reaches it is open, too. */
	priceRange?: PriceRange;
	/** Minimum guest rating, out of 10. */
	userRating?: number;
	/** Minimum number of stars. */
	stars?: HotelStars;
	/** A part of the hotel's name. */
	hotelName?: string;
	/** By amenity code. A hotel must have all chosen amenities. */
	amenities?: Chosen;
	/**
	 * By chain name, empty for independent hotels. A hotel must belong to one of the chosen chains.
	 */
	chains?: Chosen;
}

export type HotelStars = '1' | '2' | '3' | '4' | '5';

export const LEAST_USER_RATING = 5;
export const LEAST_STARS: HotelStars = '1';

/** The filters at the start. They hide badly rated and unrated hotels. */
export const initialFilters: HotelFiltersState = {
	sort: 'value',
	userRating: LEAST_USER_RATING,
	stars: LEAST_STARS,
};
