import type { Airport } from '../data/airports';
import { placeOf } from '../data/places';
import { text } from '../fields';
import { cheapestTrip } from '../flights/cheapestTrip';
import { findJourneys } from '../flights/findJourneys';
import { pastPrices } from '../flights/pastPrices';
import { togetherFare } from '../flights/roundTrips';
import type { Operation } from '../Operation';

/** The journey whose flights read "AA100-BA5". */
async function findByFlights(from: Airport[], to: Airport[], date: string, flights: string) {
	const journeys = await findJourneys(from, to, date);
	return journeys.find(
		({ journey }) =>
			journey.legs.map(({ airline, number }) => airline + number).join('-') === flights,
	);
}

export const GET: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const [depart, comeBack] = [text(fields.depart), text(fields.return)];
	const [flightsThere = '', flightsBack = ''] = text(fields.flights).split(',');
	const there = await findByFlights(from.airports, to.airports, depart, flightsThere);
	const back = comeBack && (await findByFlights(to.airports, from.airports, comeBack, flightsBack));
	const price = there && back ? (togetherFare(there, back) ?? there.fare + back.fare) : there?.fare;
	const lowest = await cheapestTrip([from.airports, to.airports], depart, comeBack);
	return {
		success: true,
		history: pastPrices(price ?? lowest?.cost ?? 0, 21, fields.flights, depart, comeBack),
	};
};
