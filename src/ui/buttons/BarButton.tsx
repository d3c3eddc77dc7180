/*
 * Draws a flat bar with a centered label and a line above and below, which changes its background
 * while pressed.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Roles, Typography, themedStyle, useTheme } from '../theme/theme';

/**
 * Exported for layouts that need the bar's height. It includes both borders, which leaves 38
 * points between them.
 */
export const barButtonHeight = 40;

interface Props {
	text: string;
	onPress: () => void;
	testID?: string;
}

/** A button as wide as the results below it. */
export function BarButton({ text, onPress, testID }: Props) {
	const styles = getStyles(useTheme());
	// `hitSlop` reaches only downwards, which makes the tap target 44 points high.
	return (
		<Pressable
			accessibilityRole="button"
			hitSlop={{ bottom: 4 }}
			onPress={onPress}
			style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
			testID={testID}
		>
			<Text style={styles.text}>{text}</Text>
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
			height: barButtonHeight,
			justifyContent: 'center',
		},
		pressed: { backgroundColor: colors.pressed },
		text: { ...Typography.body, color: colors.accent },
	}),
);
