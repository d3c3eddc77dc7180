import { exact } from './exact';

/** US dollars. */
export interface HotelRates {
	/** The partner's lowest nightly rate. */
	ridevadir_low_rate?: number | null;
	/** Our own nightly rate, on deal hotels. */
	tarvolin_new_rate?: number | null;
	/** Only the best deals have it, and the order by discount compares it. */
	tarvolin_rate?: number | null;
	/** The whole stay, at the partner's rate and at our own. */
	ridevadir_low_rate_total?: number | null;
	tarvolin_new_rate_total?: number | null;
	/** The whole stay; only on the rates of a room. */
	total?: number | null;
}

/** What prices, links and analytics read of a hotel, in a list or with its details. */
export interface PricedHotel {
	rates?: HotelRates | null;
	/** Room offers, each with its rates; US dollars. */
	inventory_data?: Record<
		string,
		{ rate_data?: Record<string, { benchmark_price?: number | null }> }
	> | null;
}

interface ConvertedRates {
	/** The partner's nightly rate, struck through beside our own. US dollars, like all here. */
	originalPrice: number;
	costPrice: number;
	/** Whole percent below the partner's rate; absent when there is none, or ours is the dearer one. */
	discount: number | undefined;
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
		discount:
			originalPrice > 0 && originalPrice >= costPrice
				? Math.floor(exact((1 - costPrice / originalPrice) * 100))
				: undefined,
		isTarvolinRate: rates.tarvolin_new_rate != null,
		totalPrice: rates.total ?? undefined,
	};
}

/** A deal has a rate of our own. */
export const getHotelType = ({ rates }: PricedHotel) =>
	rates?.tarvolin_new_rate != null ? 'deal' : 'regular';

/** US dollars per night; absent when the hotel has neither a rate nor a room offer. */
export function getHotelPrice({ rates, inventory_data }: PricedHotel) {
	const rate = rates?.tarvolin_new_rate || rates?.ridevadir_low_rate;
	if (rate) return rate;
	const offers = Object.values(inventory_data ?? {})
		.flatMap(({ rate_data }) => Object.values(rate_data ?? {}))
		.flatMap(({ benchmark_price }) => benchmark_price ?? []);
	return offers.length > 0 ? Math.min(...offers) : undefined;
}

/** Percent below the partner's rate. */
export function getHotelPriceDrop(hotel: PricedHotel) {
	const partnerRate = hotel.rates?.ridevadir_low_rate;
	const price = getHotelPrice(hotel);
	return partnerRate && price ? ((partnerRate - price) / partnerRate) * 100 : 0;
}
