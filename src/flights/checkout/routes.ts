import type { Direction } from '@/core/trip/Direction';
import type { Trip } from '@/core/trip/Trip';
import type { LiveParam } from '@/navigation/LiveParam';
import type { ChargeSummaryInfo } from './model/ChargeSummaryInfo';
import type { FlightBookDetails } from './model/FlightBookDetails';
import type { FlightReservation } from './model/FlightReservation';
import type { SeatMapFlight, SeatPlace, SeatTable } from './model/seatMap';

export type FlightCheckoutRoutes = {
	FlightsBook: FlightsBookRouteParams;
	FlightBookConfirmation: FlightBookConfirmationParams;
	SeatMap: SeatMapParams;
	ChargeSummary: ChargeSummaryInfo;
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

export type FlightBookConfirmationParams = {
	/** A pending ticket is still to be issued. */
	type: 'complete' | 'pending';
	reservation: FlightReservation;
	/** What was booked, and for how much. */
	charges: ChargeSummaryInfo;
	/** As in the checkout; absent while the ticket is pending. */
	showBookOtherFlightReminder?: Direction;
};

type SeatMapParams = {
	flights: readonly SeatMapFlight[];
	/** Where each of them goes, if that is known. */
	routes: readonly (string | undefined)[];
	/** The names of those who need a seat. */
	travelers: readonly string[];
	seats: SeatTable;
	/** Who chooses first, and on which flight. */
	start: SeatPlace;
	/** Gets the whole table after each tap: closing the screen loses nothing. */
	onChange: LiveParam<(seats: SeatTable) => void>;
};
