/*
 * Draws the bar that names the month in view and steps to its neighbours, and the row of weekday
 * names. The bar reads the shown day from the calendar's store and never writes to it: a tap hands
 * a day to onMonthChange, and the label changes when the store does. Both rows take their width
 * from calendarWidth and their styles from one themed sheet, so an edit there can reach the bar,
 * its arrows and the weekday names alike.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { LiveText } from '@/ui/text/LiveText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { addMonths } from '../../model/dates/calendarWeeks';
import { type CalendarState, calendarWidth } from './CalendarState';

const { button } = TestIDGenerator.DatePicker.Calendar.MonthSelect;

interface Props {
	calendar: CalendarState;
	/**
	 * Receives a day in the wanted month, not a month number; a tap on the title passes the day
	 * already shown.
	 */
	onMonthChange: (date: string) => void;
}

/**
 * The month in view, between arrows to its neighbours. It follows the scroll position, not the
 * taps.
 */
export function MonthSelect({ calendar, onMonthChange }: Props) {
	const styles = getStyles(useTheme());
	const shown = useStore(calendar.shownDay);
	// Dates are strings that start with year and month, so comparing them as text follows the
	// calendar. The left arrow compares months alone: with today at 2025-03-20, a previous of
	// 2025-03-05 still counts, though that day is over.
	const [previous, next] = [addMonths(shown, -1), addMonths(shown, 1)];
	// The right arrow needs the whole next day to lie within the weeks, not just its month.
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
				<LiveText style={styles.month}>{DateFormatter.monthLabel(shown)}</LiveText>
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

interface NavigateProps {
	direction: 'left' | 'right';
	/** For screen readers. */
	label: string;
	/** The arrow is hidden at either end of the calendar. */
	enabled: boolean;
	onPress: () => void;
	testID: string;
}

const { leftArrow, rightArrow } = Images.datePicker;

/** An arrow beside the month: at the edge of the screen on phones, next to the name on tablets. */
function Navigate({ direction, label, enabled, onPress, testID }: NavigateProps) {
	const styles = getStyles(useTheme());
	// Phones and tablets mirror each other. Left on a phone gives true !== false, so flex-start,
	// the outer edge; left on a tablet gives true !== true, so flex-end, beside the name. The
	// outer view stays when the arrow is hidden, which keeps the name centred.
	const isAtStart = (direction === 'left') !== DeviceProfile.isPad;
	return (
		<View style={[styles.side, { alignItems: isAtStart ? 'flex-start' : 'flex-end' }]}>
			{enabled && (
				<Pressable
					accessibilityLabel={label}
					accessibilityRole="button"
					onPress={onPress}
					style={({ pressed }) => [styles.button, pressed && styles.pressed]}
					testID={testID}
				>
					<Picture size={14} source={direction === 'left' ? leftArrow : rightArrow} />
				</Pressable>
			)}
		</View>
	);
}

/**
 * The names serve as keys, so no two may be the same, even when shortened.
 */
export function WeekDaysHeader() {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.weekdays}>
			{DateFormatter.weekdayNames.map((name) => (
				<Text key={name} maxFontSizeMultiplier={1.4} numberOfLines={1} style={styles.weekday}>
					{name}
				</Text>
			))}
		</View>
	);
}

const palette = {
	light: { ...Roles.light, weekday: '#aeaeae', weekLine: Colors.whiteFive },
	dark: { ...Roles.dark, weekday: DarkColors.dark_grey, weekLine: DarkColors.placeholder },
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		row: {
			...calendarWidth,
			alignItems: 'center',
			flexDirection: 'row',
			marginTop: 3,
			minHeight: 44,
		},
		month: { ...Typography.body, color: colors.text, textAlign: 'center' },
		side: { flex: 1 },
		button: { alignItems: 'center', height: 44, justifyContent: 'center', width: 56 },
		pressed: { opacity: 0.4 },
		weekdays: {
			...calendarWidth,
			alignItems: 'center',
			borderBottomColor: colors.weekLine,
			borderBottomWidth: 2,
			flexDirection: 'row',
			height: 24,
		},
		weekday: {
			color: colors.weekday,
			flex: 1,
			fontFamily: Fonts.medium,
			fontSize: 10,
			lineHeight: 16,
			textAlign: 'center',
		},
	}),
);
