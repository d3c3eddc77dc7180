import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';

/** What is sent to start a booking. */
export type FlightBookParams = {
	/** Adults. */
	quantity: number;
	quantityChild: number;
	quantityInfantsLap: number;
	quantityInfantsSeat: number;
	fareClass: FareClass;
	/** Leads to a partner's page; else the backend answers with a booking session. */
	redirect: boolean;
	/** Flight hash and meta hash of the trip; those of the way back only when both are one booking. */
	trip: string;
	tripMeta: string;
	tripReturn?: string;
	tripReturnMeta?: string;
};

export const bookParamsOf = (
	trip: Trip,
	tripReturn: Trip | undefined,
	passengers: PassengerCounts,
	fareClass: FareClass,
): FlightBookParams => ({
	quantity: passengers.adults,
	quantityChild: passengers.children,
	quantityInfantsLap: passengers.infantsLap,
	quantityInfantsSeat: passengers.infantsSeat,
	fareClass,
	redirect: false,
	trip: trip.getFlightHash(),
	tripMeta: trip.getMetaHash(),
	tripReturn: tripReturn?.getFlightHash(),
	tripReturnMeta: tripReturn?.getMetaHash(),
});
