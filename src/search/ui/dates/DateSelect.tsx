/*
 * Renders the weeks of the calendar as a scrolling list and keeps the rest of the picker informed
 * of what is in view. On mount and while scrolling, it writes the shown day to a store and tells
 * the price loader which days are visible. It also listens to the selection store and reports when
 * the chosen dates move to another month. Arrow keys move the focus through a map of cells that
 * the days fill themselves.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { FlatList, View } from 'react-native';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { useTheme } from '@/ui/theme/theme';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import { shownDay, VISIBLE_WEEKS, visibleWeeks } from '../../model/dates/calendarWeeks';
import type { DateSelection } from '../../model/dates/DateSelection';
import { type CalendarState, calendarWidth } from './CalendarState';
import { Day } from './Day';
import { getDayStyles } from './getDayStyles';

interface Props {
	calendar: CalendarState;
	listRef: RefObject<FlatList<string[]> | null>;
	rowHeight: number;
	/** Called when a day in another month is chosen, here or in the chart. */
	onMonthChosen: (date: string) => void;
}

/**
 * The month of the later date: March 30th to April 2nd gives '2025-04'. Without dates it is an
 * empty string.
 */
const lastMonth = ({ fromDate, toDate }: DateSelection) => (toDate ?? fromDate).slice(0, 7);

/**
 * Dates are ISO strings, so comparing them as text orders them by time. Prices are asked for from
 * tomorrow on.
 */
function showWeeks({ today, prices, shownDay: shown }: CalendarState, visible: string[][]) {
	shown.setState(shownDay(visible) ?? today);
	prices.showDays(visible.flat().filter((day) => day > today));
}

/**
 * The weeks, six in view. Only their height is a prop: days subscribe to everything else
 * themselves.
 */
export function DateSelect({ calendar, listRef, rowHeight, onMonthChosen }: Props) {
	const { weeks, firstRow } = calendar;

	// Sets the first view, as no scroll event needs to come before the user moves the list.
	useEffect(() => {
		const { weeks, firstRow } = calendar;
		showWeeks(calendar, weeks.slice(firstRow, firstRow + VISIBLE_WEEKS));
	}, [calendar]);

	// An effect event sees the latest onMonthChosen, so the subscription below can last for the
	// whole life of the list. A cleared selection has no month and leaves the list where it is.
	const follow = useEffectEvent((selection: DateSelection, previous: DateSelection) => {
		const month = lastMonth(selection);
		if (month && month !== lastMonth(previous)) onMonthChosen(`${month}-01`);
	});
	// Subscribing returns the function that ends it, which serves as the cleanup.
	useEffect(() => useDatePickerSelectionStore.subscribe(follow), []);

	// Key presses bubble up from the focused day to the surrounding view.
	const keys = { onKeyDown: (press: KeyPress) => moveFocus(calendar, press) };
	// With a fixed row height the list knows each offset without measuring, which it needs to
	// start at firstRow: row 14 at 46 points lies at 644.
	return (
		<View style={{ flexShrink: 1 }} {...keys}>
			<FlatList
				ref={listRef}
				data={weeks}
				getItemLayout={(_, index) => ({ index, length: rowHeight, offset: index * rowHeight })}
				initialNumToRender={VISIBLE_WEEKS + 1}
				initialScrollIndex={firstRow}
				keyExtractor={([firstDay = '']) => firstDay}
				// Renders a few weeks at a time until the whole year is there, so that scrolling finds it
				// ready.
				maxToRenderPerBatch={3}
				onScroll={({ nativeEvent }) =>
					showWeeks(calendar, visibleWeeks(weeks, nativeEvent.contentOffset.y, rowHeight))
				}
				renderItem={({ item }) => <Week calendar={calendar} days={item} height={rowHeight} />}
				scrollEventThrottle={16}
				showsVerticalScrollIndicator={false}
				style={[calendarWidth, { flexGrow: 0, flexShrink: 1, height: rowHeight * VISIBLE_WEEKS }]}
				testID={TestIDGenerator.DatePicker.Calendar.DateSelect.container}
			/>
		</View>
	);
}

interface WeekProps {
	days: readonly string[];
	calendar: CalendarState;
	height: number;
}

/**
 * Looks the styles up once for its days, which saves each of them the theme lookup.
 */
function Week({ days, calendar, height }: WeekProps) {
	const styles = getDayStyles(useTheme());
	return (
		<View style={{ flexDirection: 'row', height }}>
			{days.map((day) => (
				<Day key={day} calendar={calendar} day={day} styles={styles} />
			))}
		</View>
	);
}

type KeyPress = { key: string; target: unknown; preventDefault: () => void };

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

/** Moves the focus to a neighbouring day; the list scrolls along. */
function moveFocus({ cells }: CalendarState, press: KeyPress) {
	const days = steps[press.key];
	// The map leads from days to cells, so the pressed cell has to be searched for. Nothing is
	// found if the key came from elsewhere.
	const [focused] = [...cells].find(([, cell]) => cell === press.target) ?? [];
	if (!days || !focused) return;
	// Reached just for arrow keys on a day, so other keys keep their normal effect.
	press.preventDefault();
	// Past days don't register a cell, and neither do weeks that aren't rendered yet; the focus
	// then stays where it is.
	cells.get(DateAddingDays(focused, days))?.focus();
}
