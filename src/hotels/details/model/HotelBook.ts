import type { HotelDetailsResponse } from './HotelDetails';
import { type RoomInformation, readRules } from './RoomRate';

/** What the checkout is opened with. */
export type HotelsBookRouteParams = {
	/** Names the rate that was chosen. */
	ppn_bundle: string;
	/** Where that rate is sold: its `contract_page_url`. */
	link: string;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	numberOfRooms: number;
	hotelName: string;
	/** What analytics call the list that the hotel came from; empty when it came from none. */
	listItemId: string;
} & (
	| {
			/** With the whole address, country and all, as its `address`. */
			details: HotelDetailsResponse;
			hotelId?: undefined;
	  }
	| { details?: undefined; hotelId: number }
);

/** One room rate as it can be booked now. US dollars. */
export interface HotelBookResponse {
	/** Both go back with the booking. */
	ppn_bundle: string;
	type?: string;
	/** "YYYY-MM-DD", as `check_out`. */
	check_in: string;
	check_out: string;
	room_info: {
		title?: string | null;
		/** May hold character references. */
		description?: string | null;
		num_rooms: number;
		num_nights: number;
		/** What the partner asks for a night. Only rates of our own have it; they are paid in the app. */
		benchmark_price?: number | null;
		/** How many guests may stay at most. */
		occupancy_limit?: number | null;
		amenities: readonly string[];
		price_details: HotelPriceDetails;
	};
	/** Clock times, as "15:00". */
	hotel: { check_in_time?: string | null; check_out_time?: string | null };
	/** "#br#" stands for a line break. */
	taxes_and_fees_policy?: string | null;
	/** Promo codes are taken where it is there, whatever it is. */
	promo_level?: unknown;
	/** Travel credit that the booking earns. */
	credits: number;
	important_information: readonly RoomInformation[];
}

/** US dollars for the whole stay, unless it says otherwise. */
export interface HotelPriceDetails {
	/** One night in one room. */
	display_price: number;
	display_sub_total?: number | null;
	display_taxes?: number | null;
	/** What is charged when the room is booked. */
	display_total: number;
	/** Still to be paid at the hotel. */
	display_property_fee?: number | null;
	/** A member for each night. */
	night_price_data?: object | null;
}

type AmenityData = Record<string, string | { name?: string } | null>;

export type HotelBookReply = Partial<Omit<HotelBookResponse, 'room_info'>> & {
	room_info?: Partial<Omit<HotelBookResponse['room_info'], 'amenities'>> & {
		amenity_data?: AmenityData | null;
	};
};

/** Nothing when the rate can't be booked: without a price nobody knows what they agree to. */
export function readHotelBook(
	{ room_info, ...reply }: HotelBookReply,
	ppn_bundle: string,
): HotelBookResponse | undefined {
	const { price_details, amenity_data, ...room } = room_info ?? {};
	const { display_price, display_total } = price_details ?? {};
	if (!price_details || !Number.isFinite(display_price) || !Number.isFinite(display_total)) {
		return undefined;
	}
	return {
		...reply,
		ppn_bundle: reply.ppn_bundle ?? ppn_bundle,
		check_in: reply.check_in ?? '',
		check_out: reply.check_out ?? '',
		room_info: {
			...room,
			num_rooms: room.num_rooms ?? 1,
			num_nights: room.num_nights ?? 0,
			amenities: namesOf(amenity_data),
			price_details,
		},
		hotel: reply.hotel ?? {},
		credits: reply.credits ?? 0,
		important_information: readRules(reply.important_information),
	};
}

const namesOf = (amenities?: AmenityData | null) =>
	Object.values(amenities ?? {}).flatMap(
		(amenity) => (typeof amenity === 'string' ? amenity : amenity?.name) || [],
	);
