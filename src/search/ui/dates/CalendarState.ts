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

/**
 * Shared by the parts of an open calendar. The object never changes: each part subscribes to the
 * stores that it shows.
 */
export type CalendarState = {
	/** The day on which the calendar opened. */
	today: string;
	weeks: readonly string[][];
	/** The row at the top when the calendar opens. */
	firstRow: number;
	/** Its month is the calendar's title; days of other months are greyed. */
	shownDay: StoreApi<string>;
	prices: FlexPrices;
	/** Whether days leave room for prices. */
	showsPrices: boolean;
	isSameDayAllowed: boolean;
	/** The views of the days, for moving the focus with arrow keys. */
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
		// A hotel stay has at least one night.
		isSameDayAllowed: viewType !== SuggestionsViewType.HOTELS,
		cells: new Map(),
	};
}

/** Centres the days in wide windows; tablets use the full width. */
export const calendarWidth = {
	alignSelf: 'center' as const,
	maxWidth: DeviceProfile.isPad ? undefined : Constants.CALENDAR_MAX_WIDTH,
	width: '100%' as const,
};
