/*
 * Wraps the shared `Button` with a fixed shape and its own colours for the disabled state, which
 * depend on the theme.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	text: string;
	disabled: boolean;
	onPress: () => void;
}

/** A wide button. Unlike others, it is pale instead of grey while disabled. */
export function PromotionButton({ text, disabled, onPress }: Props) {
	const styles = getStyles(useTheme());
	return (
		<Button
			disabled={disabled}
			onPress={onPress}
			style={[styles.button, disabled && styles.disabled]}
			text={text}
			textStyle={[styles.text, disabled && styles.disabledText]}
		/>
	);
}

/**
 * Has colours for the disabled state alone; while enabled, the colours of `Button` apply.
 */
const palette = {
	light: { disabled: Colors.clearBlueTwoDisabled, disabledText: Colors.white },
	dark: { disabled: DarkColors.pinkishGreySeven, disabledText: DarkColors.battleshipGrey },
};

/**
 * Fills its parent up to a width of 560 and is centred beyond that: a parent of 800 leaves 120 on
 * each side.
 */
const getStyles = themedStyle(palette, ({ disabled, disabledText }) =>
	StyleSheet.create({
		button: {
			alignSelf: 'center',
			borderRadius: 8,
			maxWidth: 560,
			minHeight: 50,
			width: '100%',
		},
		disabled: { backgroundColor: disabled },
		text: { fontSize: 16 },
		disabledText: { color: disabledText },
	}),
);
