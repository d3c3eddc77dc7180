/*
 * Draws the round plus or minus button of a counter. The parent decides when it is disabled and
 * what a press does.
 */
import { StyleSheet, Text } from 'react-native';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

interface Props {
	/**
	 * Also the start of the accessibility label, as in "+ Adult"; without the name, a screen
	 * reader would meet several identical buttons.
	 */
	sign: '+' | '−';
	/** What there will be more or fewer of. */
	name: string;
	disabled: boolean;
	onPress: () => void;
}

export function StepButton({ sign, name, disabled, onPress }: Props) {
	return (
		<AnimatedTouchableOpacity
			accessibilityLabel={`${sign} ${name}`}
			disabled={disabled}
			hitSlop={4}
			onPress={onPress}
			style={[styles.button, disabled && styles.disabled]}
		>
			<Text allowFontScaling={false} style={[styles.sign, disabled && styles.disabledSign]}>
				{sign}
			</Text>
		</AnimatedTouchableOpacity>
	);
}

/**
 * The radius is half of the 36 points, which makes a circle. With a hitSlop of 4 on each side, the
 * touch area is 44 points wide. The sign ignores the font scale of the system, so it can't outgrow
 * the fixed size.
 */
const styles = StyleSheet.create({
	button: {
		alignItems: 'center',
		borderColor: Colors.curiousBlue,
		borderRadius: 18,
		borderWidth: 1.5,
		height: 36,
		justifyContent: 'center',
		width: 36,
	},
	disabled: { borderColor: Colors.battleshipGrey, opacity: 0.4 },
	sign: { color: Colors.curiousBlue, fontFamily: Fonts.medium, fontSize: 20, lineHeight: 24 },
	disabledSign: { color: Colors.battleshipGrey },
});
