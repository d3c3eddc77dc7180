import type { Trip } from '@/core/trip/Trip';

/** An end of the search: the city it starts from, or the one it goes to. */
export type Side = 'from' | 'to';

export const getAirlineCodes = (trips: readonly Trip[]) => [
	...new Set(trips.flatMap((trip) => trip.getAirlines())),
];

/** Layover airports. */
export const getCityCodes = (trips: readonly Trip[]) => [
	...new Set(trips.flatMap((trip) => trip.getLayoverAirports())),
];

export const getFromAirportsCodes = (trips: readonly Trip[]) => getInfoAirportsCodes(trips, 'from');
export const getToAirportsCodes = (trips: readonly Trip[]) => getInfoAirportsCodes(trips, 'to');

/** The airports of one side that the trips use, those that the search names first. */
export function getInfoAirportsCodes(trips: readonly Trip[], side: Side) {
	const replies = repliesOf(trips);
	const used = new Set(
		trips
			.map((trip) => airportAt(side, trip))
			.filter((code) => replies.some(({ airports }) => airports?.[code])),
	);
	const named = replies.flatMap(({ info }) => info[side].airports).filter((code) => used.has(code));
	return [...new Set([...named, ...used])];
}

/** Trips of one list usually share their reply. */
export const repliesOf = (trips: readonly Trip[]) => [
	...new Set(trips.map((trip) => trip.getResponse())),
];

const airportAt = (side: Side, trip: Trip) => {
	const leavesThere = (side === 'from') === (trip.getDepartTrip() === undefined);
	return leavesThere ? trip.getSrcAirport() : trip.getDstAirport();
};
