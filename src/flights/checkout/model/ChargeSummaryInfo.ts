import type { FareClass, FareFee } from '@/core/passengers/FareClass';
import type { Passengers } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';
import type { UserCurrency } from '@/core/user/UserPreferences';

/** The prices of a booking, for the charge summary and analytics. */
export type ChargeSummaryInfo = {
	/** On round trips the return, which contains its departure. */
	trip: Trip;
	srcCode: string;
	dstCode: string;
	fareClass: FareClass;
	passengers: Passengers;
	/** Paid with travel credit: no service fee, and no new credit. */
	affiliateMode: boolean;
	/** The tickets of all passengers. */
	subtotal: number;
	fee: FareFee | null;
	/** How much cheaper the tickets are than the price shown before; negative if they cost more. */
	discount: number;
	baggageService: { selected: boolean; cost: number };
	insuranceData: { selected: boolean; cost: number } | null;
	total: number;
	/** The currency of all amounts here. */
	currencyContext: UserCurrency;
	hasNoPlaneChangeStop: boolean;
	/** Travel credit earned by the booking. */
	rewardsAmount: number;
	/** Explains the guarantee next to its price. */
	showGuarantee: boolean;
};
