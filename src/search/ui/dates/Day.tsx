/*
 * Draws a single day of the calendar with its number, its price and its part in the chosen range.
 * Each piece subscribes to the stores through a narrow selector that yields a plain value, so a
 * tap or a scroll renders just the days for which that value changes. A press reads the current
 * selection, works out the new dates and writes them back to the store. Days that can be chosen
 * also register their cell in the calendar, for moving the focus by keyboard.
 */
import { Pressable, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { useUserCurrencyContext } from '@/contexts/session';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { convertPrice } from '@/core/prices/convertPrice';
import { exact } from '@/core/prices/exact';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import { chooseDay, getDaySelectionType } from '../../model/dates/DateSelection';
import type { CalendarState } from './CalendarState';
import { dayAccess } from './dayAccess';
import type { DayStyles } from './getDayStyles';

interface DayProps {
	day: string;
	calendar: CalendarState;
	styles: DayStyles;
}

/** One day. Renders again only when its own part in the selection changes. */
export function Day({ day, calendar, styles }: DayProps) {
	const { today, showsPrices, isSameDayAllowed, cells } = calendar;
	const isPast = day < today;
	const selection = useDatePickerSelectionStore((chosen) => getDaySelectionType(day, chosen));
	// Tab reaches one day of the calendar: the first chosen one, or today if there is none or it
	// isn't later. With today on the 10th, an empty fromDate gives the 10th and a fromDate of the
	// 16th gives the 16th.
	const isTabStop = useDatePickerSelectionStore(({ fromDate }) =>
		day === today ? fromDate <= today : day === fromDate,
	);
	// Days in the middle of a range get the band but not the look of a chosen end.
	const isChosen = selection !== 'none' && selection !== 'middle';

	// Reads the store at the time of the press, so the day needn't subscribe to the whole
	// selection.
	const choose = () => {
		const { setDates, ...chosen } = useDatePickerSelectionStore.getState();
		const { fromDate, toDate } = chooseDay(day, chosen, isSameDayAllowed);
		setDates(fromDate, toDate);
	};
	// React passes null when the cell goes away, so the map holds mounted days only.
	const remember = (cell: View | null) => {
		if (cell) cells.set(day, cell);
		else cells.delete(day);
	};
	return (
		<Pressable
			ref={isPast ? undefined : remember}
			accessibilityRole="button"
			disabled={isPast}
			onPress={choose}
			style={styles.day}
			{...dayAccess(selection !== 'none', isTabStop)}
		>
			{selection === 'middle' && <View style={styles.band} />}
			{selection === 'left' && <View style={[styles.band, styles.fromMiddle]} />}
			{selection === 'right' && <View style={[styles.band, styles.toMiddle]} />}
			<View
				style={[styles.box, isChosen && styles.chosen, selection === 'double' && styles.double]}
			>
				<DayNumber calendar={calendar} day={day} isChosen={isChosen} styles={styles} />
				{showsPrices && (
					<DayPrice calendar={calendar} day={day} isChosen={isChosen} styles={styles} />
				)}
			</View>
		</Pressable>
	);
}

/** Greyed for past days, and for those outside the month in view. */
function DayNumber({
	day,
	calendar: { today, shownDay },
	isChosen,
	styles,
}: DayProps & { isChosen: boolean }) {
	// Yields a boolean, so scrolling within a month renders no number again; when the month
	// changes, the days of the old and the new one do.
	const isInMonth = useStore(shownDay, (shown) => shown.slice(0, 7) === day.slice(0, 7));
	return (
		<Text
			aria-label={DateFormatter.flexFormat(day)}
			maxFontSizeMultiplier={1.2}
			style={[
				styles.number,
				(day < today || !isInMonth) && styles.otherNumber,
				(isChosen || day === today) && styles.strongNumber,
				isChosen && styles.chosenText,
			]}
		>
			{DateFormatter.calendarDay(day)}
		</Text>
	);
}

/** Whole units of the user's currency; there is no room for its sign. */
function DayPrice({
	day,
	calendar: { prices },
	isChosen,
	styles,
}: DayProps & { isChosen: boolean }) {
	// Undefined until a price for this day has arrived, and the text below then stays empty.
	const price = useStore(prices.store, (state) => state.prices[day]?.price);
	const isLow = useStore(prices.store, (state) => state.prices[day]?.isLow);
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// Fractions are cut off: 250 at a rate of 1.15 is 287.5 and shows 287. The product goes
	// through exact first, because 100 * 1.15 is 114.99999999999999 in floating point and would be
	// cut to 114. The label gives the price with its currency.
	return (
		<Text
			aria-label={convertPrice(price, {}, currency_rate, currency_code) || undefined}
			maxFontSizeMultiplier={1.2}
			style={[styles.price, isLow && styles.lowPrice, isChosen && styles.chosenText]}
		>
			{price === undefined ? '' : Math.floor(exact(price * currency_rate))}
		</Text>
	);
}
