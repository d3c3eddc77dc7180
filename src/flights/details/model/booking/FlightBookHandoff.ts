import type { Direction } from '@/core/trip/Direction';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import type { FlightBookInfo } from './FlightBookInfo';
import type { FlightBookParams } from './FlightBookParams';

/** A booking that has begun, handed to the screen that finds out where it goes on. */
export type FlightBookHandoff = {
	searchRequest: FlightSearchRequest;
	/** Where the booked trip leaves, and where the traveller ends it. */
	srcCode: string;
	dstCode: string;
	/** The way out, or the one way that is booked. */
	trip: Trip;
	/** The way back, when both are one booking. */
	tripReturn?: Trip;
	bookParams: FlightBookParams;
	/** Names the booking session in every later step. Not for logs: it opens the checkout. */
	tiny: string;
	info: FlightBookInfo;
	/** The half of the journey that remains to be booked on a ticket of its own. */
	showBookOtherFlightReminder?: Direction;
};
