import type { HotelRates } from './hotelPrices';

/** The prices of one rate, as cards and the price breakdown show them. US dollars. */
export interface DisplayRate {
	/** What the partner asks for a night. */
	ridevadir: number;
	/** What we ask; only where the rate is our own. */
	tarvolin?: number;
	/** The whole stay. */
	total: number;
	/** Still to be paid at the hotel. */
	propertyFee?: number;
}

export interface BookedStay {
	nights: number;
	rooms: number;
	rate: DisplayRate;
}

/** How the total comes about: `base` less `discount` and with `taxes` it is the total. */
export function priceBreakdown({ nights, rooms, rate }: BookedStay) {
	const { ridevadir, tarvolin, total } = rate;
	const ownPrice = tarvolin || ridevadir;
	// Where the partner isn't dearer there is no discount to start from.
	const nightly = Math.max(ridevadir, ownPrice);
	const stay = nights * rooms;
	return {
		nightly,
		base: nightly * stay,
		discount: (nightly - ownPrice) * stay,
		taxes: total - ownPrice * stay,
	};
}

/** For what shows the price of a whole hotel. */
export const hotelRatesOf = ({ ridevadir, tarvolin, total }: DisplayRate): HotelRates => ({
	ridevadir_low_rate: ridevadir,
	tarvolin_new_rate: tarvolin,
	ridevadir_low_rate_total: total,
	tarvolin_new_rate_total: total,
});
