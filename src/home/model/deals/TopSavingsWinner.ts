import { fieldsOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';
import { dayjs } from '@/core/dates/dayjs';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import { unslugify } from '@/core/text/slugs';
import { isPlaceCode } from './FlightDeal';

/** An airport on the winner's route. */
export interface WinnerStop {
	code: string;
	city: string;
	latitude: number;
	longitude: number;
}

/** The traveller who saved the most on one day. */
export interface TopSavingsWinner {
	date: string;
	source: WinnerStop;
	/** Where the traveller got off, and where the ticket ended. */
	stop: WinnerStop;
	ticketed: WinnerStop;
	/** US dollars, as `savings`. */
	cost: number;
	savings: number;
	passengers: PassengerCounts;
	miles: number;
	age: number;
	/** Days from the booking to the flight. */
	leadTime: number;
}

/** Sorted from the latest to the earliest. */
export const readWinners = (sent: unknown) =>
	listOf(sent).flatMap((winner) => readWinner(fieldsOf(winner)) ?? []);

type Sent = ReturnType<typeof fieldsOf>;

/** Undefined if the day, an amount or an airport is missing. */
function readWinner(winner: Sent): TopSavingsWinner | undefined {
	const [source, stop, ticketed] = ['src', 'dst_actual', 'dst'].map((end) => readStop(winner, end));
	const [date, cost, savings] = [
		textOf(winner.date),
		numberOf(winner.cost),
		numberOf(winner.savings),
	];
	if (!date || !source || !stop || !ticketed || cost === undefined || savings === undefined) {
		return undefined;
	}
	return {
		date,
		source,
		stop,
		ticketed,
		cost,
		savings,
		// A plain record: the request cache recognises equal replies only by plain records.
		passengers: {
			adults: numberOf(winner.num_adults) ?? 0,
			children: numberOf(winner.num_children) ?? 0,
			infantsLap: 0,
			infantsSeat: 0,
		},
		miles: numberOf(winner.distance) ?? 0,
		age: numberOf(winner.age) ?? 0,
		leadTime: numberOf(winner.lead_time) ?? 0,
	};
}

function readStop(winner: Sent, end: string): WinnerStop | undefined {
	const [code, city] = [textOf(winner[end]), textOf(winner[`${end}_city`])];
	const [latitude, longitude] = [numberOf(winner[`${end}_lat`]), numberOf(winner[`${end}_lng`])];
	return code && city && latitude !== undefined && longitude !== undefined
		? { code, city, latitude, longitude }
		: undefined;
}

/** The saving as a percentage of the usual price. */
export function percentSaved({ cost, savings }: TopSavingsWinner): number {
	const usual = cost + savings;
	return usual > 0 ? Math.round((savings / usual) * 100) : 0;
}

const day = 24 * 60 * 60_000;

/**
 * Milliseconds until the winners are out of date. A new one is published each midnight UTC, plus
 * five minutes to determine it.
 */
export const getStaleTimeUntilNextUTCDay = (readAt = Date.now()) =>
	day - (readAt % day) + 5 * 60_000;

/** The name of a requested place within a sentence. */
export const placeName = (place: string) => (isPlaceCode(place) ? place : unslugify(place));

/** The latest day that can have a winner. */
export const yesterday = () => dayjs().subtract(1, 'day').format('YYYY-MM-DD');
