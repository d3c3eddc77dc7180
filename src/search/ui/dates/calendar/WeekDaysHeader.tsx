/*
 * Prints the weekday names in one row, under the same width limits as the month bar.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { calendarWidth } from './calendarWidth';

export function WeekDaysHeader() {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.row}>
			{DateFormatter.weekdayNames.map((name) => (
				<Text key={name} maxFontSizeMultiplier={1.4} numberOfLines={1} style={styles.name}>
					{name}
				</Text>
			))}
		</View>
	);
}

const palette = {
	light: { name: '#aeaeae', line: Colors.whiteFive },
	dark: { name: DarkColors.dark_grey, line: DarkColors.placeholder },
};

/**
 * Equal flex splits the row evenly, as it does for the days of a week. Of the height of 24 the
 * line takes 2, and text grown to its limit, 10 × 1.4 = 14, still fits in the remaining 22.
 */
const getStyles = themedStyle(palette, ({ name, line }) =>
	StyleSheet.create({
		row: {
			...calendarWidth,
			alignItems: 'center',
			borderBottomColor: line,
			borderBottomWidth: 2,
			flexDirection: 'row',
			height: 24,
		},
		name: { color: name, flex: 1, fontFamily: Fonts.medium, fontSize: 10, textAlign: 'center' },
	}),
);
