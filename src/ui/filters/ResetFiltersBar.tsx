import { Pressable, StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

export const resetFiltersButtonHeight = 40;

/** Stands above filtered results. */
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

const palette = {
	light: { background: Colors.white, border: Colors.whiteSix, pressed: Colors.whitePressed },
	dark: {
		background: DarkColors.white,
		border: DarkColors.pinkishGreySeven,
		pressed: DarkColors.whitePressed,
	},
};

const getStyles = themedStyle(palette, ({ background, border, pressed }) =>
	StyleSheet.create({
		bar: {
			alignItems: 'center',
			backgroundColor: background,
			borderBottomWidth: 1,
			borderColor: border,
			borderTopWidth: 1,
			height: resetFiltersButtonHeight,
			justifyContent: 'center',
		},
		pressed: { backgroundColor: pressed },
		text: { color: Colors.clearBlueTwo, fontFamily: Fonts.medium, fontSize: 14 },
	}),
);
