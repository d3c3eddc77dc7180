import type { View } from 'react-native';
import { createStore, type StoreApi } from 'zustand/vanilla';
import { Constants } from '@/core/constants/Constants';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { FlexPrices } from '../../data/dates/FlexPrices';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import {
	generateWeeks,
	rowOfMonth,
	shownDay,
	VISIBLE_WEEKS,
} from '../../model/dates/calendarWeeks';

/** What the parts of an open calendar share. It is never replaced: each part follows what it shows. */
export type CalendarState = {
	/** The day on which the calendar was opened. */
	today: string;
	weeks: readonly string[][];
	/** On top at first. */
	firstRow: number;
	/** Its month is named above the days; those of other months are greyed. */
	shownDay: StoreApi<string>;
	prices: FlexPrices;
	/** Days then leave room for them. */
	showsPrices: boolean;
	isSameDayAllowed: boolean;
	/** The days that the arrow keys can reach. */
	cells: Map<string, View>;
};

export function openCalendar(
	viewType: SuggestionsViewType,
	prices: FlexPrices,
	showsPrices: boolean,
): CalendarState {
	const today = DateFormatter.dateNowApiFormat();
	const weeks = generateWeeks(today);
	const { fromDate, toDate } = useDatePickerSelectionStore.getState();
	const wanted = Math.max(0, rowOfMonth(weeks, toDate ?? fromDate));
	const firstRow = Math.min(wanted, weeks.length - VISIBLE_WEEKS);
	const visible = weeks.slice(firstRow, firstRow + VISIBLE_WEEKS);
	return {
		today,
		weeks,
		firstRow,
		shownDay: createStore(() => shownDay(visible) ?? today),
		prices,
		showsPrices,
		// A night is at least one.
		isSameDayAllowed: viewType !== SuggestionsViewType.HOTELS,
		cells: new Map(),
	};
}

/** Keeps the days together in the middle of a wide window; tablets give them all their width. */
export const calendarWidth = {
	alignSelf: 'center' as const,
	maxWidth: DeviceProfile.isPad ? undefined : Constants.CALENDAR_MAX_WIDTH,
	width: '100%' as const,
};
