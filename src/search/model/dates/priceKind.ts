import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { DateSelection } from './DateSelection';

/** A round trip that still lacks its return: prices then stand for the days to fly back. */
export const isChoosingReturn = ({ type, toDate }: DateSelection) =>
	type === DatePickerSelectionType.ROUND_TRIP && !toDate;

/** Prices of different kinds can't be compared, so they never stand side by side. */
export function priceKind(selection: DateSelection): string {
	const { type, fromDate, toDate } = selection;
	if (type === DatePickerSelectionType.ONE_WAY) return 'one way';
	return toDate ? `${DateFormatter.daysBetween(fromDate, toDate)} days` : `back after ${fromDate}`;
}
