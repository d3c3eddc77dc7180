/*
 * Lays out the days of one week in a row of the given height. The themed styles are looked up once
 * here and shared by its days.
 */
import { View } from 'react-native';
import { useTheme } from '@/ui/theme/theme';
import type { CalendarState } from './CalendarState';
import { Day } from './Day';
import { getDayStyles } from './getDayStyles';

interface Props {
	days: readonly string[];
	calendar: CalendarState;
	height: number;
}

export function Week({ days, calendar, height }: Props) {
	const styles = getDayStyles(useTheme());
	return (
		<View style={{ flexDirection: 'row', height }}>
			{days.map((day) => (
				<Day key={day} calendar={calendar} day={day} styles={styles} />
			))}
		</View>
	);
}
