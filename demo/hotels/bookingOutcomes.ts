import { namedOutcome } from '../booking/namedOutcome';

/** How a booking ends, by the last name on the card; any other name gets the room. The panel lists them. */
export const hotelBookingOutcomes = {
	Late: 'the room has just been taken',
	Unsure: 'nobody can tell the price any more',
	Refused: 'the card is refused',
	Lost: 'the room is booked, but the answer gets lost',
	Slow: 'the answer takes its time',
} as const;

export const outcomeFor = (cardHolder: string) => namedOutcome(hotelBookingOutcomes, cardHolder);
