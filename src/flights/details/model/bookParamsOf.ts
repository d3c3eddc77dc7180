/*
 * Turns one or two trips, the passenger counts and the fare class into the request that starts a
 * booking.
 */
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';
import type { FlightBookParams } from './FlightBookParams';

/**
 * Without `tripReturn`, optional chaining leaves both return hashes undefined, so the request
 * names one trip.
 */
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
