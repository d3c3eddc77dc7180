import type { PaymentInformationParams } from '@/booking/model/PaymentData';
import type { TravelerInformationData } from '@/booking/model/travelerInformation';
import type { BookingFare, FareClass, FareFee } from '@/core/passengers/FareClass';
import type { FlightSearchRequest, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';

/** The data of a booking session that the checkout needs. */
export interface FlightBookDetails {
	/** The fare classes with the airline's terms; empty if there is no choice. */
	fares: BookingFare[];
	misc: {
		chargeData: ChargeData;
		/** The cabin of the search. */
		fareClass?: FareClass;
		/** Used if the chosen fare has no fee of its own. */
		fee?: FareFee | null;
		/** Travel credit earned by the booking. */
		credits: number;
		savings: number;
		isHiddenCity: boolean;
		hasNoPlaneChangeStop: boolean;
		airline: AirlineBookingInfo;
		/** Whether travel credit can pay, and if not, why. */
		rewards: { enabled: boolean; message: string };
		/** Whether to ask for frequent-flyer numbers. */
		ffEnabled: boolean;
		/** The frequent-flyer programmes to offer; absent: all of them. */
		ffCodesToShow?: string[];
		/** Whether to ask for a known-traveller number. */
		ktnEnabled: boolean;
		searchRequest?: FlightSearchRequest;
	};
	/** `actualToCity`: the city where the traveller ends the trip. */
	extra?: { actualToCity?: string };
	/** The data sent with the last attempt of this session. */
	cachedParams?: {
		traveler_information?: Partial<TravelerInformationData>;
		payment_information?: PaymentInformationParams;
	};
	/** The booked itinerary: a single outbound entry, which contains its return. */
	response?: FlightSearchResponse;
}

/** Amounts for all passengers, in `currency`. */
export interface ChargeData {
	/** 0 if the trip can't be sold at the moment. */
	cost: number;
	/** The price shown to the traveller before. */
	quote: number;
	/** `rate`: units of the currency per US dollar. */
	currency: { currency_code: string; rate: number };
	numAdults: number;
	numChildren: number;
	numInfantsLap: number;
	numInfantsSeat: number;
}

/** The airline that issues the ticket. */
export interface AirlineBookingInfo {
	name: string;
	/** 0: none; 2: free until midnight; otherwise free within 24 hours. */
	refund?: number;
	/** A URL. */
	baggage_policy?: string;
	support_email?: string;
	support_number?: string;
}
