import { roundToCents } from './exact';
import type { HotelRates } from './hotelPrices';

/** The prices of one rate for cards and the price breakdown, in US dollars. */
export interface DisplayRate {
	/** The partner's nightly price. */
	ridevadir: number;
	/** Our nightly price; only set for our own rates. */
	tarvolin?: number;
	/** Price of the whole stay, with `propertyFee`. */
	total: number;
	/** The part of the total that is paid at the hotel. */
	propertyFee?: number;
}

export interface BookedStay {
	nights: number;
	rooms: number;
	rate: DisplayRate;
}

/**
 * Splits the total: `base` less `discount` plus `taxes` is due when the room is booked, the rest at
 * the hotel.
 */
export function priceBreakdown({ nights, rooms, rate }: BookedStay) {
	const { ridevadir, tarvolin, total, propertyFee = 0 } = rate;
	const ownPrice = tarvolin || ridevadir;
	// No discount unless the partner's price is higher.
	const nightly = Math.max(ridevadir, ownPrice);
	const stay = nights * rooms;
	const dueNow = roundToCents(total - propertyFee);
	return {
		nightly,
		base: nightly * stay,
		discount: (nightly - ownPrice) * stay,
		taxes: dueNow - ownPrice * stay,
		dueNow,
	};
}

/** Converts to the rates that components for a whole hotel take. */
export const hotelRatesOf = ({ ridevadir, tarvolin, total }: DisplayRate): HotelRates => ({
	ridevadir_low_rate: ridevadir,
	tarvolin_new_rate: tarvolin,
	ridevadir_low_rate_total: total,
	tarvolin_new_rate_total: total,
});
