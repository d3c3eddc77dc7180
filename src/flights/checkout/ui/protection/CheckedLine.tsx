/*
 * Lays out a check mark and a text side by side, for the lists of features in the offers. The
 * children are placed inside a Text, so callers can pass a string or nested texts with their own
 * styles.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/** A feature of an offer, with a check mark. */
export function CheckedLine({ children }: { children: ReactNode }) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.line}>
			<Picture size={18} source={Images.filters.checkmark} />
			<Text style={styles.text}>{children}</Text>
		</View>
	);
}

/**
 * With flex 1 the text takes the width left by the mark and wraps there.
 */
const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({
		line: { flexDirection: 'row', gap: Space.s },
		text: { ...Typography.body2, color: text, flex: 1, lineHeight: 20 },
	}),
);
