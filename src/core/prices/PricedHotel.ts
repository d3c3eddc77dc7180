import type { HotelRates } from './HotelRates';

/** What prices, links and analytics read of a hotel, in a list or with its details. */
export interface PricedHotel {
	rates?: HotelRates | null;
	/** Room offers, each with its rates; US dollars. */
	inventory_data?: Record<
		string,
		{ rate_data?: Record<string, { benchmark_price?: number | null }> }
	> | null;
}
