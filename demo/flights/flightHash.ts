import { airportsByCode } from '../data/airports';
import type { Journey } from './Journey';
import { localDate } from './localTime';
import { nonstops } from './timetable';

/**
 * What the app sends back to book a journey or to ask for its returns. It names the flights, so that a shared link or
 * a page left open still works after this server was started anew.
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
