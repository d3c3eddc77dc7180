import { numberOf, textOf } from '@/core/backend/sentValues';
import type { HotelRatings } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { type HotelPriceDetails, readPrices } from './HotelPriceDetails';
import { type RoomInformation, readRules } from './RoomRate';

/** A hotel reservation made in the app. Prices in US dollars. */
export interface HotelReservation {
	itinerary: {
		id: number | string;
		/** "Confirmed", "Cancelled" or another status of the hotel. */
		status: string;
		/** "YYYY-MM-DD", like `check_out`. */
		check_in: string;
		check_out: string;
	};
	itinerary_details: {
		room_type: string;
		num_rooms: number;
		num_nights: number;
		customer?: HotelCustomer | null;
	};
	hotel: {
		id: number;
		name: string;
		address?: string | null;
		city?: string | null;
		state?: string | null;
		country?: string | null;
		ratings?: HotelRatings | null;
		/** Times such as "15:00". */
		check_in_time?: string | null;
		check_out_time?: string | null;
	};
	price_details: HotelPriceDetails;
	/** Texts by key. Only keys that begin with "paragraph_" are shown. */
	taxes_and_fees?: { paragraph_block_0?: Readonly<Record<string, string>> | null } | null;
	important_information: readonly RoomInformation[];
	/** Travel credit that the booking earns. */
	credit?: number | null;
	/** What a promo code took off. */
	discount?: number | null;
	/** `cancel` is the token for cancelling the reservation; absent if it can't be cancelled. */
	actions?: { cancel?: string | null } | null;
}

/** Throws if the room, the hotel or the price is missing: the screen needs them. */
export function readReservation(reply: Partial<HotelReservation>): HotelReservation {
	const { itinerary, itinerary_details, hotel } = reply;
	const price_details = readPrices(reply.price_details);
	if (!itinerary || !itinerary_details || !hotel || !price_details) {
		throw new Error(LocalizedStrings.hotel.booking.errorConfirmationGeneral);
	}
	return {
		...reply,
		itinerary,
		itinerary_details: {
			...itinerary_details,
			room_type: textOf(itinerary_details.room_type) ?? '',
			num_rooms: numberOf(itinerary_details.num_rooms) ?? 1,
			num_nights: numberOf(itinerary_details.num_nights) ?? 0,
		},
		hotel: {
			...hotel,
			address: textOf(hotel.address),
			city: textOf(hotel.city),
			state: textOf(hotel.state),
			country: textOf(hotel.country),
			check_in_time: textOf(hotel.check_in_time),
			check_out_time: textOf(hotel.check_out_time),
		},
		price_details,
		important_information: readRules(reply.important_information),
		credit: numberOf(reply.credit),
		discount: numberOf(reply.discount),
	};
}

export interface HotelCustomer {
	name?: string;
	email?: string;
	phone_number?: string;
	card_last_four?: string;
	/** Two letters such as "VI" for Visa. */
	card_type?: string;
	address?: {
		address_line_one?: string | null;
		address_line_two?: string | null;
		city_name?: string | null;
		state_code?: string | null;
		country_code?: string | null;
		zip?: string | null;
	} | null;
}

/** The backend finds a reservation by its number and the e-mail address of the booking. */
export interface HotelBookConfirmationParams {
	booking_id?: number | string;
	email?: string;
	/** Given if it is already loaded. */
	reservation?: HotelReservation;
	/** The booking was just made: leaving the screen in any way ends the checkout. */
	isNew?: boolean;
	/** Shown in the header until the reservation is loaded; dates as "YYYY-MM-DD". */
	hotelName?: string;
	checkin?: string;
	checkout?: string;
}
