/** What an itinerary cost on one day. */
export interface PriceHistoryPoint {
	/** Milliseconds since the epoch. */
	date: number;
	/** Whole US dollars. */
	price: number;
}
