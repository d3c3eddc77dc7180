/** Options by key: true for the chosen ones. */
type Chosen = Readonly<Partial<Record<string, boolean>>>;

export type HotelSort = 'price' | 'value' | 'ranking' | 'discount';

/** US dollars a night. */
export type PriceRange = { lower: number; upper: number };

/** What hides hotels, and the order of the rest. An absent member hides none. */
export interface HotelFiltersState {
	/** Absent: by discount where the backend ranks hotels, else by value. */
	sort?: HotelSort;
	bestDealsOnly?: boolean;
	/** An absent end is open. */
	price?: Partial<PriceRange>;
	/** The prices on offer: an end of `price` that reaches theirs is open too. */
	priceRange?: PriceRange;
	/** The least that guests must think of a hotel, out of 10. */
	userRating?: number;
	/** The lowest class. */
	stars?: HotelStars;
	/** Part of the name. */
	hotelName?: string;
	/** By code; a hotel must have all that are chosen. */
	amenities?: Chosen;
	/** By name, independent hotels without one; a hotel must belong to one that is chosen. */
	chains?: Chosen;
}

export type HotelStars = '1' | '2' | '3' | '4' | '5';

export const LEAST_USER_RATING = 5;
export const LEAST_STARS: HotelStars = '1';

/** Until the user chooses: badly rated hotels, and those that nobody has rated, stay out of sight. */
export const initialFilters: HotelFiltersState = {
	sort: 'value',
	userRating: LEAST_USER_RATING,
	stars: LEAST_STARS,
};
