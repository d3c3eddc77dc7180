/*
 * Shows a title and a description as plain text, above both the card list and the card form.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { headerTitle, headerDescription } = LocalizedStrings.profile.paymentMethods;

/** Explains what saved cards are for. */
export function PaymentMethodsHeader() {
	// The theme comes from the nearest `ThemeContext`, which both payment screens set to light.
	const styles = getStyles(useTheme());
	return (
		<View style={styles.texts}>
			<Text accessibilityRole="header" style={styles.title}>
				{headerTitle}
			</Text>
			<Text style={styles.description}>{headerDescription}</Text>
		</View>
	);
}

/**
 * The bottom margin separates the texts from whatever follows, so callers need no spacing of their
 * own.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		texts: { gap: Space.xs, marginBottom: Space.l },
		title: { ...Typography.heading, color: colors.text },
		description: { ...Typography.body2, color: colors.mutedText, lineHeight: 20 },
	}),
);
