import { namedOutcome } from '../booking/namedOutcome';

/**
 * How a booking ends, by the last name on the card; other names get the room. The panel lists them.
 */
export const hotelBookingOutcomes = {
	Late: 'the room has just been taken',
	Unsure: 'nobody can tell the price any more',
	Refused: 'the card is refused',
	Lost: 'the room is booked, but the answer gets lost',
	Slow: 'the answer takes its time',
} as const;

/** Promo codes for everyone, listed in the panel. */
export const hotelPromoCodes = {
	SAVE30: 'takes 30 dollars off',
	STAY10: 'takes a tenth off; a booked flight brings it',
	GIFT500: 'is worth more than many a room',
	HELLO: 'is taken, and changes nothing',
} as const;

export const outcomeFor = (cardHolder: string) => namedOutcome(hotelBookingOutcomes, cardHolder);
