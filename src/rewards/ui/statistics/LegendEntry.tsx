/*
 * Shows a coloured dot with a name and, centred below them, the value of the picked day if there
 * is one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	color: string;
	label: string;
	/** The value of the day under the finger. */
	value: string | undefined;
}

/**
 * Only undefined removes the second line; an empty text would still take up its height. An entry
 * without a value is therefore 15 lower than one with a value.
 */
export function LegendEntry({ color, label, value }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.entry}>
			<View style={styles.label}>
				<View style={[styles.dot, { backgroundColor: color }]} />
				<Text style={styles.name}>{label}</Text>
			</View>
			{value !== undefined && <Text style={styles.value}>{value}</Text>}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		entry: { alignItems: 'center' },
		label: { alignItems: 'center', flexDirection: 'row', gap: 6 },
		dot: { borderRadius: 4, height: 8, width: 8 },
		name: { ...Typography.label, color: colors.text, lineHeight: 15 },
		value: { ...Typography.caption, color: colors.text, lineHeight: 15 },
	}),
);
