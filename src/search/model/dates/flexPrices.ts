import { unionBy } from '@/core/collections';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { DateSelection } from './DateSelection';

/** Whose prices the date picker shows: from and to an airport's code or a place's slug. */
export type FlexSearch = { from: string; to: string; passengers?: PassengerCounts };

/** Asks for the prices of the days around these dates. */
export type FlexRequestParams = Pick<FlexSearch, 'from' | 'to'> & {
	depart: string;
	return?: string;
} & Partial<ReturnType<typeof Passengers.queryParams>>;

/** From today; the backend knows no later prices. */
const DAYS_AHEAD = 329;

/**
 * Asks for the prices around a day: of flights on it, of trips that begin on it and are as long as the
 * chosen one, or of returns on it. Days out of the backend's reach give way to the nearest ones within.
 */
export function flexParamsWithClampedRange(
	day: string,
	{ type, fromDate, toDate }: DateSelection,
	{ from, to, passengers }: FlexSearch,
	now = Date.now(),
): FlexRequestParams {
	// Where it is still yesterday, yesterday's flights are on sale.
	const first = DateAddingDays(now, -1);
	const last = DateAddingDays(now, DAYS_AHEAD);
	const query = { from, to, ...(passengers && Passengers.queryParams(passengers)) };

	if (type === DatePickerSelectionType.ONE_WAY) {
		return { ...query, depart: within(day, first, last) };
	}
	if (!toDate) {
		const depart = within(fromDate, first, last);
		return { ...query, depart, return: within(day, depart, last) };
	}
	const length = DateFormatter.daysBetween(fromDate, toDate);
	const depart = within(day, first, DateAddingDays(last, -length));
	return { ...query, depart, return: DateAddingDays(depart, length) };
}

const within = (date: string, first: string, last: string) =>
	date < first ? first : date > last ? last : date;

/** Departure and, for round trips, return; then the price in US cents, null when nothing is known. */
type FlexEntry = [dates: string[], prices: (number | null)[]];

export type FlexReply = {
	/** Both dates moved together. */
	depart?: FlexEntry[];
	/** The same departure with other returns. */
	return?: FlexEntry[];
};

/** The prices of a reply, without the entries that hold none and the days that can't be chosen any more. */
export function processData(
	reply: FlexReply,
	useReturns: boolean,
	today: string,
): FlexChartPoint[] {
	const entries = (useReturns ? reply.return : reply.depart) ?? [];
	return entries.flatMap((entry) => {
		if (!Array.isArray(entry) || entry.length !== 2) return [];
		const [[departureDate, returnDate] = [], [cents] = []] = entry;
		if (!departureDate || departureDate < today || typeof cents !== 'number') return [];
		return [{ departureDate, returnDate: returnDate ?? null, price: Math.floor(cents / 100) }];
	});
}

export type FlexChartPoint = {
	departureDate: string;
	returnDate: string | null;
	/** Whole US dollars. */
	price: number;
};

/** While a return is being chosen, points stand for returns. */
const keyDate = ({ departureDate, returnDate }: FlexChartPoint, useReturns: boolean) =>
	useReturns ? returnDate : departureDate;

/** Dates without a time are read in UTC: no day is longer than another. */
export const timeOf = (point: FlexChartPoint, useReturns: boolean) =>
	Date.parse(keyDate(point, useReturns) ?? '');

export type DaySpan = { first: string; last: string };

/** The days that a reply speaks for: those between its prices, and the one that it was asked for. */
export function answeredDays(
	points: readonly FlexChartPoint[],
	useReturns: boolean,
	wanted: string,
): DaySpan {
	const days = [wanted, ...points.map((point) => keyDate(point, useReturns) ?? wanted)].sort();
	return { first: days[0] ?? wanted, last: days.at(-1) ?? wanted };
}

export const includes =
	(day: string) =>
	({ first, last }: DaySpan) =>
		first <= day && day <= last;

/** By date, one price each: what stands there already stays. */
export function mergePoints(
	known: readonly FlexChartPoint[],
	added: readonly FlexChartPoint[],
	useReturns: boolean,
): readonly FlexChartPoint[] {
	const dateOf = (point: FlexChartPoint) => keyDate(point, useReturns) ?? '';
	const merged = unionBy(known, added, dateOf);
	if (merged.length === known.length) return known;
	return merged.sort((one, other) => (dateOf(one) < dateOf(other) ? -1 : 1));
}

type DayPrice = {
	/** Whole US dollars. */
	price: number;
	/** Among the cheapest fifth. */
	isLow: boolean;
};

export type DayPrices = Readonly<Record<string, DayPrice>>;

/** What the calendar writes below its days. */
export function getPrices(points: readonly FlexChartPoint[], useReturns: boolean): DayPrices {
	const sorted = points.map(({ price }) => price).sort((one, other) => one - other);
	const highestLow = sorted[Math.floor(sorted.length / 5)] ?? 0;
	return Object.fromEntries(
		points.map((point) => [
			keyDate(point, useReturns),
			{ price: point.price, isLow: point.price <= highestLow },
		]),
	);
}
