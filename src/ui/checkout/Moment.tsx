import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { Roles, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	title: string;
	/** Formatted, as the time. */
	date?: string;
	time?: string;
	/** Shown below the time. */
	children?: ReactNode;
}

/** When a booked service begins or ends. Two of them stand side by side. */
export function Moment({ title, date, time, children }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.column}>
			<Text style={styles.caption}>{inCapitals(title)}</Text>
			{!!date && <Text style={styles.date}>{date}</Text>}
			{!!time && <Text style={styles.time}>{time}</Text>}
			{children}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		column: { flex: 1, gap: 2 },
		caption: { ...Typography.label, color: colors.mutedText },
		date: { ...Typography.heading, color: colors.text },
		time: { ...Typography.body2, color: colors.text, lineHeight: 20 },
	}),
);
