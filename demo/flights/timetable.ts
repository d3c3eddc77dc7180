import { type Airline, airlines } from '../data/airlines';
import { type Airport, distance } from '../data/airports';
import { remembered, seeded } from '../data/seeded';
import { addDays, instantAt, minute } from './localTime';

/** A nonstop flight; times are milliseconds since the epoch. */
export interface Leg {
	airline: string;
	number: number;
	from: Airport;
	to: Airport;
	takeOff: number;
	landing: number;
}

/** The probability that an airline flies from its hub to an airport, by the airport's rank. */
const likelihoods: [rank: number, likelihood: number][] = [
	[60, 0.85],
	[150, 0.6],
	[254, 0.45],
	[1000, 0.22],
	[2000, 0.1],
];

function likelihoodOf({ rank }: Airport, kilometres: number, isDomestic: boolean) {
	const [, bySize] = likelihoods.find(([limit]) => rank <= limit) ?? [0, 0.1];
	if (kilometres > 5000) return rank < 60 ? bySize : rank < 254 ? bySize * 0.35 : 0.01;
	return Math.min(0.95, bySize * (isDomestic ? 1.7 : 0.8));
}

function serves(code: string, airline: Airline, one: Airport, other: Airport, kilometres: number) {
	const away = airline.hubs.includes(one.code) ? other : one;
	if (kilometres < 150 || kilometres > airline.reach) return false;
	const pair = [one.code, other.code].sort();
	const likelihood = likelihoodOf(away, kilometres, one.countryCode === other.countryCode);
	return seeded('serves', code, ...pair).chance(likelihood);
}

/** The airlines with nonstop flights between two airports, one of which must be their hub. */
export const airlinesBetween = remembered(
	(one: Airport, other: Airport) => one.code + other.code,
	(one, other) => {
		const kilometres = distance(one, other);
		return Object.entries(airlines)
			.filter(([, { hubs }]) => hubs.includes(one.code) || hubs.includes(other.code))
			.filter(([code, airline]) => serves(code, airline, one, other, kilometres))
			.map(([code]) => code);
	},
);

/** Includes the west wind: New York to London is quicker than back. */
function minutesInTheAir(from: Airport, to: Airport) {
	const kilometres = distance(from, to);
	const eastward = Math.sin(((to.longitude - from.longitude) * Math.PI) / 180);
	const wind = kilometres > 1500 ? 1 - 0.07 * eastward : 1;
	return Math.round((34 + (kilometres / 14.2) * wind) / 5) * 5;
}

/**
 * An airline's flights on one day. Numbers and times are the same every day, but some flights don't
 * run daily.
 */
function flightsOf(airline: string, from: Airport, to: Airport, date: string): Leg[] {
	const random = seeded('timetable', airline, from.code, to.code);
	const inTheAir = minutesInTheAir(from, to);
	const isBusy = from.rank < 60 && to.rank < 60;
	const flightsPerDay = random.whole(1, inTheAir > 420 ? 2 : isBusy ? 6 : 3);
	const firstNumber = random.whole(1, 1400) * 2 + (from.code < to.code ? 0 : 1);
	return Array.from({ length: flightsPerDay }, (_, index) => {
		const spread = 960 / flightsPerDay;
		const minutes = 360 + Math.round((spread * (index + random.next())) / 5) * 5;
		const takeOff = instantAt(date, minutes, from.timeZone);
		const landing = takeOff + inTheAir * minute;
		return { airline, number: firstNumber + index * 2, from, to, takeOff, landing };
	}).filter(({ number }) => !seeded('no flight', airline, number, date).chance(0.08));
}

export const nonstops = remembered(
	(from: Airport, to: Airport, date: string) => from.code + to.code + date,
	(from, to, date) =>
		airlinesBetween(from, to).flatMap((airline) => flightsOf(airline, from, to, date)),
);

/** The first flight that leaves enough time to change planes. */
export const nextFlight = (arrival: Leg, flights: Leg[], shortest: number, longest: number) =>
	flights
		.filter(({ takeOff }) => {
			const wait = takeOff - arrival.landing;
			return wait >= shortest && wait <= longest;
		})
		.sort((one, other) => one.takeOff - other.takeOff)[0];

/** The flights of this day and the next, for connections after midnight. */
export const onTwoDays = (from: Airport, to: Airport, date: string) => [
	...nonstops(from, to, date),
	...nonstops(from, to, addDays(date, 1)),
];
