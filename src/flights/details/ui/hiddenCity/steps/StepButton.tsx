/*
 * Draws a non-primary button with colours for the current theme, for moving between steps.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';

/** "Back" and "Next" */
export function StepButton({ text, onPress }: { text: string; onPress: () => void }) {
	const styles = getStyles(useTheme());
	return (
		<Button
			isPrimary={false}
			onPress={onPress}
			style={styles.button}
			text={text}
			textStyle={styles.text}
		/>
	);
}

const palette = {
	light: { background: Colors.light_grey, text: Colors.marine },
	dark: { background: DarkColors.pinkishGreySeven, text: DarkColors.marine },
};

/**
 * `flex: 1` lets two of these in a row share the width equally, and one alone take what is left.
 */
const getStyles = themedStyle(palette, ({ background, text }) =>
	StyleSheet.create({
		button: { backgroundColor: background, borderRadius: 8, flex: 1, minHeight: 50 },
		text: { color: text, fontSize: 16 },
	}),
);
