import type { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';

/** What is chosen so far. Dates are "YYYY-MM-DD", "" before there is one. */
export type DateSelection = {
	fromDate: string;
	toDate?: string;
	type: DatePickerSelectionType;
};
