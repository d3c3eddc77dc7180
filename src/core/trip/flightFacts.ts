import { warnInDevelopment } from '@/core/errors';
import type { FlightRecord, FlightSegment } from './FlightSearchResponse';

/** Compares instants, so that two airports in different zones count right. */
export function secondsBetweenTimes(from: string, to: string) {
	const seconds = (Date.parse(to) - Date.parse(from)) / 1000;
	return Number.isFinite(seconds) ? seconds : 0;
}

/** Minutes between two moments of a journey. */
export const getDurationFromDates = (from: string, to: string) =>
	secondsBetweenTimes(from, to) / 60;

/** 330 minutes read "5h30m", 45 "45m", 60 "1h" and 0 nothing. */
export function durationLabel(minutes: number) {
	const whole = Math.round(minutes);
	const hours = Math.floor(whole / 60);
	const rest = whole % 60;
	return (hours > 0 ? `${hours}h` : '') + (rest > 0 ? `${rest}m` : '');
}

/** The time between two moments of a journey, as "1h30m". */
export const getDurationLabel = (from: string, to: string) =>
	durationLabel(getDurationFromDates(from, to));

const AIRPORTS_BY_CITY = {
	NYC: ['JFK', 'EWR', 'LGA'],
	CHI: ['ORD', 'MDW'],
	WAS: ['IAD', 'DCA', 'BWI'],
	MIL: ['LIN', 'MXP', 'BGY'],
	YTO: ['YTZ', 'YYZ'],
	PAR: ['ORY', 'CDG'],
	TYO: ['NRT', 'HND'],
	LON: ['LGW', 'LCY', 'LTN', 'LHR', 'STN'],
};

const cityByAirport = new Map(
	Object.entries(AIRPORTS_BY_CITY).flatMap(([city, airports]) =>
		airports.map((airport) => [airport, city]),
	),
);

/** Airports of one big city count as one place: a return may land at another of them. */
export const compressIata = (code: string) => cityByAirport.get(code) ?? code;

const COMMON_WORDS = /air\s*lines|airline\s*|airways|international|group|cargo|transport|\(\w+\)/gi;

/** "Delta Air Lines" reads "Delta"; a name made only of such words stays whole. */
export function shortAirlineName(name: string) {
	const short = name.replace(COMMON_WORDS, '').replace(/\s\s/g, ' ').trim();
	return short || name;
}

/** The saving in US cents that a meta hash carries: its second field is JSON, the rest is opaque. */
export function hiddenCitySaving(metaHash: string) {
	const field = metaHash.split('|')[1];
	if (!field) return undefined;
	try {
		const saving: unknown = JSON.parse(field)?.savings?.[2];
		return typeof saving === 'number' ? saving : undefined;
	} catch (error) {
		warnInDevelopment(`Incorrect format of metaDataString: ${error}`);
		return undefined;
	}
}

/** What lists, filters and sorting ask a flight over and over, worked out in one pass. */
export interface FlightFacts {
	/** "AA100-BA5" over all ticketed segments. */
	code: string;
	/** Over the flown ones, with "~" when the ticket goes further. */
	shortCode: string;
	airlines: string[];
	layoverAirports: string[];
	flightDurations: number[];
	layoverDurations: number[];
	layoverDuration: number;
	/** First take-off to the landing of the last ticketed segment. */
	actualDuration: number;
	takeOffMinutes: number;
	landingMinutes: number;
}

export function flightFacts({ segments, count, duration }: FlightRecord): FlightFacts {
	const flown = segments.slice(0, count);
	const first = segments[0];
	const lastFlown = flown.at(-1);
	const last = segments.at(-1);
	const secondsInTheAir = flown.reduce((sum, segment) => sum + segment.duration, 0);

	return {
		code: segments.map(codeOf).join('-'),
		shortCode: flown.map(codeOf).join('-') + (flown.length < segments.length ? '~' : ''),
		airlines: unique(segments.map((segment) => segment.airline)),
		layoverAirports: unique(flown.slice(0, -1).map((segment) => segment.arrival.airport)),
		flightDurations: flown.map((segment) => segment.duration).filter((seconds) => seconds > 0),
		layoverDurations: flown.slice(1).map((segment, index) => {
			const previous = flown[index];
			return previous ? secondsBetweenTimes(previous.arrival.time, segment.departure.time) : 0;
		}),
		layoverDuration: (duration ?? 0) - secondsInTheAir,
		actualDuration:
			first && last ? secondsBetweenTimes(first.departure.time, last.arrival.time) : 0,
		takeOffMinutes: first ? clockMinutes(first.departure.time) : 0,
		landingMinutes: lastFlown ? clockMinutes(lastFlown.arrival.time) : 0,
	};
}

/** Minutes after midnight on the airport's own clock, from a time as the backend writes it. */
const clockMinutes = (time: string) => Number(time.slice(11, 13)) * 60 + Number(time.slice(14, 16));

const codeOf = ({ airline, flight_number }: FlightSegment) => `${airline}${flight_number}`;

const unique = (codes: string[]) => (codes.length > 1 ? [...new Set(codes)] : codes);
