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
	/** The token of the booking session. Don't log it: it opens the checkout. */
	tiny: string;
	details: FlightBookDetails;
	/** The airport where the booked trip starts; `dstCode` is where the traveller ends it. */
	srcCode: string;
	dstCode: string;
	/** The departure, or the only trip that is booked. */
	trip: Trip;
	/** The return, if both are one booking. */
	tripReturn?: Trip;
	/** The other half of the journey, if it still has to be booked, as a separate ticket. */
	showBookOtherFlightReminder?: Direction;
	/** Called once the flight is booked, if it is half of a journey on separate tickets. */
	onHalfBooked?: LiveParam<() => void>;
};

export type FlightBookConfirmationParams = {
	/** "pending": the ticket is still to be issued. */
	type: 'complete' | 'pending';
	reservation: FlightReservation;
	/** What was booked and its price. */
	charges: ChargeSummaryInfo;
	/** As in the checkout. */
	showBookOtherFlightReminder?: Direction;
};

type SeatMapParams = {
	flights: readonly SeatMapFlight[];
	/** The route of each flight, if known. */
	routes: readonly (string | undefined)[];
	/** The names of the travellers who need a seat. */
	travelers: readonly string[];
	seats: SeatTable;
	/** The traveller and flight to start with. */
	start: SeatPlace;
	/** Called with the whole table after each tap, so that closing the screen loses nothing. */
	onChange: LiveParam<(seats: SeatTable) => void>;
};
