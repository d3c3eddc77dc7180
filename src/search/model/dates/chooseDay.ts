import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { PickedDates } from '../DatePickerParams';
import type { DateSelection } from './DateSelection';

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
