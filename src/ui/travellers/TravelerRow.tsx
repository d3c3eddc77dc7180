/*
 * Shows a label and a count between a minus and a plus button. A press only reports a step of -1
 * or 1; the parent works out the new count and passes it back, together with which buttons are
 * enabled.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { StepButton } from './StepButton';

interface Props {
	label: string;
	sublabel?: string;
	/**
	 * Sits in a polite live region, so screen readers announce the new count after a step without
	 * interrupting.
	 */
	value: number;
	minusButtonEnabled: boolean;
	plusButtonEnabled: boolean;
	/**
	 * Gets the change, not the new count, so the parent can apply its own limits.
	 */
	onStep: (step: -1 | 1) => void;
}

/** How many travellers of one kind. */
export function TravelerRow({
	label,
	sublabel,
	value,
	minusButtonEnabled,
	plusButtonEnabled,
	onStep,
}: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.row}>
			<Text style={styles.label}>
				{label}
				{!!sublabel && <Text style={styles.sublabel}> {sublabel}</Text>}
			</Text>
			<StepButton disabled={!minusButtonEnabled} name={label} onPress={() => onStep(-1)} sign="−" />
			<Text aria-live="polite" style={styles.value}>
				{value}
			</Text>
			<StepButton disabled={!plusButtonEnabled} name={label} onPress={() => onStep(1)} sign="+" />
		</View>
	);
}

const palette = {
	light: { label: Colors.greyishBrown, sublabel: Colors.battleshipGrey },
	dark: { label: DarkColors.greyishBrownSeven, sublabel: DarkColors.battleshipGrey },
};

/**
 * The minimum width of the value keeps the buttons from moving when a digit is wider or narrower
 * than the last.
 */
const getStyles = themedStyle(palette, ({ label, sublabel }) =>
	StyleSheet.create({
		row: { alignItems: 'center', flexDirection: 'row', minHeight: 56 },
		label: { color: label, flex: 1, fontFamily: Fonts.medium, fontSize: 16, marginRight: 12 },
		sublabel: { color: sublabel, fontFamily: Fonts.light, fontSize: 13 },
		value: {
			color: label,
			fontFamily: Fonts.medium,
			fontSize: 16,
			minWidth: 44,
			textAlign: 'center',
		},
	}),
);
