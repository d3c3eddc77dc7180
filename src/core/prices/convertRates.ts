import { exact } from './exact';
import type { HotelRates } from './PricedHotel';

export interface ConvertedRates {
	/** The partner's nightly rate, struck through beside our own. US dollars, like all here. */
	originalPrice: number;
	costPrice: number;
	/** Whole percent. */
	discount: number;
	isTarvolinRate: boolean;
	totalPrice: number | undefined;
}

/** A rate of our own that is null is none: the hotel shows the partner's price alone. */
export function convertRates(rates: HotelRates): ConvertedRates {
	const originalPrice = rates.ridevadir_low_rate ?? 0;
	const costPrice = rates.tarvolin_new_rate ?? originalPrice;
	return {
		originalPrice,
		costPrice,
		discount: originalPrice > 0 ? Math.floor(exact((1 - costPrice / originalPrice) * 100)) : 0,
		isTarvolinRate: rates.tarvolin_new_rate != null,
		totalPrice: rates.total ?? undefined,
	};
}
