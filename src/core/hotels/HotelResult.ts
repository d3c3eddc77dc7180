import type { ApiResponse } from '@/core/backend/ApiResponse';
import { flagOf, numberOf, numbersIn, numbersOf, textOf, textsOf } from '@/core/backend/sentValues';
import type { HotelRates } from '@/core/prices/hotelPrices';

/** Degrees. */
export type HotelLocation = { lat: number; lng: number };

/** Searches the hotels of a city, or those around an airport. */
export type HotelSearchRequest = {
	city_id?: number;
	/** An airport code, in place of the city. */
	airport?: string;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	num_rooms?: number;
	/** In all rooms together, like `num_children`. */
	num_adults?: number;
	num_children?: number;
	/** The maximum number of hotels in the reply. */
	limit?: number;
};

/** A hotel in lists and on maps. Fields that the backend doesn't know are absent. */
export interface HotelResult {
	id: number;
	name: string;
	location: HotelLocation;
	address?: string;
	/** May contain the region after a comma. */
	city?: string;
	city_id?: number;
	state?: string;
	country?: string;
	/** Independent hotels have none. */
	chain_name?: string | null;
	amenity_codes: readonly number[];
	description?: string;
	link?: string;
	/** Image addresses, the best one first. */
	photos: readonly string[];
	policy?: { free_cancel?: boolean; is_cancellable?: boolean };
	rates?: HotelRates | null;
	ratings: HotelRatings;
}

export interface HotelRatings {
	/** The guests' rating, out of 10. */
	review_rating?: number | null;
	review_count?: number | null;
	/** The hotel's class: 1 to 5, in halves. */
	star_rating?: number | null;
	/** Value for money. */
	value_rating?: number | null;
	/** Position in the backend's order; 0 or absent when there is none. */
	ranking?: number | null;
	/** Used when `ranking` is missing. */
	custom_rating?: number | null;
}

export interface HotelSearchResponse extends ApiResponse {
	hotels: readonly HotelResult[];
	/** Names of the amenities by code. */
	amenities: Readonly<Record<string, string>>;
	/** `permalink` is the web page of the city's hotels. */
	city?: { city?: string; permalink?: string };
}

/**
 * Reads a hotel of a reply. Undefined without an id, a name or a location; other fields may be
 * missing.
 */
export function readHotel(record?: Partial<HotelResult> | null): HotelResult | undefined {
	const name = record?.name;
	const [id, location] = [numberOf(record?.id), locationOf(record?.location)];
	if (id === undefined || typeof name !== 'string' || !location) return undefined;
	return {
		...record,
		...hotelTextsOf(record),
		id,
		name,
		location,
		amenity_codes: numbersOf(record?.amenity_codes),
		photos: textsOf(record?.photos),
		policy: readPolicy(record?.policy),
		rates: readRates(record?.rates),
		ratings: numbersIn(record?.ratings),
	};
}

/** Empty texts may be sent as empty lists. */
export const hotelTextsOf = (record?: Partial<HotelResult> | null) => ({
	address: textOf(record?.address),
	city: textOf(record?.city),
	state: textOf(record?.state),
	country: textOf(record?.country),
	chain_name: textOf(record?.chain_name),
	description: textOf(record?.description),
});

const readPolicy = (policy: HotelResult['policy'] | null): HotelResult['policy'] =>
	policy
		? { free_cancel: flagOf(policy.free_cancel), is_cancellable: flagOf(policy.is_cancellable) }
		: undefined;

/** A nightly rate of 0 is an unknown one. Without any, there is no price to show. */
function readRates(value: unknown): HotelRates | undefined {
	const { tarvolin_new_rate, ridevadir_low_rate, ...others } = numbersIn(value);
	if (!tarvolin_new_rate && !ridevadir_low_rate) return undefined;
	return {
		...others,
		tarvolin_new_rate: tarvolin_new_rate || undefined,
		ridevadir_low_rate: ridevadir_low_rate || undefined,
	};
}

/** Undefined unless both coordinates are numbers: maps crash on others. */
export function locationOf(sent: unknown): HotelLocation | undefined {
	const { lat, lng } = numbersIn(sent);
	return lat === undefined || lng === undefined ? undefined : { lat, lng };
}
