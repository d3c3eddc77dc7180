/** US dollars. */
export interface HotelRates {
	/** The partner's lowest nightly rate. */
	ridevadir_low_rate?: number | null;
	/** Our own nightly rate, on deal hotels. */
	tarvolin_new_rate?: number | null;
	/** The whole stay; only on the rates of a room. */
	total?: number | null;
}
