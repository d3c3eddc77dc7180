import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { PickedDates } from '../../routes';

/** What is chosen so far. Dates are "YYYY-MM-DD", "" before there is one. */
export type DateSelection = {
	fromDate: string;
	toDate?: string;
	type: DatePickerSelectionType;
};

/** The dates after a tap on a day: the ends of a range may be tapped in either order. */
export function chooseDay(
	day: string,
	{ fromDate, toDate, type }: DateSelection,
	isSameDayAllowed: boolean,
): PickedDates {
	const isSecondEnd = type === DatePickerSelectionType.ROUND_TRIP && fromDate && !toDate;
	if (!isSecondEnd || (day === fromDate && !isSameDayAllowed)) return { fromDate: day };
	return day < fromDate ? { fromDate: day, toDate: fromDate } : { fromDate, toDate: day };
}

/** How a day stands in the chosen range; "double" starts and ends it. */
type DaySelectionType = 'none' | 'single' | 'double' | 'left' | 'middle' | 'right';

export function getDaySelectionType(
	day: string,
	{ fromDate, toDate }: Pick<DateSelection, 'fromDate' | 'toDate'>,
): DaySelectionType {
	if (!toDate) return day === fromDate ? 'single' : 'none';
	if (day < fromDate || day > toDate) return 'none';
	if (fromDate === toDate) return 'double';
	if (day === fromDate) return 'left';
	return day === toDate ? 'right' : 'middle';
}

/** A round trip that still lacks its return: prices then stand for the days to fly back. */
export const isChoosingReturn = ({ type, toDate }: DateSelection) =>
	type === DatePickerSelectionType.ROUND_TRIP && !toDate;

/** Prices of different kinds can't be compared, so they never stand side by side. */
export function priceKind(selection: DateSelection): string {
	const { type, fromDate, toDate } = selection;
	if (type === DatePickerSelectionType.ONE_WAY) return 'one way';
	return toDate ? `${DateFormatter.daysBetween(fromDate, toDate)} days` : `back after ${fromDate}`;
}
