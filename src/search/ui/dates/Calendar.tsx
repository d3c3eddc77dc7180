/*
 * Puts together the calendar: type tabs for flights, the month control, the names of the weekdays
 * and the list of weeks. The parts share one calendar object made on opening, and this component
 * owns the reference to the list, so both the month control and the list scroll through the same
 * function. Row height follows the window, and when it changes the list is moved back to the month
 * that was in view.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Constants } from '@/core/constants/Constants';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { asTab } from '@/ui/buttons/spokenRoles';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { FlexPrices } from '../../data/dates/FlexPrices';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import { rowOfMonth, VISIBLE_WEEKS } from '../../model/dates/calendarWeeks';
import { openCalendar } from './CalendarState';
import { DateSelect } from './DateSelect';
import { MonthSelect, WeekDaysHeader } from './MonthSelect';

interface Props {
	viewType: SuggestionsViewType;
	prices: FlexPrices;
	showsPrices: boolean;
}

/** Shows most of a year, some six weeks at a time. */
export function Calendar({ viewType, prices, showsPrices }: Props) {
	// Made once per mount. Another view type or other prices passed later don't reach this object;
	// that takes a new mount.
	const [calendar] = useState(() => openCalendar(viewType, prices, showsPrices));
	const list = useRef<FlatList<string[]>>(null);
	const hasTypes = viewType === SuggestionsViewType.FLIGHTS;
	const rowHeight = useRowHeight(hasTypes);

	const scrollToMonth = (date: string, animated = true) => {
		// A month that has no row in the calendar gives a negative index, and the list then stays
		// where it is.
		const index = rowOfMonth(calendar.weeks, date);
		if (index >= 0) list.current?.scrollToIndex({ animated, index });
	};

	// Rows of another height move, but the list keeps its offset.
	const drawnHeight = useRef(rowHeight);
	// The shown day is read at the time of the call, without subscribing, so scrolling through
	// months doesn't render the whole calendar. The jump isn't animated, since to the user the
	// month should seem to stay put.
	const returnToMonth = useEffectEvent(() => scrollToMonth(calendar.shownDay.getState(), false));
	// A layout effect runs before the new heights are painted, so the list isn't first seen at the
	// wrong weeks.
	useLayoutEffect(() => {
		// On the first run both heights are equal, which leaves the opening position alone. The
		// new height must be stored after this comparison, or no change would be noticed.
		if (drawnHeight.current !== rowHeight) returnToMonth();
		drawnHeight.current = rowHeight;
	}, [rowHeight]);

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

/** Height of everything around the days, including a low chart. */
const SURROUNDINGS = 340;

/** Enough for a day's number and price. Lower windows show fewer weeks instead. */
const MIN_HEIGHT = 36;

/** Rows grow with the width, but always leave room for the button. */
function useRowHeight(hasTypes: boolean) {
	const { width, height } = useWindowDimensions();
	// With tabs 44 more is taken off, as much as the tabs are high.
	const wanted = Math.min(width, Constants.CALENDAR_MAX_WIDTH) - (hasTypes ? 112 : 68);
	// The smaller of the two limits is shared among the weeks. For six weeks, a wanted total of
	// 278 and a window height of 844, the limits are 278 and 504, so a row gets 46. At a window
	// height of 500 just 160 is left, which gives 26 and is raised to 36 below.
	const possible = Math.floor(Math.min(wanted, height - SURROUNDINGS) / VISIBLE_WEEKS);
	return Math.max(possible, MIN_HEIGHT);
}

const { button } = TestIDGenerator.DatePicker.Calendar.TypeSelect;
const { oneWay, roundTrip } = LocalizedStrings.calendar;

const types = [
	{ type: DatePickerSelectionType.ONE_WAY, label: oneWay, testID: button.oneWay },
	{ type: DatePickerSelectionType.ROUND_TRIP, label: roundTrip, testID: button.roundTrip },
];

/** Switches between one way and round trip, and remembers the choice. */
function TypeSelect() {
	const styles = getStyles(useTheme());
	// The selection lives in the shared store and not here, so the tabs also follow a change made
	// elsewhere.
	const selected = useDatePickerSelectionStore(({ type }) => type);
	const setType = useDatePickerSelectionStore((store) => store.setType);

	const didTap = (type: DatePickerSelectionType) => {
		// A tap on the selected tab writes neither to the storage nor to the store.
		if (type === selected) return;
		// The storage keeps the choice beyond this calendar, while the store changes the selection
		// in progress.
		LocalDataStorage.setMostRecentFlightSearchType(type);
		setType(type);
	};
	return (
		<View role="tablist" style={styles.row}>
			{types.map(({ type, label, testID }) => (
				<Pressable
					{...asTab}
					key={type}
					aria-selected={type === selected}
					onPress={() => didTap(type)}
					style={[styles.tab, type === selected && styles.selectedTab]}
					testID={testID}
				>
					<FittedText style={[styles.label, type === selected && styles.selectedLabel]}>
						{inCapitals(label)}
					</FittedText>
				</Pressable>
			))}
		</View>
	);
}

/**
 * The line has the resting label's colour with an alpha of 4c, about 30 percent. A selected tab
 * uses one colour for both its line and its label.
 */
const palette = {
	light: { rest: '#8d90a3', line: '#8d90a34c', selected: Colors.greyishBrownEight },
	dark: { rest: '#8d90a3', line: '#8d90a34c', selected: DarkColors.greyishBrownSeven },
};

const getStyles = themedStyle(palette, ({ rest, line, selected }) =>
	StyleSheet.create({
		row: { flexDirection: 'row' },
		tab: {
			alignItems: 'center',
			borderBottomColor: line,
			borderBottomWidth: 2,
			flex: 1,
			height: 44,
			justifyContent: 'center',
			paddingHorizontal: 8,
		},
		selectedTab: { borderBottomColor: selected },
		label: { color: rest, fontFamily: Fonts.black, fontSize: 13, lineHeight: 20 },
		selectedLabel: { color: selected },
	}),
);
