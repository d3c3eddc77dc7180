import { numberOf, textOf } from '@/core/backend/sentValues';
import type { HotelDetailsResponse } from './HotelDetails';
import { type HotelPriceDetails, readPrices } from './HotelPriceDetails';
import { type RoomInformation, readRules } from './RoomRate';

export type HotelsBookRouteParams = {
	/** The backend's id of the chosen rate. */
	ppn_bundle: string;
	/** The rate's `contract_page_url`. */
	link: string;
	/** "YYYY-MM-DD", like `checkout`. */
	checkin: string;
	checkout: string;
	numberOfRooms: number;
	hotelName: string;
	/** Analytics id of the list that the hotel was opened from; empty if there was none. */
	listItemId: string;
} & (
	| {
			/** Its `address` is the full address with the country. */
			details: HotelDetailsResponse;
			hotelId?: undefined;
	  }
	| { details?: undefined; hotelId: number }
);

/** A room rate with its current price and rules. Prices in US dollars. */
export interface HotelBookResponse {
	/** Sent back with the booking, like `type`. */
	ppn_bundle: string;
	type?: string;
	/** "YYYY-MM-DD", like `check_out`. */
	check_in: string;
	check_out: string;
	room_info: {
		title?: string | null;
		/** May contain HTML character references. */
		description?: string | null;
		num_rooms: number;
		num_nights: number;
		/**
		 * The partner's price per night. Only our own rates have it, and only they are paid in the app.
		 */
		benchmark_price?: number | null;
		/** Maximum number of guests. */
		occupancy_limit?: number | null;
		amenities: readonly string[];
		price_details: HotelPriceDetails;
	};
	/** Times such as "15:00". */
	hotel: { check_in_time?: string | null; check_out_time?: string | null };
	/** "#br#" stands for a line break. */
	taxes_and_fees_policy?: string | null;
	/** Promo codes are accepted if this is set, to any value. */
	promo_level?: unknown;
	/** Travel credit that the booking earns. */
	credits: number;
	important_information: readonly RoomInformation[];
}

type AmenityData = Record<string, string | { name?: string } | null>;

export type HotelBookReply = Partial<Omit<HotelBookResponse, 'room_info'>> & {
	room_info?: Partial<Omit<HotelBookResponse['room_info'], 'amenities'>> & {
		amenity_data?: AmenityData | null;
	};
};

/** Returns undefined without a price: such a rate can't be booked. */
export function readHotelBook(
	{ room_info, ...reply }: HotelBookReply,
	ppn_bundle: string,
): HotelBookResponse | undefined {
	const { amenity_data, ...room } = room_info ?? {};
	const price_details = readPrices(room.price_details);
	if (!price_details) return undefined;
	return {
		...reply,
		ppn_bundle: reply.ppn_bundle ?? ppn_bundle,
		check_in: textOf(reply.check_in) ?? '',
		check_out: textOf(reply.check_out) ?? '',
		room_info: {
			...room,
			title: textOf(room.title),
			description: textOf(room.description),
			num_rooms: numberOf(room.num_rooms) ?? 1,
			num_nights: numberOf(room.num_nights) ?? 0,
			benchmark_price: numberOf(room.benchmark_price),
			occupancy_limit: numberOf(room.occupancy_limit),
			amenities: namesOf(amenity_data),
			price_details,
		},
		hotel: {
			check_in_time: textOf(reply.hotel?.check_in_time),
			check_out_time: textOf(reply.hotel?.check_out_time),
		},
		taxes_and_fees_policy: textOf(reply.taxes_and_fees_policy),
		credits: numberOf(reply.credits) ?? 0,
		important_information: readRules(reply.important_information),
	};
}

const namesOf = (amenities?: AmenityData | null) =>
	Object.values(amenities ?? {}).flatMap(
		(amenity) => (typeof amenity === 'string' ? amenity : amenity?.name) || [],
	);
