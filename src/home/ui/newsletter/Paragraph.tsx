/*
 * Renders a text in the current theme as a body paragraph or as a heading, which screen readers
 * also announce as one.
 */
import { StyleSheet, Text } from 'react-native';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** Nothing is rendered without a text. */
	text: string | null | undefined;
	isHeading?: boolean;
	isCentered?: boolean;
}

/**
 * The theme hook runs before the check for a text, so that the order of hooks stays the same when
 * the text comes or goes.
 */
export function Paragraph({ text, isHeading, isCentered }: Props) {
	const styles = getStyles(useTheme());
	if (!text) return null;
	return (
		<Text
			accessibilityRole={isHeading ? 'header' : undefined}
			style={[isHeading ? styles.heading : styles.text, isCentered && styles.centered]}
		>
			{text}
		</Text>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		heading: { ...Typography.title, color: colors.text, marginTop: Space.m },
		text: { ...Typography.body2, color: colors.text, fontSize: 16, lineHeight: 24 },
		centered: { textAlign: 'center' },
	}),
);
