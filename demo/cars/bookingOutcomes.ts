import { namedOutcome } from '../booking/namedOutcome';

/**
 * How a booking ends, by the last name on the card or, without a card, of the driver. The panel
 * lists them.
 */
export const carBookingOutcomes = {
	Late: 'somebody else has just taken the car',
	Refused: 'the card is refused',
	Lost: 'the car is booked, but the answer gets lost',
	Slow: 'the answer takes its time',
} as const;

export const outcomeFor = (name: string) => namedOutcome(carBookingOutcomes, name);
