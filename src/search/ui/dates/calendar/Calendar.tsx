/*
 * Builds one calendar state and hands it to both the month bar and the days, so that they work
 * from the same weeks and shown day. Either can ask for a month, and both requests end in the same
 * scroll of the list.
 */
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { FlexPrices } from '../../../data/dates/FlexPrices';
import { rowOfMonth } from '../../../model/dates/calendarWeeks';
import { openCalendar } from './CalendarState';
import { DateSelect } from './DateSelect';
import { MonthSelect } from './MonthSelect';
import { TypeSelect } from './TypeSelect';
import { useRowHeight } from './useRowHeight';
import { WeekDaysHeader } from './WeekDaysHeader';

interface Props {
	viewType: SuggestionsViewType;
	prices: FlexPrices;
	showsPrices: boolean;
}

/** Most of a year of days to choose from, a month in view. */
export function Calendar({ viewType, prices, showsPrices }: Props) {
	// The initialiser runs for the first render alone, so later props do not rebuild the state.
	const [calendar] = useState(() => openCalendar(viewType, prices, showsPrices));
	const list = useRef<FlatList<string[]>>(null);
	const hasTypes = viewType === SuggestionsViewType.FLIGHTS;
	const rowHeight = useRowHeight(hasTypes);

	const scrollToMonth = (date: string) => {
		// A negative row means the month has no row here; scrolling to it would throw.
		const index = rowOfMonth(calendar.weeks, date);
		if (index >= 0) list.current?.scrollToIndex({ index });
	};
	return (
		<>
			{hasTypes && <TypeSelect />}
			<MonthSelect calendar={calendar} onMonthChange={scrollToMonth} />
			<WeekDaysHeader />
			<DateSelect
				calendar={calendar}
				listRef={list}
				onMonthChosen={scrollToMonth}
				rowHeight={rowHeight}
			/>
		</>
	);
}
