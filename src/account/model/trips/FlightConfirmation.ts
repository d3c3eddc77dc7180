import { flagOf, numberOf } from '@/core/backend/sentValues';
import { type FareClass, FareClassDefaultForBooking } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { FlightSearchRequest, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import { freeCancellation } from '@/flights/checkout/model/airlineNotes';
import { convertFlightResponseToTrips } from '@/flights/details/model/booking';

/** The data of a booked flight for the confirmation screen. */
export type FlightConfirmation = {
	/** "confirmed", "unknown", or a pending step such as "pending_ticket". */
	status: string;
	isCancelable: boolean;
	/** Can always be cancelled, but the cancellation is only confirmed later. */
	isAlwaysCancelable: boolean;
	/** Until when the airline cancels for free. By default, within 24 hours of the booking. */
	freeUntil: ReturnType<typeof freeCancellation>;
	locator: string;
	/** Phone number of the airline. */
	phoneNumber?: string;
	fareClass: FareClass;
	passengers: PassengerCounts;
	/** For a round trip, the return trip, which refers to the outbound one. */
	trip: Trip;
	destination: string;
	/** Identifies the booking when its confirmation is sent again, together with `jobId`. */
	tiny?: string;
	jobId?: string | number;
};

type Nullable<Value> = Value | null | undefined;

/** The backend's reply: any part may be missing. */
export type FlightConfirmationReply = {
	booking?: Nullable<{
		status?: Nullable<string>;
		cancelable?: unknown;
		always_cancelable?: unknown;
	}>;
	locator?: Nullable<string>;
	info?: Nullable<{
		response?: Nullable<Partial<FlightSearchResponse>>;
		misc?: Nullable<{
			fareClass?: Nullable<FareClass>;
			searchRequest?: Nullable<Partial<Pick<FlightSearchRequest, 'counts'>>>;
			airline?: Nullable<{ support_number?: Nullable<string>; refund?: unknown }>;
		}>;
	}>;
	tiny?: Nullable<string>;
	jobId?: Nullable<string | number>;
};

/** Returns undefined if the reply contains no trip that can be shown. */
export function readFlightConfirmation({
	booking,
	locator,
	info,
	tiny,
	jobId,
}: FlightConfirmationReply): FlightConfirmation | undefined {
	const trips = convertFlightResponseToTrips(info?.response);
	if (!trips) return undefined;
	const { fareClass, searchRequest, airline } = info?.misc ?? {};
	const counts = searchRequest?.counts;
	const refund = numberOf(airline?.refund);
	return {
		status: booking?.status ?? 'unknown',
		isCancelable: flagOf(booking?.cancelable) ?? false,
		isAlwaysCancelable: flagOf(booking?.always_cancelable) ?? false,
		freeUntil: refund === undefined ? '24 hours' : freeCancellation(refund),
		locator: locator ?? '',
		phoneNumber: airline?.support_number || undefined,
		fareClass: fareClass ?? FareClassDefaultForBooking,
		passengers: counts ? Passengers.fromSearchRequest({ counts }) : new Passengers(),
		trip: trips.tripReturn ?? trips.trip,
		destination: trips.trip.getDstCityName(),
		tiny: tiny ?? undefined,
		jobId: jobId ?? undefined,
	};
}

/** "pending_ticket" becomes "PENDING TICKET". */
export const statusInWords = (status: string) =>
	status
		.replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
		.split(/[\s_-]+/)
		.filter(Boolean)
		.join(' ')
		.toUpperCase();
