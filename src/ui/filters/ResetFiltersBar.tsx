import { Pressable, StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Roles, Typography, themedStyle, useTheme } from '../theme/theme';

export const resetFiltersButtonHeight = 40;

/** Shown above filtered results. */
export function ResetFiltersBar({ onPress, testID }: { onPress: () => void; testID?: string }) {
	const styles = getStyles(useTheme());
	return (
		<Pressable
			accessibilityRole="button"
			hitSlop={{ bottom: 4 }}
			onPress={onPress}
			style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
			testID={testID}
		>
			<Text style={styles.text}>{LocalizedStrings.flights.resetFiltersButton}</Text>
		</Pressable>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		bar: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderBottomWidth: 1,
			borderColor: colors.line,
			borderTopWidth: 1,
			height: resetFiltersButtonHeight,
			justifyContent: 'center',
		},
		pressed: { backgroundColor: colors.pressed },
		text: { ...Typography.body, color: colors.accent },
	}),
);
