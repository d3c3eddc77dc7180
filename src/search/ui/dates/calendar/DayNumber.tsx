import { Text } from 'react-native';
import { useStore } from 'zustand';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { DayProps } from './DayProps';

/** Greyed for days that are over or belong to another month than the one in view. */
export function DayNumber({
	day,
	calendar: { today, shownDay },
	isChosen,
	styles,
}: DayProps & { isChosen: boolean }) {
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
