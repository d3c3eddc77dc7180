/*
 * Shows a centred line with a calendar icon that tells how soon the trip starts. DateFormatter
 * turns the departure into a number for the comparison and a text for display, so both come from
 * the same calculation.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = {
	/** The departure time of the first flight, with its time zone. */
	departureDate: string;
};

/** Days. Later departures have no note. */
const SOON = 21;

/** Says how soon the trip starts. */
export function DepartureNote({ departureDate }: Props) {
	const styles = getStyles(useTheme());
	const { duration, formattedDuration } = DateFormatter.departureNoticeDuration(departureDate);
	// The limit itself is excluded: 20 days still show the note, 21 don't.
	if (duration >= SOON) return null;
	return (
		<View style={styles.row}>
			<Picture size={18} source={Images.flightsBook.calendar} tint={styles.text.color} />
			<Text style={styles.text}>
				{inCapitals(LocalizedStrings.flights.booking.departureNote(formattedDuration))}
			</Text>
		</View>
	);
}

/**
 * The icon takes its tint from the text style, so the colour is set once. flexShrink lets a long
 * translation wrap beside the icon and not run out of the row.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.s,
			justifyContent: 'center',
			minHeight: 40,
		},
		text: {
			...Typography.caption,
			color: colors.mutedText,
			flexShrink: 1,
			fontFamily: Fonts.bold,
			letterSpacing: 0.5,
		},
	}),
);
