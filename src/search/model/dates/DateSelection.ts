import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { PickedDates } from '../DatePickerParams';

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
export type DaySelectionType = 'none' | 'single' | 'double' | 'left' | 'middle' | 'right';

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
