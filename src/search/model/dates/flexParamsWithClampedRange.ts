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
