import type { Leg } from './timetable';

/** One way from a start to a destination, as it is ticketed. */
export interface Journey {
	legs: Leg[];
	/** How many of the legs are flown. Fewer than all: the destination is where the ticket only changes planes. */
	flown: number;
	/** With this leg a second ticket begins, and the traveller carries the bags there. */
	secondTicketFrom?: number;
}

export const firstLeg = ({ legs }: Journey): Leg => {
	const [first] = legs;
	if (!first) throw new Error('A journey without flights');
	return first;
};

export const lastFlownLeg = (journey: Journey): Leg =>
	journey.legs[journey.flown - 1] ?? firstLeg(journey);

export const isHiddenCity = ({ legs, flown }: Journey) => flown < legs.length;

export const landingOf = (journey: Journey) => lastFlownLeg(journey).landing;

/** Milliseconds from the first take-off to the last flown landing. */
export const durationOf = (journey: Journey) => landingOf(journey) - firstLeg(journey).takeOff;

export const keyOf = ({ legs, flown, secondTicketFrom }: Journey) =>
	[legs.map(({ airline, number }) => `${airline}${number}`).join('-'), flown, secondTicketFrom]
		.filter((part) => part !== undefined)
		.join('/');
