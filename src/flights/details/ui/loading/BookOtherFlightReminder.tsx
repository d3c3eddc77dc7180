/*
 * Draws a bordered note with an info icon, reminding the traveller of the flight still to be
 * booked. The direction picks one of two titles, and the theme supplies the colours.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** The half of the journey that is still to be booked. */
	direction: Direction;
	/**
	 * Applied after the note's own style, so it can override the margins.
	 */
	style?: StyleProp<ViewStyle>;
}

export function BookOtherFlightReminder({ direction, style }: Props) {
	const styles = getStyles(useTheme());
	// The returning title needs an exact match, and the departing one serves otherwise.
	const { titleReturning, titleDeparting } = LocalizedStrings.flights.bookOtherFlightReminder;
	return (
		<View style={[styles.note, style]}>
			<Picture size={20} source={Images.flights.info} />
			<Text style={styles.text}>{direction === 'returning' ? titleReturning : titleDeparting}</Text>
		</View>
	);
}

/**
 * Shrinking lets a long title wrap beside the icon instead of running out of the note.
 */
const getStyles = themedStyle(Roles, ({ note, line, text }) =>
	StyleSheet.create({
		note: {
			alignItems: 'center',
			backgroundColor: note,
			borderColor: line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			flexDirection: 'row',
			gap: Space.s,
			marginHorizontal: Space.l,
			padding: Space.m,
		},
		text: { ...Typography.body, color: text, flexShrink: 1, lineHeight: 20 },
	}),
);
