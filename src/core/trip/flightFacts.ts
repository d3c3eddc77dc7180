import { secondsBetweenTimes } from './durations';
import type { FlightRecord, FlightSegment } from './FlightSearchResponse';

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
