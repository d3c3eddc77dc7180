/*
 * Works out how far a hotel's nightly price lies below the partner's rate.
 */
import { getHotelPrice } from './getHotelPrice';
import type { PricedHotel } from './PricedHotel';

/** Percent below the partner's rate. */
export function getHotelPriceDrop(hotel: PricedHotel) {
	const partnerRate = hotel.rates?.ridevadir_low_rate;
	const price = getHotelPrice(hotel);
	// 200 against 150 gives 25; a higher price gives a negative number.
	return partnerRate && price ? ((partnerRate - price) / partnerRate) * 100 : 0;
}
