import type { Airport } from '../data/airports';
import { remembered } from '../data/remembered';
import { isOnTheWay, withOneStop, withTwoStops } from './connections';
import { endingEarly } from './endingEarly';
import { fareOf } from './fares';
import { hubs } from './hubs';
import { durationOf, isHiddenCity, type Journey } from './Journey';
import { hour } from './localTime';
import { nonstops } from './timetable';

async function between(from: Airport, to: Airport, date: string): Promise<Journey[]> {
	const all = (await hubs()).filter((hub) => hub !== from && hub !== to);
	const direct = nonstops(from, to, date).map((leg): Journey => ({ legs: [leg], flown: 1 }));
	const connecting = all
		.filter((hub) => isOnTheWay(from, hub, to))
		.flatMap((hub) => withOneStop(from, hub, to, date));
	const journeys = [...direct, ...connecting];
	return [...journeys, ...journeys.flatMap((journey) => endingEarly(journey, all))];
}

export interface PricedJourney {
	journey: Journey;
	/** US cents for one adult in economy. */
	fare: number;
	/** What the same flights cost on a ticket that ends where the traveller does, less this fare. */
	saving: number;
}

export function priced(journey: Journey): PricedJourney {
	const fare = fareOf(journey);
	const ordinary = { ...journey, legs: journey.legs.slice(0, journey.flown) };
	return { journey, fare, saving: isHiddenCity(journey) ? fareOf(ordinary) - fare : 0 };
}

const mostShown = 250;

/** A country has hundreds of airports; nearly everyone flies to the first few. */
const mostSearched = 6;

async function find(from: Airport[], to: Airport[], date: string) {
	const pairs = from
		.slice(0, mostSearched)
		.flatMap((one) => to.slice(0, mostSearched).map((other) => ({ one, other })));
	const search = async (ways: typeof between) =>
		(await Promise.all(pairs.map(({ one, other }) => ways(one, other, date)))).flat();
	const quick = await search(between);
	const all = quick.length > 5 ? quick : [...quick, ...(await search(withTwoStops))];
	// An hour on the way is worth 30 dollars: nobody wants the cheapest fare with a night at an airport.
	const cost = ({ journey, fare }: PricedJourney) => fare + (durationOf(journey) / hour) * 3000;
	return all
		.map(priced)
		.sort((one, other) => cost(one) - cost(other))
		.slice(0, mostShown);
}

const codesOf = (airports: Airport[]) => airports.map(({ code }) => code).join();

/** All ways from one of these airports to one of those on a day, the best first. */
export const findJourneys = remembered(
	(from: Airport[], to: Airport[], date: string) => [codesOf(from), codesOf(to), date].join('/'),
	find,
);
