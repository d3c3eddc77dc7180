/*
 * Turns a hotel and a stay into the hotel's entry in a reply. The stay is read from request
 * fields, with defaults for what is absent, and then decides the rates, the link and whether the
 * cancellation policy is still shown. The nightly price is drawn with a seed of hotel and check-in
 * date, so lists and bookings for the same stay agree.
 */
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { HotelRates } from '@/core/prices/hotelPrices';
import { toCents } from '../data/currencies';
import { slugOf } from '../data/places';
import { seeded } from '../data/seeded';
import { type Fields, number, text } from '../fields';
import { addDays, instantAt } from '../flights/localTime';
import type { Hotel } from './hotels';

export interface Stay {
	/** "YYYY-MM-DD" */
	checkin: string;
	nights: number;
	rooms: number;
	/** In all rooms together. */
	guests: number;
}

/**
 * From 8 to 11 May makes 3 nights. A missing or unreadable check-out gives NaN, which `|| 1` turns
 * into one night, and a check-out before the check-in is raised to one as well.
 */
export function stayOf(fields: Fields): Stay {
	const from = text(fields.checkin) || new Date().toISOString().slice(0, 10);
	const to = text(fields.checkout);
	return {
		checkin: from,
		nights: Math.max(1, Math.round((Date.parse(to) - Date.parse(from)) / 86_400_000) || 1),
		rooms: Math.max(1, number(fields.num_rooms, 1)),
		guests: number(fields.numAdults, 1) + number(fields.numChildren),
	};
}

/** Free cancellation ends on this day at 18:00, as the clocks at the hotel show it. */
export const lastFreeDay = ({ checkin }: Stay) => addDays(checkin, -1);

/**
 * The time is given in minutes after midnight. At 18:00 exactly it is already too late.
 */
export const isBeforeDeadline = ({ timeZone }: Hotel, stay: Stay) =>
	Date.now() < instantAt(lastFreeDay(stay), 18 * 60, timeZone);

/** Relative to the price. */
export const taxes = 0.14;

/** Prices differ by night and by hotel. */
export function ratesOf(hotel: Hotel, { checkin, nights, rooms }: Stay): HotelRates | undefined {
	const { id, usualPrice, saving, isBestDeal, isOwnOnly } = hotel;
	if (!usualPrice) return undefined;
	const partner = toCents(usualPrice * seeded('night', id, checkin).between(0.85, 1.2));
	// A saving of 0.12 turns 100 into 88, and a negative one of -0.04 makes our price the higher
	// one, 104.
	const own = saving === undefined ? undefined : toCents(partner * (1 - saving));
	// For 100 a night, 3 nights and 2 rooms: 100 × 3 × 2 × 1.14 = 684.
	const total = (night: number) => toCents(night * nights * rooms * (1 + taxes));
	// The partner's rate is left out only when there is an own rate to show, so a hotel with a
	// price keeps at least one.
	return {
		...(!(own && isOwnOnly) && {
			ridevadir_low_rate: partner,
			ridevadir_low_rate_total: total(partner),
		}),
		...(own && { tarvolin_new_rate: own, tarvolin_new_rate_total: total(own) }),
		...(own && isBestDeal && { tarvolin_rate: toCents(own * 0.94) }),
	};
}

/** Addresses of pictures and pages use the host name of the request. */
export function hotelReply(hotel: Hotel, stay: Stay, requestUrl: string): HotelResult {
	// Names taken out here stay out of `facts` and so out of the reply; `policy` is put back below
	// while the deadline lasts.
	const { usualPrice, saving, isBestDeal, isOwnOnly, timeZone, policy, ...facts } = hotel;
	const { origin } = new URL(requestUrl);
	return {
		...facts,
		link: `${origin}/hotel/${facts.id}/${slugOf(facts.name)}/${stay.checkin}/${addDays(stay.checkin, stay.nights)}`,
		photos: facts.photos.map((photo) => `${origin}${photo}`),
		rates: ratesOf(hotel, stay),
		policy: isBeforeDeadline(hotel, stay) ? policy : undefined,
	};
}
