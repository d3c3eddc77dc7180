import type { Trip } from '@/core/trip/Trip';

/** What the events of a checkout read of its charge summary; amounts in the checkout's currency. */
export interface FlightCharge {
	/** The return leg of a round trip, else the trip. */
	trip: Trip;
	/** The tickets of all passengers. */
	subtotal: number;
	/** What the user pays. */
	total: number;
	/** Paid with travel credit. */
	affiliateMode?: boolean;
	fee?: { amount: number } | null;
	insuranceData?: { selected: boolean; cost: number } | null;
	baggageService?: { selected: boolean; cost: number } | null;
	currencyContext: { currency_code: string };
}
