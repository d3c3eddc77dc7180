/*
 * Draws one line of capitals whose text and colour both follow `isFree`. It has no case for a
 * rental that can't be cancelled, so the caller decides whether to show it.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	isFree: boolean;
	style?: StyleProp<TextStyle>;
}

/** Says that a rental can be cancelled, for free or under conditions. */
export function CancellationNote({ isFree, style }: Props) {
	const styles = getStyles(useTheme());
	const { freeCancellation, flexibleCancellation } = LocalizedStrings.cars.card;
	// Later styles win: `free` replaces the accent colour, and the caller's `style` can override
	// both.
	return (
		<Text numberOfLines={1} style={[styles.note, isFree && styles.free, style]}>
			{inCapitals(isFree ? freeCancellation : flexibleCancellation)}
		</Text>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		note: {
			...Typography.caption,
			color: colors.accent,
			fontFamily: Fonts.bold,
		},
		free: { color: colors.success },
	}),
);
