import { roundToCents } from '@/core/prices/exact';

export type EcommerceItemName =
	| 'FLIGHT_TICKET'
	| 'HOTEL_ROOM'
	| 'CAR'
	| 'FLIGHT_SERVICE_FEE'
	| 'HOTEL_SERVICE_FEE'
	| 'FLIGHT_INSURANCE'
	| 'FLIGHT_BAGGAGE_INSURANCE';

/** An offer in an e-commerce event. Fields without a value aren't sent. */
export interface AnalyticsItem {
	item_name: EcommerceItemName;
	/** The list that showed the item, and the item itself, both as paths. */
	item_list_id?: string;
	item_id?: string;
	item_brand?: string;
	item_variant?: string;
	item_category?: 'flights' | 'hotels' | 'cars';
	/**
	 * Flights: from, to, the date and, on a round trip, the return date. Stays: city, –, first and
	 * last date.
	 */
	item_category2?: string;
	item_category3?: string;
	item_category4?: string;
	item_category5?: string;
	number_of_nights?: number;
	number_of_days?: number;
	/** Price of one unit. */
	price?: number;
	quantity: number;
	index?: number;
	coupon?: string;
	discount?: number;
	affiliation?: string;
}

/** The seller: this app, or the partner behind hotels and cars. */
export const AFFILIATE_TARVOLIN = 'Tarvolin';
export const AFFILIATE_RIDEVADIR = 'Ridevadir';

/** What the fees earn after card costs and the insurer's share. */
export const netProfit = (items: readonly AnalyticsItem[]) =>
	roundToCents(items.reduce((sum, item) => sum + profitOf(item), 0));

function profitOf({ item_name, price = 0 }: AnalyticsItem) {
	switch (item_name) {
		case 'FLIGHT_SERVICE_FEE':
			return price * 0.971 - 0.3;
		case 'FLIGHT_INSURANCE':
			return price * 0.55;
		case 'FLIGHT_BAGGAGE_INSURANCE':
			return price * 0.5;
		case 'HOTEL_SERVICE_FEE':
			return price;
		default:
			return 0;
	}
}
