import type { Airport } from '../data/airports';
import { addDays } from './localTime';
import { type Leg, nonstops } from './timetable';

/** The first flight out that leaves time to change planes. */
export const nextFlight = (arrival: Leg, flights: Leg[], shortest: number, longest: number) =>
	flights
		.filter(({ takeOff }) => {
			const wait = takeOff - arrival.landing;
			return wait >= shortest && wait <= longest;
		})
		.sort((one, other) => one.takeOff - other.takeOff)[0];

/** The flights that someone could change to who lands there on this day. */
export const onTwoDays = (from: Airport, to: Airport, date: string) => [
	...nonstops(from, to, date),
	...nonstops(from, to, addDays(date, 1)),
];
