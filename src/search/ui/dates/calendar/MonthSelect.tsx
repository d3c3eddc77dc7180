/*
 * Shows the month of the calendar's shownDay and offers the months around it. Taps go out through
 * onMonthChange, which Calendar answers by scrolling; the label waits for the store to change,
 * whatever changes it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { addMonths } from '../../../model/dates/calendarWeeks';
import type { CalendarState } from './CalendarState';
import { calendarWidth } from './calendarWidth';
import { Navigate } from './Navigate';

const { button } = TestIDGenerator.DatePicker.Calendar.MonthSelect;

interface Props {
	calendar: CalendarState;
	/**
	 * Also called with the shown day, from a tap on the title, which scrolls back to that month's
	 * row.
	 */
	onMonthChange: (date: string) => void;
}

/** The month in view, between arrows to its neighbours. It follows the days, not the taps. */
export function MonthSelect({ calendar, onMonthChange }: Props) {
	const styles = getStyles(useTheme());
	const shown = useStore(calendar.shownDay);
	// The left arrow stays as long as the previous month is not before today's, compared by the
	// first seven characters: '2025-02' >= '2025-02' holds, '2025-01' >= '2025-02' does not.
	const [previous, next] = [addMonths(shown, -1), addMonths(shown, 1)];
	// The right arrow goes by the full day: if the weeks end on 2026-02-14, a next of 2026-02-20
	// hides it.
	const lastDay = calendar.weeks.at(-1)?.at(-1) ?? '';
	return (
		<View style={styles.row}>
			<Navigate
				direction="left"
				enabled={previous.slice(0, 7) >= calendar.today.slice(0, 7)}
				label={DateFormatter.monthLabel(previous)}
				onPress={() => onMonthChange(previous)}
				testID={button.prev}
			/>
			<Pressable
				accessibilityRole="button"
				hitSlop={8}
				onPress={() => onMonthChange(shown)}
				testID={button.title}
			>
				<Text aria-live="polite" style={styles.month}>
					{DateFormatter.monthLabel(shown)}
				</Text>
			</Pressable>
			<Navigate
				direction="right"
				enabled={next <= lastDay}
				label={DateFormatter.monthLabel(next)}
				onPress={() => onMonthChange(next)}
				testID={button.next}
			/>
		</View>
	);
}

const palette = { light: { month: Colors.marine }, dark: { month: DarkColors.marine } };

const getStyles = themedStyle(palette, ({ month }) =>
	StyleSheet.create({
		row: {
			...calendarWidth,
			alignItems: 'center',
			flexDirection: 'row',
			marginTop: 3,
			minHeight: 44,
		},
		month: { color: month, fontFamily: Fonts.medium, fontSize: 14, textAlign: 'center' },
	}),
);
