import { numberOf } from '@/core/backend/sentValues';
import { warnInDevelopment } from '@/core/errors';
import type { FlightRecord, FlightSegment } from './FlightSearchResponse';

/** Respects the time zones of both airports. */
export function secondsBetweenTimes(from: string, to: string) {
	const seconds = (Date.parse(to) - Date.parse(from)) / 1000;
	return Number.isFinite(seconds) ? seconds : 0;
}

/** Flight time of a segment; follows from its times if the reply lacks it. */
export const secondsInFlight = ({ duration, departure, arrival }: FlightSegment) =>
	numberOf(duration) ?? secondsBetweenTimes(departure.time, arrival.time);

/** Minutes between two times. */
export const getDurationFromDates = (from: string, to: string) =>
	secondsBetweenTimes(from, to) / 60;

/** Formats 330 minutes as "5h30m", 45 as "45m", 60 as "1h" and 0 as "". */
export function durationLabel(minutes: number) {
	const whole = Math.round(minutes);
	const hours = Math.floor(whole / 60);
	const rest = whole % 60;
	return (hours > 0 ? `${hours}h` : '') + (rest > 0 ? `${rest}m` : '');
}

/** Time between two times as "1h30m". */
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

/** The city of an airport, if it has several: a return may land at another airport of the city. */
export const compressIata = (code: string) => cityByAirport.get(code) ?? code;

const COMMON_WORDS = /air\s*lines|airline\s*|airways|international|group|cargo|transport|\(\w+\)/gi;

/**
 * Shortens "Delta Air Lines" to "Delta". A name that consists only of common words stays as it is.
 */
export function shortAirlineName(name: string) {
	const short = name.replace(COMMON_WORDS, '').replace(/\s\s/g, ' ').trim();
	return short || name;
}

/** The saving in US cents from a meta hash. Its second field is JSON, the rest is opaque. */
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

/** Values that lists, filters and sorting read repeatedly, computed once per flight. */
export interface FlightFacts {
	/** All ticketed segments: "AA100-BA5". */
	code: string;
	/** The segments that the traveller flies, with "~" if the ticket continues. */
	shortCode: string;
	airlines: string[];
	layoverAirports: string[];
	flightDurations: number[];
	layoverDurations: number[];
	layoverDuration: number;
	/** From the first take-off to the landing of the last ticketed segment. */
	actualDuration: number;
	takeOffMinutes: number;
	landingMinutes: number;
}

export function flightFacts({ segments, count, duration }: FlightRecord): FlightFacts {
	const flown = segments.slice(0, count);
	const first = segments[0];
	const lastFlown = flown.at(-1);
	const last = segments.at(-1);
	const flightDurations = flown.map(secondsInFlight);
	const secondsInTheAir = flightDurations.reduce((sum, seconds) => sum + seconds, 0);

	return {
		code: segments.map(codeOf).join('-'),
		shortCode: flown.map(codeOf).join('-') + (flown.length < segments.length ? '~' : ''),
		airlines: unique(segments.map((segment) => segment.airline)),
		layoverAirports: unique(flown.slice(0, -1).map((segment) => segment.arrival.airport)),
		flightDurations: flightDurations.filter((seconds) => seconds > 0),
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

/** Local time at the airport in minutes after midnight, from a time as the backend writes it. */
const clockMinutes = (time: string) => Number(time.slice(11, 13)) * 60 + Number(time.slice(14, 16));

const codeOf = ({ airline, flight_number }: FlightSegment) => `${airline}${flight_number}`;

const unique = (codes: string[]) => (codes.length > 1 ? [...new Set(codes)] : codes);
