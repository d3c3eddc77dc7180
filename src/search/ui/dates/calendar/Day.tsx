import { Pressable, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { useUserCurrencyContext } from '@/contexts/userCurrency/useUserCurrencyContext';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { exact } from '@/core/prices/exact';
import { useDatePickerSelectionStore } from '../../../data/dates/useDatePickerSelectionStore';
import { chooseDay } from '../../../model/dates/chooseDay';
import { getDaySelectionType } from '../../../model/dates/getDaySelectionType';
import type { CalendarState } from './CalendarState';
import type { DayStyles } from './getDayStyles';

interface Props {
	day: string;
	calendar: CalendarState;
	styles: DayStyles;
}

/** One day. It is drawn again only when its own look changes. */
export function Day({ day, calendar, styles }: Props) {
	const { today, shownDay, prices, showsPrices, isSameDayAllowed } = calendar;
	const isPast = day < today;
	const selection = useDatePickerSelectionStore((chosen) => getDaySelectionType(day, chosen));
	const isInMonth = useStore(shownDay, (shown) => shown.slice(0, 7) === day.slice(0, 7));
	const price = useStore(prices.store, (state) => state.prices[day]?.price);
	const isLow = useStore(prices.store, (state) => state.prices[day]?.isLow);
	const { currency_rate } = useUserCurrencyContext();
	const isChosen = selection !== 'none' && selection !== 'middle';

	const choose = () => {
		const { setDates, ...chosen } = useDatePickerSelectionStore.getState();
		const { fromDate, toDate } = chooseDay(day, chosen, isSameDayAllowed);
		setDates(fromDate, toDate);
	};
	return (
		<Pressable
			aria-label={DateFormatter.flexFormat(day)}
			accessibilityRole="button"
			aria-selected={selection !== 'none'}
			disabled={isPast}
			onPress={choose}
			style={styles.day}
		>
			{selection === 'middle' && <View style={styles.band} />}
			{selection === 'left' && <View style={[styles.band, styles.fromMiddle]} />}
			{selection === 'right' && <View style={[styles.band, styles.toMiddle]} />}
			<View
				style={[styles.box, isChosen && styles.chosen, selection === 'double' && styles.double]}
			>
				<Text
					maxFontSizeMultiplier={1.2}
					style={[
						styles.number,
						(isPast || !isInMonth) && styles.otherNumber,
						(isChosen || day === today) && styles.strongNumber,
						isChosen && styles.chosenText,
					]}
				>
					{DateFormatter.calendarDay(day)}
				</Text>
				{showsPrices && (
					<Text
						maxFontSizeMultiplier={1.2}
						style={[styles.price, isLow && styles.lowPrice, isChosen && styles.chosenText]}
					>
						{price === undefined ? '' : Math.floor(exact(price * currency_rate))}
					</Text>
				)}
			</View>
		</Pressable>
	);
}
