import { namedOutcome } from '../booking/namedOutcome';

/**
 * How a booking ends, by the last name on the card or, without a card, of the driver. The panel
 * lists them.
 */
export const carBookingOutcomes = {
	Late: 'the car has just been taken',
	Refused: 'the card is refused',
	Lost: 'the car is booked, but the reply gets lost',
	Slow: 'the reply takes long',
} as const;

export const outcomeFor = (name: string) => namedOutcome(carBookingOutcomes, name);
