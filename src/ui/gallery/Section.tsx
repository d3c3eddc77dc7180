/*
 * Lays out the gallery: a section puts its heading above a colored panel, and samples flow inside
 * that panel from left to right. Both components take their styles from one sheet, chosen by the
 * current theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	title: string;
	children: ReactNode;
}

/** A titled group of samples. */
export function Section({ title, children }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.section}>
			<Text accessibilityRole="header" style={styles.title}>
				{title}
			</Text>
			<View style={styles.samples}>{children}</View>
		</View>
	);
}

/** One sample with its name above it. */
export function Sample({ title, children }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.sample}>
			<Text numberOfLines={2} style={styles.name}>
				{title}
			</Text>
			{children}
		</View>
	);
}

/**
 * Samples wrap into new lines and stand on a common bottom edge, whatever their heights. A name
 * wraps at a width of 140, while the sample below it may be wider.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		section: { gap: Space.m },
		title: { ...Typography.title, color: colors.text },
		samples: {
			alignItems: 'flex-end',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			flexDirection: 'row',
			flexWrap: 'wrap',
			gap: Space.l,
			padding: Space.l,
		},
		sample: { gap: Space.xs, minWidth: 92 },
		name: { ...Typography.label, color: colors.mutedText, maxWidth: 140 },
	}),
);
