import type { AirlineBookingInfo } from '../../model/FlightBookDetails';

type Props = {
	airline: AirlineBookingInfo;
	/** How many steps the checkout has. */
	steps: number;
};

/** The terms of the airline, and whom to ask. */
export function Notes(_: Props) {
	return null;
}
