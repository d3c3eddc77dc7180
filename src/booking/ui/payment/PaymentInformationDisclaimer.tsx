/*
 * Draws a small, muted text with some space below it, in styles built from the colours of the
 * current theme.
 */
import { StyleSheet, Text } from 'react-native';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/** A note above the payment form. */
export const PaymentInformationDisclaimer = ({ text }: { text: string }) => (
	<Text style={getStyles(useTheme()).text}>{text}</Text>
);

const getStyles = themedStyle(Roles, ({ mutedText }) =>
	StyleSheet.create({
		text: { ...Typography.caption, color: mutedText, marginBottom: Space.m },
	}),
);
