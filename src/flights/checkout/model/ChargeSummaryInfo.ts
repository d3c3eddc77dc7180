import type { FareClass, FareFee } from '@/core/passengers/FareClass';
import type { Passengers } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';
import type { UserCurrency } from '@/core/user/UserPreferences';

/** What a booking costs, as the charge summary shows it and analytics report it. */
export type ChargeSummaryInfo = {
	/** The way back of a round trip, which knows its way out. */
	trip: Trip;
	srcCode: string;
	dstCode: string;
	fareClass: FareClass;
	passengers: Passengers;
	/** Travel credit pays: without a service fee, and without earning any. */
	affiliateMode: boolean;
	/** The tickets of all passengers. */
	subtotal: number;
	fee: FareFee | null;
	/** What the tickets cost less than the traveller was told before; negative when they cost more. */
	discount: number;
	baggageService: { selected: boolean; cost: number };
	insuranceData: { selected: boolean; cost: number } | null;
	total: number;
	/** Of all amounts here. */
	currencyContext: UserCurrency;
	hasNoPlaneChangeStop: boolean;
	/** Travel credit that the booking earns. */
	rewardsAmount: number;
	/** Explains the guarantee beside what it costs. */
	showGuarantee: boolean;
};
