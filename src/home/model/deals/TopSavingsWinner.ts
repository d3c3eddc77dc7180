import { dayjs } from '@/core/dates/dayjs';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import { Passengers } from '@/core/passengers/Passengers';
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

/** A winner as sent by the backend; some of its numbers are strings. */
export type SentWinner = { readonly [member: string]: string | number | null | undefined };

/** Sorted from the latest to the earliest. */
export const readWinners = (winners: readonly (SentWinner | null)[] = []) =>
	winners.flatMap((winner) => (winner && readWinner(winner)) ?? []);

/** Undefined if amounts or airports are missing. */
function readWinner(winner: SentWinner): TopSavingsWinner | undefined {
	const [source, stop, ticketed] = ['src', 'dst_actual', 'dst'].map((end) => readStop(winner, end));
	const [cost, savings] = [Number(winner.cost), Number(winner.savings)];
	if (!source || !stop || !ticketed || Number.isNaN(cost + savings)) return undefined;
	return {
		date: String(winner.date),
		source,
		stop,
		ticketed,
		cost,
		savings,
		passengers: new Passengers(Number(winner.num_adults) || 0, Number(winner.num_children) || 0),
		miles: Number(winner.distance) || 0,
		age: Number(winner.age) || 0,
		leadTime: Number(winner.lead_time) || 0,
	};
}

function readStop(winner: SentWinner, end: string): WinnerStop | undefined {
	const [latitude, longitude] = [winner[`${end}_lat`], winner[`${end}_lng`]].map((degrees) =>
		Number.parseFloat(String(degrees)),
	);
	if (latitude === undefined || longitude === undefined || Number.isNaN(latitude + longitude)) {
		return undefined;
	}
	return { code: String(winner[end]), city: String(winner[`${end}_city`]), latitude, longitude };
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
