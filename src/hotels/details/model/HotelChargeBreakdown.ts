/** The costs of a stay in US dollars, for the charge summary and for analytics. */
export interface HotelChargeBreakdown {
	checkinFormatted: string;
	checkoutFormatted: string;
	/** Date and time. */
	checkinTimeFormatted?: string;
	checkoutTimeFormatted?: string;
	numRooms: number;
	numNights: number;
	roomTypeDescription: string;
	/** Price of one night in one room. */
	nightly: number;
	subtotal: number;
	taxes: number;
	totalDueNow: number;
	/** Paid at the hotel; 0 without such a fee. */
	propertyFee: number;
	/** `totalDueNow` plus `propertyFee`. */
	total: number;
	/** What a promo code takes off, as a negative amount. */
	discount?: number;
	discountPercentOfSubtotal?: number;
	/** Explains the taxes. "#br#" stands for a line break. */
	disclaimer?: string;
}
