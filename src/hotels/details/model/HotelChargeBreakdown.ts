/** What a stay costs, as the charge summary shows it and analytics report it. US dollars. */
export interface HotelChargeBreakdown {
	checkinFormatted: string;
	checkoutFormatted: string;
	/** With the clock time. */
	checkinTimeFormatted?: string;
	checkoutTimeFormatted?: string;
	numRooms: number;
	numNights: number;
	roomTypeDescription: string;
	/** One night in one room. */
	nightly: number;
	subtotal: number;
	taxes: number;
	totalDueNow: number;
	/** To be paid at the hotel; 0 when there is none. */
	propertyFee: number;
	/** Both together. */
	total: number;
	/** What a promo code changes: below 0. */
	discount?: number;
	discountPercentOfSubtotal?: number;
	/** About the taxes. "#br#" stands for a line break. */
	disclaimer?: string;
}
