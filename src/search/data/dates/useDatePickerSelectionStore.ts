import { create } from 'zustand';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { DateSelection } from '../../model/dates/DateSelection';

type Store = DateSelection & {
	initialize: (fromDate: string, toDate: string | undefined, type: DatePickerSelectionType) => void;
	setDates: (fromDate: string, toDate?: string) => void;
	/** One way drops the return. */
	setType: (type: DatePickerSelectionType) => void;
	reset: () => void;
};

const nothing: DateSelection = {
	fromDate: '',
	toDate: undefined,
	type: DatePickerSelectionType.ONE_WAY,
};

/** What the open date picker has chosen: calendar, chart and button all follow it. */
export const useDatePickerSelectionStore = create<Store>()((set) => ({
	...nothing,
	initialize: (fromDate, toDate, type) => set({ fromDate, toDate, type }),
	setDates: (fromDate, toDate) => set({ fromDate, toDate }),
	setType: (type) =>
		set(type === DatePickerSelectionType.ONE_WAY ? { type, toDate: undefined } : { type }),
	reset: () => set(nothing),
}));
