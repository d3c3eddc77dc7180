import { create } from 'zustand';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { DateSelection } from '../../model/dates/DateSelection';

type Store = DateSelection & {
	initialize: (fromDate: string, toDate: string | undefined, type: DatePickerSelectionType) => void;
	setDates: (fromDate: string, toDate?: string) => void;
	/** Switching to one way removes the return date. */
	setType: (type: DatePickerSelectionType) => void;
	/** Moves a start that has passed to today. An end that isn't later must be chosen anew. */
	dropPastDays: (today: string) => void;
	reset: () => void;
};

const nothing: DateSelection = {
	fromDate: '',
	toDate: undefined,
	type: DatePickerSelectionType.ONE_WAY,
};

/** The dates chosen in the open date picker, shared by calendar, chart and button. */
export const useDatePickerSelectionStore = create<Store>()((set) => ({
	...nothing,
	initialize: (fromDate, toDate, type) => set({ fromDate, toDate, type }),
	setDates: (fromDate, toDate) => set({ fromDate, toDate }),
	setType: (type) =>
		set(type === DatePickerSelectionType.ONE_WAY ? { type, toDate: undefined } : { type }),
	dropPastDays: (today) =>
		set(({ fromDate, toDate = '' }) =>
			fromDate && fromDate < today
				? { fromDate: today, toDate: toDate > today ? toDate : undefined }
				: {},
		),
	reset: () => set(nothing),
}));
