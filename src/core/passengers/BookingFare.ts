import type { FareClass } from './FareClass';

/** One fare class that a checkout offers; amounts in the checkout's currency. */
export interface BookingFare {
	fare_class: FareClass;
	/** Empty where the class's own name does. */
	name: string;
	upsell_per_person: number;
	fee?: FareFee | null;
	price_protection_available?: boolean;
	terms?: { message: string; enabled: boolean }[];
}

export interface FareFee {
	amount: number;
	display?: string;
}

/** An airline's term and the classes for which it holds. */
export interface FareTerm {
	message: string;
	fare_class: FareClass[];
}
