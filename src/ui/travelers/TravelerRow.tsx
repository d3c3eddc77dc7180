/*
 * Draws a label, a count and the two buttons that change it. The row keeps no count: a tap only
 * reports a step of -1 or 1, and the parent answers with a new value. The parent also decides,
 * through the two enabled flags, where the range ends.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { LiveText } from '../text/LiveText';
import { Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

/**
 * The value isn't checked against any range here, so onStep has to respect the limits itself.
 */
interface Props {
	label: string;
	sublabel?: string;
	value: number;
	minusButtonEnabled: boolean;
	plusButtonEnabled: boolean;
	onStep: (step: -1 | 1) => void;
}

/** A counter for one type of traveller, or for rooms. */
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
			<LiveText style={styles.value}>{value}</LiveText>
			<StepButton disabled={!plusButtonEnabled} name={label} onPress={() => onStep(1)} sign="+" />
		</View>
	);
}

interface StepButtonProps {
	/**
	 * The minus is the typographic sign, not the hyphen on the keyboard; a hyphen doesn't match
	 * this type.
	 */
	sign: '+' | '−';
	/** What the buttons add or remove, for screen readers. */
	name: string;
	disabled: boolean;
	onPress: () => void;
}

/**
 * The label for screen readers joins the sign and the name, as in "+ Rooms", because the sign
 * alone wouldn't tell the rows apart. The sign doesn't grow with the system's font size, since the
 * circle around it has a fixed size. With a hitSlop of 4 on each side, the 36 wide button reacts
 * to touches over 44.
 */
function StepButton({ sign, name, disabled, onPress }: StepButtonProps) {
	const styles = getStyles(useTheme());
	return (
		<AnimatedTouchableOpacity
			accessibilityLabel={`${sign} ${name}`}
			disabled={disabled}
			hitSlop={4}
			onPress={onPress}
			style={[styles.button, disabled && styles.disabledButton]}
		>
			<Text allowFontScaling={false} style={[styles.sign, disabled && styles.disabledSign]}>
				{sign}
			</Text>
		</AnimatedTouchableOpacity>
	);
}

/**
 * The label takes the free width, which keeps the buttons at the right edge. The minimum width of
 * the value stops them from moving when the count goes from 9 to 10. The radius of 18 is half of
 * the button's size and makes it a circle.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { alignItems: 'center', flexDirection: 'row', minHeight: 56 },
		label: { ...Typography.heading, color: colors.text, flex: 1, marginRight: Space.m },
		sublabel: { ...Typography.body2, color: colors.mutedText },
		value: { ...Typography.heading, color: colors.text, minWidth: 44, textAlign: 'center' },
		button: {
			alignItems: 'center',
			borderColor: colors.accent,
			borderRadius: 18,
			borderWidth: 1.5,
			height: 36,
			justifyContent: 'center',
			width: 36,
		},
		disabledButton: { borderColor: colors.mutedText, opacity: 0.4 },
		sign: { ...Typography.heading, color: colors.accent, fontSize: 20 },
		disabledSign: { color: colors.mutedText },
	}),
);
