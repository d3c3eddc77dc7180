import { dayjs } from '@/core/dates/dayjs';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import { Passengers } from '@/core/passengers/Passengers';
import { unslugify } from '@/core/text/slugs';
import { isPlaceCode } from './FlightDeal';

/** A place on a winner's route. */
export interface WinnerStop {
	code: string;
	city: string;
	/** Degrees. */
	latitude: number;
	longitude: number;
}

/** Who saved the most on one day. */
export interface TopSavingsWinner {
	date: string;
	source: WinnerStop;
	/** Where the traveller got off, and where the ticket went on to. */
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

/** A winner as the backend sends it; some of its numbers come as text. */
export type SentWinner = { readonly [member: string]: string | number | null | undefined };

/** The latest first. */
export const readWinners = (winners: readonly (SentWinner | null)[] = []) =>
	winners.flatMap((winner) => (winner && readWinner(winner)) ?? []);

/** A winner whose amounts or places are missing can't be shown. */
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

/** Of what the flight would have cost. */
export function percentSaved({ cost, savings }: TopSavingsWinner): number {
	const usual = cost + savings;
	return usual > 0 ? Math.round((savings / usual) * 100) : 0;
}

const day = 24 * 60 * 60_000;

/** Milliseconds for which winners that were read then are the latest: each midnight in UTC has a new one, with five minutes to find it. */
export const getStaleTimeUntilNextUTCDay = (readAt = Date.now()) =>
	day - (readAt % day) + 5 * 60_000;

/** How a place that was asked for reads in a sentence. */
export const placeName = (place: string) => (isPlaceCode(place) ? place : unslugify(place));

/** The latest winner there can be. */
export const yesterday = () => dayjs().subtract(1, 'day').format('YYYY-MM-DD');
