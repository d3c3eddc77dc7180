import type { PricedHotel } from './PricedHotel';

/** US dollars per night; absent when the hotel has neither a rate nor a room offer. */
export function getHotelPrice({ rates, inventory_data }: PricedHotel) {
	const rate = rates?.tarvolin_new_rate || rates?.ridevadir_low_rate;
	if (rate) return rate;
	const offers = Object.values(inventory_data ?? {})
		.flatMap(({ rate_data }) => Object.values(rate_data ?? {}))
		.flatMap(({ benchmark_price }) => benchmark_price ?? []);
	return offers.length > 0 ? Math.min(...offers) : undefined;
}
