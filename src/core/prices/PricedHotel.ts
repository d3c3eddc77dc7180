/** US dollars. */
export interface HotelRates {
	/** The partner's lowest nightly rate. */
	ridevadir_low_rate?: number | null;
	/** Our own nightly rate, on deal hotels. */
	tarvolin_new_rate?: number | null;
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
