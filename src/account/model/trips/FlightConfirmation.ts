import { type FareClass, FareClassDefaultForBooking } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { FlightSearchRequest, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import { convertFlightResponseToTrips } from '@/flights/details/model/booking';

/** A booked flight, as its confirmation shows it. */
export type FlightConfirmation = {
	/** "confirmed", "unknown", or a word for what has yet to happen. */
	status: string;
	isCancelable: boolean;
	/** Whoever asks for a cancellation gets an answer later. */
	isAlwaysCancelable: boolean;
	locator: string;
	/** Of the airline. */
	phoneNumber?: string;
	fareClass: FareClass;
	passengers: PassengerCounts;
	/** Of a round trip the way back, which knows its way out. */
	trip: Trip;
	destination: string;
	/** Both name the booking when its confirmation is sent again. */
	tiny?: string;
	jobId?: string | number;
};

type Nullable<Value> = Value | null | undefined;

/** What the backend sends; any part may be missing. */
export type FlightConfirmationReply = {
	booking?: Nullable<{
		status?: Nullable<string>;
		cancelable?: Nullable<boolean>;
		always_cancelable?: Nullable<boolean>;
	}>;
	locator?: Nullable<string>;
	info?: Nullable<{
		response?: Nullable<Partial<FlightSearchResponse>>;
		misc?: Nullable<{
			fareClass?: Nullable<FareClass>;
			searchRequest?: Nullable<Partial<Pick<FlightSearchRequest, 'counts'>>>;
			airline?: Nullable<{ support_number?: Nullable<string> }>;
		}>;
	}>;
	tiny?: Nullable<string>;
	jobId?: Nullable<string | number>;
};

/** Nothing when the reply holds no trip that can be shown. */
export function readFlightConfirmation({
	booking,
	locator,
	info,
	tiny,
	jobId,
}: FlightConfirmationReply): FlightConfirmation | undefined {
	const trips = bookedTrips(info?.response);
	if (!trips) return undefined;
	const { fareClass, searchRequest, airline } = info?.misc ?? {};
	const counts = searchRequest?.counts;
	return {
		status: booking?.status ?? 'unknown',
		isCancelable: booking?.cancelable === true,
		isAlwaysCancelable: booking?.always_cancelable === true,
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

function bookedTrips(response: Nullable<Partial<FlightSearchResponse>>) {
	const { itineraries, flights, info } = response ?? {};
	if (!itineraries?.outbound || !flights) return undefined;
	return convertFlightResponseToTrips({
		...response,
		itineraries,
		flights,
		info: info ?? { from: nowhere, to: nowhere },
		// Without their names, airlines and cities are shown by their codes.
		airlines: response?.airlines ?? {},
		cities: response?.cities ?? {},
	});
}

const nowhere = { city: '', airports: [] };

/** "pending_ticket" reads "PENDING TICKET". */
export const statusInWords = (status: string) =>
	status
		.replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
		.split(/[\s_-]+/)
		.filter(Boolean)
		.join(' ')
		.toUpperCase();
