import { namedOutcome } from '../booking/namedOutcome';

/**
 * How a booking ends, by the last name on the card; other names get the room. The panel lists them.
 */
export const hotelBookingOutcomes = {
	Late: 'the room has just been taken',
	Unsure: 'the price is no longer known',
	Refused: 'the card is refused',
	Lost: 'the room is booked, but the reply gets lost',
	Slow: 'the reply takes long',
} as const;

/** Promo codes for everyone, listed in the panel. */
export const hotelPromoCodes = {
	SAVE30: 'takes 30 dollars off',
	STAY10: 'takes 10 percent off; comes with a booked flight',
	GIFT500: 'takes 500 dollars off, more than some rooms cost',
	HELLO: 'is accepted, but takes nothing off',
} as const;

export const outcomeFor = (cardHolder: string) => namedOutcome(hotelBookingOutcomes, cardHolder);
