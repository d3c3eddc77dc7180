import { airportsByCode } from '../data/airports';
import { localDate } from './localTime';
import { type Leg, nonstops } from './timetable';

/** One way of a trip, as ticketed. */
export interface Journey {
	legs: Leg[];
	/**
	 * Number of legs flown. Fewer than all: the traveller gets off where the ticket changes planes.
	 */
	flown: number;
	/** Index of the leg where a second ticket begins; the traveller rechecks the bags there. */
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

/** Milliseconds from the first take-off to the landing of the last leg flown. */
export const durationOf = (journey: Journey) => landingOf(journey) - firstLeg(journey).takeOff;

export const keyOf = ({ legs, flown, secondTicketFrom }: Journey) =>
	[legs.map(({ airline, number }) => `${airline}${number}`).join('-'), flown, secondTicketFrom]
		.filter((part) => part !== undefined)
		.join('/');

/**
 * The id by which the app books a journey or requests its returns. It lists the flights, so shared
 * links and open pages survive a restart of this server.
 */
export function writeFlightHash({ legs, flown, secondTicketFrom }: Journey) {
	const flights = legs.map(({ airline, number, from, to, takeOff }) =>
		[from.code, to.code, localDate(takeOff, from.timeZone), airline, number].join('.'),
	);
	return [flights.join('_'), flown, secondTicketFrom ?? ''].join('*');
}

export async function readFlightHash(hash: string): Promise<Journey | undefined> {
	const byCode = await airportsByCode();
	const [flights = '', flown, secondTicketFrom] = hash.split('*');
	const legs = flights.split('_').map((flight) => {
		const [from, to, date = '', airline, number] = flight.split('.');
		const [start, end] = [byCode.get(from ?? ''), byCode.get(to ?? '')];
		if (!start || !end || Number.isNaN(Date.parse(date))) return undefined;
		return nonstops(start, end, date).find(
			(leg) => leg.airline === airline && leg.number === Number(number),
		);
	});
	const known = legs.filter((leg) => leg !== undefined);
	if (known.length < legs.length) return undefined;
	return {
		legs: known,
		flown: Number(flown) || known.length,
		...(secondTicketFrom && { secondTicketFrom: Number(secondTicketFrom) }),
	};
}
