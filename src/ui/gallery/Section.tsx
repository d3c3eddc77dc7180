import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

/** A group of samples under a heading. */
export function Section({ title, children }: PropsWithChildren<{ title: string }>) {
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

/** One state of a widget and what it is called. */
export function Sample({ name, children }: PropsWithChildren<{ name: string }>) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.sample}>
			<Text style={styles.name}>{name}</Text>
			{children}
		</View>
	);
}

const palette = {
	light: { surface: Colors.white, title: Colors.marine, name: Colors.battleshipGrey },
	dark: { surface: DarkColors.white, title: DarkColors.marine, name: DarkColors.battleshipGrey },
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		section: { gap: 12 },
		title: { color: colors.title, fontFamily: Fonts.bold, fontSize: 20 },
		samples: { backgroundColor: colors.surface, borderRadius: 12, gap: 24, padding: 20 },
		sample: { gap: 10 },
		name: { color: colors.name, fontFamily: Fonts.medium, fontSize: 12 },
	}),
);
