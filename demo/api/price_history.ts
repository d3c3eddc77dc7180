/*
 * Gives 21 past prices for a trip, built around its present price. That price comes from the exact
 * flights the app names, or from the cheapest trip if they aren't found.
 */
import type { Airport } from '../data/airports';
import { neighborsOf, type Place, placeOf } from '../data/places';
import { text } from '../fields';
import { cheapestTrip } from '../flights/cheapestTrip';
import { findJourneys } from '../flights/findJourneys';
import { pastPrices } from '../flights/pastPrices';
import { togetherFare } from '../flights/roundTrips';
import type { Operation } from '../Operation';

/** The journey whose flights read "AA100-BA5". */
async function findByFlights(from: Airport[], to: Airport[], date: string, flights: string) {
	// One by one: of all that goes between two cities only the best is found.
	const pairs = from.flatMap((one) => to.map((other) => findJourneys([one], [other], date)));
	// The searches run at the same time: 2 airports there and 3 here make 6. Flight numbers must
	// match in full and in order.
	return (await Promise.all(pairs))
		.flat()
		.find(
			({ journey }) =>
				journey.legs.map(({ airline, number }) => airline + number).join('-') === flights,
		);
}

/**
 * One flat list of the neighbors of all the place's airports.
 */
const aroundOf = async ({ airports }: Place) =>
	(await Promise.all(airports.map(neighborsOf))).flat();

export const GET: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const [depart, comeBack] = [text(fields.depart), text(fields.return)];
	// The two ways are split by a comma: "AA100-BA5,BA6" has two flights there and one back. The
	// defaults cover a missing part.
	const [flightsThere = '', flightsBack = ''] = text(fields.flights).split(',');
	const there = await findByFlights(from.airports, to.airports, depart, flightsThere);
	// The way back may use another airport of either city.
	const back =
		comeBack &&
		(await findByFlights(await aroundOf(to), await aroundOf(from), comeBack, flightsBack));
	// A round trip takes the joint fare if there is one, otherwise the sum of both: 200 and 150
	// make 350.
	const price = there && back ? (togetherFare(there, back) ?? there.fare + back.fare) : there?.fare;
	// Only counts when the flights gave no price; with neither, the history is built on 0.
	const lowest = await cheapestTrip([from.airports, to.airports], depart, comeBack);
	return {
		success: true,
		history: pastPrices(price ?? lowest?.cost ?? 0, 21, fields.flights, depart, comeBack),
	};
};
