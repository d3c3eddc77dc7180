/*
 * Keeps reservations in memory and answers the requests to show or cancel one. Both go through
 * `find`, which looks up the number and then compares the e-mail address. `replyOf` turns the
 * result into what the app displays, including the token that `cancelReservation` compares with
 * its own. The map lasts as long as the process.
 */
import type { AddressComponents } from '@/booking/model/BillingAddress';
import type { HotelReservation } from '@/hotels/details/model/HotelReservation';
import { type Fields, number, text } from '../fields';
import { addDays } from '../flights/localTime';
import type { Operation } from '../Operation';
import { hotelReply } from './hotelReply';
import { chargesOf, creditsOf, type Offer, refundOf, rulesOf } from './rooms';

/** The only details of a card that are stored. */
export interface CardTrace {
	card_last_four?: string;
	card_type?: string;
}

export interface Reservation {
	id: number;
	/**
	 * Kept whole, because prices, credits and rules are worked out from it at each request. What
	 * `refundOf` says can thus change after the booking, once the deadline has passed.
	 */
	offer: Offer;
	guest: CardTrace & { name: string; email: string; phone_number: string };
	address?: AddressComponents;
	/** US dollars taken off by a promo code; absent without one. */
	discount?: number;
	/**
	 * A cancelled reservation stays in the map and can still be shown.
	 */
	isCancelled?: boolean;
}

/** Found by number and e-mail address: links need no session. */
const reservations = new Map<number, Reservation>();

/**
 * A reservation with a number that is already taken replaces the earlier one.
 */
export const keepReservation = (reservation: Reservation) =>
	reservations.set(reservation.id, reservation);

export const reservationById = (id: number) => reservations.get(id);

const written = (email: string) => email.trim().toLowerCase();

function find(fields: Fields) {
	const reservation = reservations.get(number(fields.booking_id));
	// An unknown number counts as an empty address. Should the field be empty too, the two are
	// equal, but the result is still undefined.
	const isTheirs = written(reservation?.guest.email ?? '') === written(text(fields.email));
	return isTheirs ? reservation : undefined;
}

const cancelToken = ({ id }: Reservation) => `cancel-${id}`;

/**
 * `price_details` holds the price before the promo code, with `discount` sent beside it. A promo
 * code or a cancellation sets `credit` to 0, while a partner's offer without either leaves it
 * undefined. `actions` offers no cancelling once the rate is non-refundable or the reservation
 * cancelled.
 */
function replyOf(reservation: Reservation, url: string): HotelReservation {
	const { id, offer, guest, address, discount, isCancelled } = reservation;
	const { stay, room } = offer;
	const { name, ratings, ...place } = hotelReply(offer.hotel, stay, url);
	return {
		itinerary: {
			id,
			status: isCancelled ? 'Cancelled' : 'Confirmed',
			check_in: stay.checkin,
			check_out: addDays(stay.checkin, stay.nights),
		},
		itinerary_details: {
			room_type: room.title,
			num_rooms: stay.rooms,
			num_nights: stay.nights,
			customer: {
				...guest,
				address: address && {
					address_line_one: address.line_1,
					address_line_two: ' ',
					city_name: address.city,
					state_code: address.state,
					country_code: address.country,
					zip: address.zipcode,
				},
			},
		},
		hotel: {
			id: place.id,
			name,
			address: place.address,
			city: place.city,
			state: place.state,
			country: place.country,
			ratings,
			check_in_time: '15:00',
			check_out_time: '11:00',
		},
		price_details: chargesOf(offer),
		taxes_and_fees: {
			paragraph_block_0: {
				title_0: 'Taxes',
				paragraph_1: 'Taxes are what the city and the state ask for.',
				title_2: 'Fees',
				paragraph_3: 'Fees cover the work of those who sell the room.',
			},
		},
		important_information: rulesOf(offer),
		credit: discount === undefined && !isCancelled ? creditsOf(offer) : 0,
		discount,
		actions: refundOf(offer) === 'none' || isCancelled ? {} : { cancel: cancelToken(reservation) },
	};
}

export const showReservation: Operation = ({ fields, context }) => {
	const reservation = find(fields);
	return reservation
		? { success: true, ...replyOf(reservation, context.req.url) }
		: { success: false };
};

export const cancelReservation: Operation = ({ fields }) => {
	const reservation = find(fields);
	// The token arrives in the field `ppn_bundle`, which holds a rate's id in other requests.
	if (!reservation || text(fields.ppn_bundle) !== cancelToken(reservation)) {
		return { success: false, message: 'This reservation cannot be cancelled.' };
	}
	// This is the object in the map itself, so no second `set` is needed.
	reservation.isCancelled = true;
	return { success: true };
};
