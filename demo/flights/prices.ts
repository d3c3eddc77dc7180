import type { Airport } from '../data/airports';
import { neighborsOf, type Place, placeOf } from '../data/places';
import { seeded } from '../data/seeded';
import { number, text } from '../fields';
import type { Operation } from '../Operation';
import {
	cheapestFirst,
	cheapestWith,
	type PricedJourney,
	partyOf,
	priceFactor,
	togetherFare,
} from './fares';
import { findJourneys } from './findJourneys';
import type { Journey } from './Journey';
import { addDays } from './localTime';

export const pricesAroundDay: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const depart = text(fields.depart);
	const datesOf = (shift: number) => [addDays(depart, shift)];
	return {
		success: true,
		depart: await flexPrices([from.airports, to.airports], priceFactor(partyOf(fields)), datesOf),
	};
};

/** Prices for the days around a round trip: moving both dates together, and only the return. */
export const pricesAroundTrip: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const [depart, comeBack] = [text(fields.depart), text(fields.return)];
	const prices = (datesOf: (shift: number) => string[]) =>
		flexPrices([from.airports, to.airports], priceFactor(partyOf(fields)), datesOf);
	return {
		success: true,
		depart: await prices((shift) => [addDays(depart, shift), addDays(comeBack, shift)]),
		return: await prices((shift) => [depart, addDays(comeBack, shift)]),
	};
};

/** A trip's dates and its lowest price in cents. */
type Entry = [dates: string[], prices: (number | null)[]];

const daysEachWay = 45;

/** Prices for the days around a date, some of them missing, as from the real backend. */
export async function flexPrices(
	ends: [Airport[], Airport[]],
	factor: number,
	datesOf: (shift: number) => string[],
): Promise<Entry[]> {
	const entries: Entry[] = [];
	for (let shift = -daysEachWay; shift <= daysEachWay; shift++) {
		const dates = datesOf(shift);
		const [depart = '', comeBack = ''] = dates;
		const random = seeded('flex', ends[0][0]?.code, ends[1][0]?.code, ...dates);
		if (random.chance(0.06) || (comeBack && comeBack < depart)) continue;
		const trip = random.chance(0.03) ? undefined : await cheapestTrip(ends, depart, comeBack);
		entries.push([dates, [trip ? Math.round(trip.cost * factor) : null]]);
	}
	return entries;
}

export const predictPrice: Operation = ({ fields }) => {
	const route = [fields.from, fields.to, fields.depart, fields.return];
	return {
		success: true,
		/** Above 0, the price is expected to rise. */
		prediction: seeded('prediction', ...route).between(-1, 1),
		history: pastPrices(number(fields.cost), 30, ...route),
	};
};

/** Finds a journey by its flights, such as "AA100-BA5". */
async function findByFlights(from: Airport[], to: Airport[], date: string, flights: string) {
	// Search each pair separately: a search between whole cities returns only the best journeys.
	const pairs = from.flatMap((one) => to.map((other) => findJourneys([one], [other], date)));
	return (await Promise.all(pairs))
		.flat()
		.find(
			({ journey }) =>
				journey.legs.map(({ airline, number }) => airline + number).join('-') === flights,
		);
}

const aroundOf = async ({ airports }: Place) =>
	(await Promise.all(airports.map(neighborsOf))).flat();

export const priceHistory: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const [depart, comeBack] = [text(fields.depart), text(fields.return)];
	const [flightsThere = '', flightsBack = ''] = text(fields.flights).split(',');
	const there = await findByFlights(from.airports, to.airports, depart, flightsThere);
	// The return may use another airport of either city.
	const back =
		comeBack &&
		(await findByFlights(await aroundOf(to), await aroundOf(from), comeBack, flightsBack));
	const price = there && back ? (togetherFare(there, back) ?? there.fare + back.fare) : there?.fare;
	const lowest = await cheapestTrip([from.airports, to.airports], depart, comeBack);
	return {
		success: true,
		history: pastPrices(price ?? lowest?.cost ?? 0, 21, fields.flights, depart, comeBack),
	};
};

const day = 86_400;

/** Past prices, several a day, that lead up to today's: cents, and seconds since the epoch. */
function pastPrices(price: number, days: number, ...question: unknown[]) {
	const today = Math.floor(Date.now() / 1000 / day);
	const observations = [];
	for (let past = days; past > 0; past--) {
		const ofDay = seeded('past price', today - past, ...question);
		// Leave some days without a price.
		if (ofDay.chance(0.1)) continue;
		const drift = 1 + 0.12 * Math.sin((today - past) / 4) + ofDay.between(-0.05, 0.05);
		for (const hour of [7, 13, 20]) {
			const time = (today - past) * day + hour * 3600;
			observations.push({
				time,
				price: Math.round((price * drift * ofDay.between(0.98, 1.02)) / 100) * 100,
			});
		}
	}
	return observations;
}

interface CheapestTrip {
	departure: PricedJourney;
	/** US cents for one adult in economy, including the return if there is one. */
	cost: number;
}

/** The trip that a full search between these places would show first. */
export async function cheapestTrip(
	[from, to]: [Airport[], Airport[]],
	depart: string,
	comeBack: string,
	passes: (journey: Journey) => boolean = () => true,
): Promise<CheapestTrip | undefined> {
	const find = async (start: Airport[], end: Airport[], date: string) =>
		cheapestFirst(await findJourneys(start, end, date)).filter(({ journey }) => passes(journey));
	const departures = await find(from, to, depart);
	const [cheapest] = departures;
	if (!cheapest || !comeBack) return cheapest && { departure: cheapest, cost: cheapest.fare };

	const returns = await find(to, from, comeBack);
	const lowestReturn = returns[0]?.fare ?? 0;
	let best: CheapestTrip | undefined;
	for (const departure of departures) {
		if (best && (departure.fare + lowestReturn) * 0.9 >= best.cost) break;
		const cost = cheapestWith(departure, returns);
		if (cost && (!best || cost < best.cost)) best = { departure, cost };
	}
	return best;
}
