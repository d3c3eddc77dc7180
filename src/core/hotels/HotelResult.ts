import type { ApiResponse } from '@/core/backend/ApiResponse';
import { numbersIn, numbersOf, textsOf } from '@/core/backend/sentValues';
import type { HotelRates } from '@/core/prices/hotelPrices';

/** Degrees. */
export type HotelLocation = { lat: number; lng: number };

/** The hotels of one city, or of the area around an airport. */
export type HotelSearchRequest = {
	city_id?: number;
	/** An airport's code, instead of the city. */
	airport?: string;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	num_rooms?: number;
	/** In all rooms together, as `num_children`. */
	num_adults?: number;
	num_children?: number;
	/** How many hotels are wanted at most. */
	limit?: number;
};

/** A hotel as lists and maps show it. What the backend doesn't know of it is absent. */
export interface HotelResult {
	id: number;
	name: string;
	location: HotelLocation;
	address?: string;
	/** May name the region after a comma. */
	city?: string;
	city_id?: number;
	state?: string;
	country?: string;
	/** Independent hotels have none. */
	chain_name?: string | null;
	amenity_codes: readonly number[];
	description?: string;
	link?: string;
	/** Addresses, the best one first. */
	photos: readonly string[];
	policy?: { free_cancel?: boolean; is_cancellable?: boolean };
	rates?: HotelRates | null;
	ratings: HotelRatings;
}

export interface HotelRatings {
	/** What guests think, out of 10. */
	review_rating?: number | null;
	review_count?: number | null;
	/** The hotel's class: 1 to 5, in halves. */
	star_rating?: number | null;
	/** How much hotel there is for the money. */
	value_rating?: number | null;
	/** The backend's own order; 0 or absent when it ranks nothing. */
	ranking?: number | null;
	/** Stands in for a missing `ranking`. */
	custom_rating?: number | null;
}

export interface HotelSearchResponse extends ApiResponse {
	hotels: readonly HotelResult[];
	/** What the amenity codes of these hotels mean. */
	amenities: Readonly<Record<string, string>>;
	/** `permalink` is the web page of the city's hotels. */
	city?: { city?: string; permalink?: string };
}

/** A hotel of a reply. Without an id, a name or a place it can't be shown; anything else may be missing. */
export function readHotel(record?: Partial<HotelResult> | null): HotelResult | undefined {
	const { id, name, location } = record ?? {};
	if (typeof id !== 'number' || typeof name !== 'string' || !isLocation(location)) return undefined;
	return {
		...record,
		id,
		name,
		location,
		amenity_codes: numbersOf(record?.amenity_codes),
		photos: textsOf(record?.photos),
		ratings: numbersIn(record?.ratings),
	};
}

/** Maps fail over a place without numbers. */
export const isLocation = (location?: Partial<HotelLocation> | null): location is HotelLocation =>
	Number.isFinite(location?.lat) && Number.isFinite(location?.lng);
