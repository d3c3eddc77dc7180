import type { ReactNode } from 'react';
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	TouchableOpacity,
	type ViewStyle,
} from 'react-native';
import { disableableID } from '../testIds/stateIDs';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { AnimatedTouchableOpacity } from './AnimatedTouchableOpacity';

type Props = {
	text?: string;
	isPrimary?: boolean;
	disabled?: boolean;
	hasTransparentBackground?: boolean;
	/** Dims in place of shrinking. */
	disablePressAnimation?: boolean;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	onPress?: () => void;
	_testID?: string;
	/** Takes the place of the label: a spinner while the button is busy. */
	children?: ReactNode;
};

/** The standard button. Height, width, corners and margins come from the caller's `style`. */
export function Button({
	text = '',
	isPrimary = true,
	disabled = false,
	hasTransparentBackground = false,
	disablePressAnimation = false,
	style,
	textStyle,
	onPress,
	_testID,
	children,
}: Props) {
	const look = { isPrimary, disabled, hasTransparentBackground };
	const Touchable = disablePressAnimation ? TouchableOpacity : AnimatedTouchableOpacity;
	return (
		<Touchable
			accessibilityRole="button"
			accessibilityLabel={text || undefined}
			activeOpacity={disablePressAnimation ? 0.85 : 1}
			disabled={disabled}
			hitSlop={4}
			onPress={() => onPress?.()}
			style={[styles.button, { backgroundColor: fill(look) }, style]}
			testID={disableableID(_testID, disabled)}
		>
			{children || (
				<Text
					style={[
						styles.label,
						!isPrimary && styles.secondaryLabel,
						{ color: labelColor(look) },
						textStyle,
					]}
				>
					{text}
				</Text>
			)}
		</Touchable>
	);
}

type Look = Required<Pick<Props, 'isPrimary' | 'disabled' | 'hasTransparentBackground'>>;

function fill({ isPrimary, disabled, hasTransparentBackground }: Look) {
	if (hasTransparentBackground) return undefined;
	if (disabled) return Colors.pinkishGreySeven;
	return isPrimary ? Colors.clearBlueTwo : Colors.whiteSeven;
}

function labelColor({ isPrimary, disabled, hasTransparentBackground }: Look) {
	if (hasTransparentBackground) return Colors.clearBlueTwo;
	if (disabled) return Colors.greyishThree;
	return isPrimary ? Colors.white : Colors.greyishBrownFour;
}

const styles = StyleSheet.create({
	button: { alignItems: 'center', justifyContent: 'center' },
	label: { fontFamily: Fonts.medium, fontSize: 14, paddingHorizontal: 20, textAlign: 'center' },
	secondaryLabel: { fontSize: 12 },
});
