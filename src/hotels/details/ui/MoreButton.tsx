/*
 * Draws an outlined button in the accent colour on a transparent background. The text and action
 * go to Button unchanged, and the caller's style comes last, so it wins over the border, radius
 * and height set here.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Radius, Roles, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	text: string;
	onPress: () => void;
	style?: StyleProp<ViewStyle>;
}

/** Expands the content above it. */
export function MoreButton({ style, ...button }: Props) {
	const styles = getStyles(useTheme());
	return (
		<Button
			{...button}
			hasTransparentBackground
			style={[styles.button, style]}
			textStyle={styles.label}
		/>
	);
}

const getStyles = themedStyle(Roles, ({ accent }) =>
	StyleSheet.create({
		button: { borderColor: accent, borderRadius: Radius.medium, borderWidth: 1, minHeight: 40 },
		label: { color: accent },
	}),
);
