import type { HotelRatings } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HotelPriceDetails } from './HotelBook';
import { type RoomInformation, readRules } from './RoomRate';

/** A hotel booked in the app. US dollars. */
export interface HotelReservation {
	itinerary: {
		id: number | string;
		/** "Confirmed", "Cancelled", or what else the hotel says. */
		status: string;
		/** "YYYY-MM-DD", as `check_out`. */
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
		state?: string | null;
		country?: string | null;
		ratings?: HotelRatings | null;
		/** Clock times, as "15:00". */
		check_in_time?: string | null;
		check_out_time?: string | null;
	};
	price_details: HotelPriceDetails;
	/** Texts by the kind of their paragraph. */
	taxes_and_fees?: { paragraph_block_0?: Readonly<Record<string, string>> | null } | null;
	important_information: readonly RoomInformation[];
	/** Travel credit that the booking earns. */
	credit?: number | null;
	/** What a promo code took off. */
	discount?: number | null;
	/** `cancel` goes back to the backend to cancel the reservation; absent when that can't be done. */
	actions?: { cancel?: string | null } | null;
}

/** Without its room, its hotel or its price a reservation can't be shown. */
export function readReservation(reply: Partial<HotelReservation>): HotelReservation {
	const { itinerary, itinerary_details, hotel, price_details } = reply;
	if (!itinerary || !itinerary_details || !hotel || !price_details) {
		throw new Error(LocalizedStrings.hotel.booking.errorConfirmationGeneral);
	}
	return {
		...reply,
		itinerary,
		itinerary_details,
		hotel,
		price_details,
		important_information: readRules(reply.important_information),
	};
}

export interface HotelCustomer {
	name?: string;
	email?: string;
	phone_number?: string;
	card_last_four?: string;
	/** Two letters, as "VI". */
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

/** A reservation is found by its number together with the address that it was made with. */
export interface HotelBookConfirmationParams {
	booking_id?: number | string;
	email?: string;
	/** When it is known already. */
	reservation?: HotelReservation;
	/** It has just been made: leaving the screen, in whatever way, ends the checkout. */
	isNew?: boolean;
	/** For the header, until the reservation is there; dates as "YYYY-MM-DD". */
	hotelName?: string;
	checkin?: string;
	checkout?: string;
}
