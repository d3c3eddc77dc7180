import { listOf, numberOf, textOf } from '@/core/backend/sentValues';
import { unionBy } from '@/core/collections';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { DateSelection } from './DateSelection';

/**
 * The route and party for the prices in the date picker. `from` and `to` are airport codes or place
 * slugs.
 */
export type FlexSearch = { from: string; to: string; passengers?: PassengerCounts };

/** Query for the prices of the days around these dates. */
export type FlexRequestParams = Pick<FlexSearch, 'from' | 'to'> & {
	depart: string;
	return?: string;
} & Partial<ReturnType<typeof Passengers.queryParams>>;

/** From today; the backend has no prices further ahead. */
const DAYS_AHEAD = 329;

/**
 * Query for the prices around a day: one-way flights on it, trips that start on it and last as long
 * as the chosen one, or returns on it. Days beyond the backend's limits are moved to the nearest
 * valid ones.
 */
export function flexParamsWithClampedRange(
	day: string,
	{ type, fromDate, toDate }: DateSelection,
	{ from, to, passengers }: FlexSearch,
	now = Date.now(),
): FlexRequestParams {
	// Yesterday is valid, too: it is still today in some time zones.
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

/** Departure and, for round trips, return; then the price in US cents, null when unknown. */
type FlexEntry = [dates: string[], prices: (number | null)[]];

export type FlexReply = {
	/** Prices with both dates moved together. */
	depart?: FlexEntry[];
	/** Prices for the same departure with other returns. */
	return?: FlexEntry[];
};

/**
 * The points of a reply, without entries that have no price, a date in the past or, among returns,
 * no return date.
 */
export function processData(
	reply: FlexReply,
	useReturns: boolean,
	today: string,
): FlexChartPoint[] {
	return listOf(useReturns ? reply.return : reply.depart).flatMap((entry) => {
		const [dates, prices] = listOf(entry);
		const [departureDate, returnDate = null] = listOf(dates).map(textOf);
		const cents = numberOf(listOf(prices)[0]);
		if (!departureDate || departureDate < today || cents === undefined) return [];
		if (useReturns && !returnDate) return [];
		return [{ departureDate, returnDate, price: Math.floor(cents / 100) }];
	});
}

export type FlexChartPoint = {
	departureDate: string;
	returnDate: string | null;
	/** Whole US dollars. */
	price: number;
};

/**
 * The date that a price belongs to: the return while the user chooses it, otherwise the departure.
 */
const keyDate = ({ departureDate, returnDate }: FlexChartPoint, useReturns: boolean) =>
	useReturns ? returnDate : departureDate;

/** Dates without a time are parsed as UTC, where all days have the same length. */
export const timeOf = (point: FlexChartPoint, useReturns: boolean) =>
	Date.parse(keyDate(point, useReturns) ?? '');

export type DaySpan = { first: string; last: string };

/** The days covered by a reply: those between its prices, and the requested one. */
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

/** Merges by date, one price each; known prices win. */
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
	/** Whether it is among the cheapest fifth. */
	isLow: boolean;
};

export type DayPrices = Readonly<Record<string, DayPrice>>;

/** The prices that the calendar shows below its days. */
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
