/*
 * Turns hotel prices into the props of a charge summary: amount due now, property fee, grand
 * total, discount and formatted dates. A booking in progress and a finished reservation have
 * different shapes, so an adapter for each maps its fields onto one common input, and a shared
 * function does the arithmetic and formatting. The discount is applied before the property fee is
 * added, so a code cannot reduce that fee.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import { exact, roundToCents } from '@/core/prices/exact';
import type { HotelBookResponse } from '../HotelBook';
import type { HotelChargeBreakdown } from '../HotelChargeBreakdown';
import { type HotelPriceDetails, propertyFeeOf } from '../HotelPriceDetails';
import type { HotelReservation } from '../HotelReservation';

interface BookedRoom {
	prices: HotelPriceDetails;
	/** What a promo code takes off, in US dollars. */
	discount?: number | null;
	title: string;
	rooms: number;
	/**
	 * Zero makes the summary count the entries of the nightly prices instead.
	 */
	nights: number;
	/** "YYYY-MM-DD", like `checkout`. */
	checkin: string;
	checkout: string;
	/** Times such as "15:00", or as the hotel writes them: "3:00 PM". */
	checkinTime?: string | null;
	checkoutTime?: string | null;
	disclaimer?: string | null;
}

/**
 * The total after the discount. Never negative, although a code may be worth more than the room.
 */
export const totalAfter = ({ display_total }: HotelPriceDetails, discount?: number | null) =>
	discount ? Math.max(0, roundToCents(display_total - discount)) : display_total;

/** "15:00", "9:30" or "15:00:00". Times that hotels write in another way are shown as they came. */
const CLOCK_TIME = /^\d{1,2}:\d{2}(:\d{2})?$/;

export function hotelChargeSummaryProps({
	prices,
	discount,
	checkin,
	checkout,
	...room
}: BookedRoom): HotelChargeBreakdown {
	// Zero stands for a missing subtotal. The percentage below is then left out, which also avoids
	// a division by zero.
	const subtotal = prices.display_sub_total ?? 0;
	const totalDueNow = totalAfter(prices, discount);
	// Negative or zero, and measured from the limited total instead of copied from the code. With
	// a total of 50 and a code worth 80, 0 is due and the change is -50, not -80.
	const change = discount ? roundToCents(totalDueNow - prices.display_total) : undefined;
	const propertyFee = propertyFeeOf(prices);
	// Only a plain clock time is joined with its date and formatted. "3:00 PM" fails the pattern
	// because of its ending and passes through unchanged; null and blank times become undefined.
	const moment = (date: string, time?: string | null) =>
		CLOCK_TIME.test(time ?? '')
			? DateFormatter.flightTimeFormat(`${date} ${time}`)
			: time || undefined;
	// Example: a subtotal of 122.04, a total of 173.05, a code worth 10 and a property fee of 100
	// give 163.05 due now, 263.05 in total and a discount of 8 percent (1000 / 122.04 = 8.19,
	// rounded).
	return {
		checkinFormatted: DateFormatter.hotelChargeSummaryFormat(checkin),
		checkoutFormatted: DateFormatter.hotelChargeSummaryFormat(checkout),
		checkinTimeFormatted: moment(checkin, room.checkinTime),
		checkoutTimeFormatted: moment(checkout, room.checkoutTime),
		numRooms: room.rooms,
		numNights: room.nights || Object.keys(prices.night_price_data ?? {}).length,
		roomTypeDescription: room.title,
		nightly: prices.display_price,
		subtotal,
		taxes: prices.display_taxes ?? 0,
		totalDueNow,
		propertyFee,
		total: roundToCents(totalDueNow + propertyFee),
		discount: change,
		discountPercentOfSubtotal:
			change && subtotal ? Math.round(exact((Math.abs(change) * 100) / subtotal)) : undefined,
		disclaimer: room.disclaimer ?? undefined,
	};
}

/** Charges of a room that is about to be booked. */
export function chargesOfBooking(book: HotelBookResponse, discount?: number): HotelChargeBreakdown {
	// The title falls back to the room's description, since the two can be missing independently.
	const { room_info: room, hotel } = book;
	return hotelChargeSummaryProps({
		prices: room.price_details,
		discount,
		title: room.title || room.description || '',
		rooms: room.num_rooms,
		nights: room.num_nights,
		checkin: book.check_in,
		checkout: book.check_out,
		checkinTime: hotel.check_in_time,
		checkoutTime: hotel.check_out_time,
		disclaimer: book.taxes_and_fees_policy,
	});
}

/** Charges of a booked room. */
export function chargesOfReservation(reservation: HotelReservation): HotelChargeBreakdown {
	// The policy block mixes kinds of entries, told apart by the part of the key before the first
	// underscore: "paragraph_1" is kept, "title_1" is not. The kept texts are joined with HTML
	// line breaks, so whatever shows the disclaimer has to understand markup.
	const { itinerary, itinerary_details: room, hotel, taxes_and_fees } = reservation;
	const paragraphs = Object.entries(taxes_and_fees?.paragraph_block_0 ?? {})
		.filter(([name]) => name.split('_')[0] === 'paragraph')
		.map(([, text]) => text);
	return hotelChargeSummaryProps({
		prices: reservation.price_details,
		discount: reservation.discount,
		title: room.room_type,
		rooms: room.num_rooms,
		nights: room.num_nights,
		checkin: itinerary.check_in,
		checkout: itinerary.check_out,
		checkinTime: hotel.check_in_time,
		checkoutTime: hotel.check_out_time,
		disclaimer: paragraphs.join('<br /><br />'),
	});
}
