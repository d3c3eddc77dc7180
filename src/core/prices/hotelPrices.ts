import { exact } from './exact';

/** US dollars. */
export interface HotelRates {
	/** The partner's lowest nightly rate. */
	ridevadir_low_rate?: number | null;
	/** Our own nightly rate, on deal hotels. */
	tarvolin_new_rate?: number | null;
	/** Only set for the best deals; used to sort by discount. */
	tarvolin_rate?: number | null;
	/** Price of the whole stay, at the partner's rate and at our own. */
	ridevadir_low_rate_total?: number | null;
	tarvolin_new_rate_total?: number | null;
	/** Price of the whole stay; only on the rates of a room. */
	total?: number | null;
}

/** The fields of a hotel that prices, links and analytics need. */
export interface PricedHotel {
	rates?: HotelRates | null;
	/** Room offers with their rates, in US dollars. */
	inventory_data?: Record<
		string,
		{ rate_data?: Record<string, { benchmark_price?: number | null }> }
	> | null;
}

interface ConvertedRates {
	/**
	 * The partner's nightly rate, shown struck through next to our own. In US dollars, like all
	 * prices here.
	 */
	originalPrice: number;
	costPrice: number;
	/** Whole percent below the partner's rate; absent when ours isn't lower. */
	discount: number | undefined;
	isTarvolinRate: boolean;
	totalPrice: number | undefined;
}

/** Without a rate of our own (null), the hotel shows only the partner's price. */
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

/** A hotel with a rate of our own is a deal. */
export const getHotelType = ({ rates }: PricedHotel) =>
	rates?.tarvolin_new_rate != null ? 'deal' : 'regular';

/** US dollars per night; undefined without a rate and room offers. */
export function getHotelPrice({ rates, inventory_data }: PricedHotel) {
	const rate = rates?.tarvolin_new_rate || rates?.ridevadir_low_rate;
	if (rate) return rate;
	const offers = Object.values(inventory_data ?? {})
		.flatMap(({ rate_data }) => Object.values(rate_data ?? {}))
		.flatMap(({ benchmark_price }) => benchmark_price ?? []);
	return offers.length > 0 ? Math.min(...offers) : undefined;
}

/** Discount from the partner's rate, in percent. */
export function getHotelPriceDrop(hotel: PricedHotel) {
	const partnerRate = hotel.rates?.ridevadir_low_rate;
	const price = getHotelPrice(hotel);
	return partnerRate && price ? ((partnerRate - price) / partnerRate) * 100 : 0;
}
