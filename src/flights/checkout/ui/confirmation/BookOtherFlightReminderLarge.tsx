/*
 * Renders a note with an icon, a title and a text that tell the traveller to book the remaining
 * flight. The direction prop picks both texts from the same group of localized strings, so they
 * match. It keeps no state and reacts to no taps.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/** Says how to book the other half of the journey. */
export function BookOtherFlightReminderLarge({ direction }: { direction: Direction }) {
	const styles = getStyles(useTheme());
	const texts = LocalizedStrings.flights.bookOtherFlightReminder;
	// Any direction other than 'returning' gets the departing texts, so a further value of
	// Direction would fall into that branch without a type error.
	const isReturning = direction === 'returning';
	return (
		<View style={styles.note}>
			<Picture size={24} source={Images.flights.info} />
			<View style={styles.texts}>
				<Text style={styles.title}>
					{isReturning ? texts.titleBigReturning : texts.titleBigDeparting}
				</Text>
				<Text style={styles.text}>
					{isReturning ? texts.textBigReturning : texts.textBigDeparting}
				</Text>
			</View>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		note: {
			backgroundColor: colors.note,
			borderColor: colors.accent,
			borderRadius: Radius.large,
			borderWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: Space.m,
			padding: Space.m,
		},
		texts: { flex: 1, gap: Space.xs },
		title: { ...Typography.heading, color: colors.text },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
	}),
);
