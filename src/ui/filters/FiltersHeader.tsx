/*
 * Draws a title row with an optional reset button; whether there is anything to reset is decided
 * by the caller, through `onReset`.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

interface Props {
	/** Absent while there is nothing to reset. */
	onReset?: () => void;
	/**
	 * Comes after the row's own style, so it wins where both set the same property.
	 */
	style?: StyleProp<ViewStyle>;
}

/** The title of a whole filters panel. */
export function FiltersHeader({ onReset, style }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.row, style]}>
			<Text accessibilityRole="header" style={styles.title}>
				{LocalizedStrings.filters.title}
			</Text>
			{onReset && (
				<Button onPress={onReset} style={styles.reset} text={LocalizedStrings.filters.reset} />
			)}
		</View>
	);
}

/**
 * The minimum height of 42 equals the button's 32 plus the bottom padding of 10, so the row
 * needn't grow when the button appears.
 */
const getStyles = themedStyle({ light: Colors.marine, dark: DarkColors.marine }, (title) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			justifyContent: 'space-between',
			minHeight: 42,
			paddingBottom: 10,
			paddingHorizontal: 20,
		},
		title: { color: title, fontFamily: Fonts.bold, fontSize: 20 },
		reset: { backgroundColor: Colors.clearBlueThree, borderRadius: 16, height: 32 },
	}),
);
