/*
 * Draws one day with its number, price and part of the range band, and turns a tap into a new
 * choice of dates. The cell also enters itself under its date in the calendar's cells, where the
 * arrow keys look up the day to focus.
 */
import { Pressable, View } from 'react-native';
import { useDatePickerSelectionStore } from '../../../data/dates/useDatePickerSelectionStore';
import { chooseDay, getDaySelectionType } from '../../../model/dates/DateSelection';
import { DayNumber } from './DayNumber';
import { DayPrice } from './DayPrice';
import type { DayProps } from './DayProps';
import { dayAccess } from './dayAccess';

/** One day. Of all that happens in the picker it is drawn again only for its own part in the choice. */
export function Day({ day, calendar, styles }: DayProps) {
	const { today, showsPrices, isSameDayAllowed, cells } = calendar;
	const isPast = day < today;
	const selection = useDatePickerSelectionStore((chosen) => getDaySelectionType(day, chosen));
	// Today takes the tab stop while fromDate is not after it; otherwise the departure day has it.
	// With today 2025-03-10 and fromDate 2025-03-14, the 14th is the stop and today is not.
	const isTabStop = useDatePickerSelectionStore(({ fromDate }) =>
		day === today ? fromDate <= today : day === fromDate,
	);
	const isChosen = selection !== 'none' && selection !== 'middle';

	const choose = () => {
		// Read at the tap rather than subscribed to, so a change of dates elsewhere causes no
		// redraw.
		const { setDates, ...chosen } = useDatePickerSelectionStore.getState();
		const { fromDate, toDate } = chooseDay(day, chosen, isSameDayAllowed);
		setDates(fromDate, toDate);
	};
	// Past days get no ref, so the arrow keys find no cell there and the focus stays put.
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
