import { namedOutcome } from '../booking/namedOutcome';

/**
 * How a booking ends, by the last name on the card; other names get a ticket. The panel lists them.
 */
export const bookingOutcomes = {
	Pending: 'the ticket is issued later',
	Bank: 'the bank asks for a confirmation',
	Warning: 'the airline gives a warning first',
	Rise: 'the price has risen, and Economy is sold out',
	Late: 'the flight has just been sold',
	Refused: 'the card is refused',
	Silent: 'no reply for a minute',
} as const;

export type BookingOutcome = keyof typeof bookingOutcomes;

export const outcomeFor = (cardHolder: string) => namedOutcome(bookingOutcomes, cardHolder);
