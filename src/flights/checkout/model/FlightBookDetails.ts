import type { BookingFare, FareClass, FareFee, FareTerm } from '@/core/passengers/FareClass';
import type { FlightSearchRequest, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';

/** All that the checkout in the app needs to know of a booking session. */
export interface FlightBookDetails {
	misc: {
		chargeData: ChargeData;
		/** The cabin that was searched for. */
		fareClass: FareClass;
		/** Where the fares name none. */
		fee?: FareFee | null;
		/** Extra per passenger for economy over basic economy, and the fee that goes with it. */
		upsellCost?: number;
		upsellFee?: FareFee;
		/** Travel credit that the booking earns. */
		credits: number;
		savings: number;
		isHiddenCity: boolean;
		hasNoPlaneChangeStop: boolean;
		airline: AirlineBookingInfo;
		/** Whether travel credit can pay, else why not. */
		rewards: { enabled: boolean; message: string };
		/** Frequent-flyer programmes, and whether travellers are asked for them. */
		ffEnabled: boolean;
		ffCodesToShow: string[];
		/** Whether travellers are asked for a known-traveller number. */
		ktnEnabled: boolean;
		searchRequest?: FlightSearchRequest;
	};
	itinerary?: { misc?: { fares?: BookingFare[] } };
	/** `actualToCity`: where the traveller really ends the trip. */
	extra?: { actualToCity?: string };
	/** The booked itinerary alone: an outbound entry that holds its way back. */
	response?: FlightSearchResponse;
}

/** Amounts for all passengers, in `currency`. */
export interface ChargeData {
	cost: number;
	/** What the traveller was told before. */
	quote: number;
	/** `rate`: units of it for one US dollar. */
	currency: { currency_code: string; rate: number };
	numAdults: number;
	numChildren: number;
	numInfantsLap: number;
	numInfantsSeat: number;
}

/** Who issues the ticket. */
export interface AirlineBookingInfo {
	name: string;
	/** 0: none; 2: free until midnight; else free within 24 hours. */
	refund?: number;
	/** An address. */
	baggage_policy?: string;
	support_email?: string;
	support_number?: string;
	terms?: FareTerm[];
}
