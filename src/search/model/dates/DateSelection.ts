import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { PickedDates } from '../../routes';

/** The dates chosen so far: "YYYY-MM-DD", or "" when there is none yet. */
export type DateSelection = {
	fromDate: string;
	toDate?: string;
	type: DatePickerSelectionType;
};

/** The dates after a tap on a day. The ends of a range may be tapped in either order. */
export function chooseDay(
	day: string,
	{ fromDate, toDate, type }: DateSelection,
	isSameDayAllowed: boolean,
): PickedDates {
	const isSecondEnd = type === DatePickerSelectionType.ROUND_TRIP && fromDate && !toDate;
	if (!isSecondEnd || (day === fromDate && !isSameDayAllowed)) return { fromDate: day };
	return day < fromDate ? { fromDate: day, toDate: fromDate } : { fromDate, toDate: day };
}

/** The position of a day in the chosen range; "double" is both its start and its end. */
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

/** Whether a round trip still lacks its return date: prices are then shown for return days. */
export const isChoosingReturn = ({ type, toDate }: DateSelection) =>
	type === DatePickerSelectionType.ROUND_TRIP && !toDate;

/** Identifies prices that can be compared, and so shown together. */
export function priceKind(selection: DateSelection): string {
	const { type, fromDate, toDate } = selection;
	if (type === DatePickerSelectionType.ONE_WAY) return 'one way';
	return toDate ? `${DateFormatter.daysBetween(fromDate, toDate)} days` : `back after ${fromDate}`;
}
