import type { Direction } from '@/core/trip/Direction';
import type { Trip } from '@/core/trip/Trip';
import type { FlightBookDetails } from './model/FlightBookDetails';

export type FlightCheckoutRoutes = {
	FlightsBook: FlightsBookRouteParams;
	FlightBookConfirmation: undefined;
	SeatMap: undefined;
	ChargeSummary: undefined;
};

export type FlightsBookRouteParams = {
	/** Names the booking session. Not for logs: it opens the checkout. */
	tiny: string;
	details: FlightBookDetails;
	/** Where the booked trip leaves, and where the traveller ends it. */
	srcCode: string;
	dstCode: string;
	/** The way out, or the one way that is booked. */
	trip: Trip;
	/** The way back, when both are one booking. */
	tripReturn?: Trip;
	/** The half of the journey that remains to be booked on a ticket of its own. */
	showBookOtherFlightReminder?: Direction;
};
