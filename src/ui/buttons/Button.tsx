import type { ReactNode } from 'react';
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	TouchableOpacity,
	useWindowDimensions,
	type ViewStyle,
} from 'react-native';
import { disableableID } from '../testIds/TestIDGenerator';
import { FittedText } from '../text/FittedText';
import { Colors, DarkColors } from '../theme/Colors';
import { Style } from '../theme/Style';
import { Fonts, Radius, Roles, type ThemeName, useTheme } from '../theme/theme';
import { AnimatedTouchableOpacity } from './AnimatedTouchableOpacity';

/** The shapes of the app's buttons: `<Button style={ButtonShape.big} …>`. */
export const ButtonShape = {
	normal: { borderRadius: Radius.medium, height: Style.normalButtonHeight },
	/** The main action of a screen. */
	big: { borderRadius: Radius.medium, height: Style.compatibleBigButtonHeight },
};

type Props = {
	text?: string;
	isPrimary?: boolean;
	disabled?: boolean;
	hasTransparentBackground?: boolean;
	/** Dims the button instead of shrinking it. */
	disablePressAnimation?: boolean;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	/** Keeps the label on one line, where a long word would break: the label shrinks instead. */
	isOneLine?: boolean;
	onPress?: () => void;
	_testID?: string;
	/** Shown instead of the label, for example a spinner while the button is busy. */
	children?: ReactNode;
};

/** The standard button. The caller combines a `ButtonShape` with width and margins. */
export function Button({
	text = '',
	isPrimary = true,
	disabled = false,
	hasTransparentBackground = false,
	disablePressAnimation = false,
	style,
	textStyle,
	isOneLine = false,
	onPress,
	_testID,
	children,
}: Props) {
	const look = { isPrimary, disabled, hasTransparentBackground };
	const { fill, label } = colorsOf(useTheme(), look);
	const { fontScale } = useWindowDimensions();
	const Label = isOneLine ? FittedText : Text;
	const Touchable = disablePressAnimation ? TouchableOpacity : AnimatedTouchableOpacity;
	return (
		<Touchable
			accessibilityRole="button"
			accessibilityLabel={text || undefined}
			activeOpacity={disablePressAnimation ? 0.85 : 1}
			disabled={disabled}
			hitSlop={4}
			onPress={() => onPress?.()}
			style={[
				styles.button,
				{ backgroundColor: fill },
				style,
				fontScale > LARGE_TEXT && growing(style),
			]}
			testID={disableableID(_testID, disabled)}
		>
			{children || (
				<Label
					style={[styles.label, !isPrimary && styles.secondaryLabel, { color: label }, textStyle]}
				>
					{text}
				</Label>
			)}
		</Touchable>
	);
}

/** From this scale on, two lines of text are higher than a button. */
const LARGE_TEXT = 1.3;

/** Turns the button's height into its least height. */
function growing(style: StyleProp<ViewStyle>): ViewStyle | undefined {
	const { height } = StyleSheet.flatten(style) ?? {};
	return height === undefined ? undefined : { height: 'auto', minHeight: height };
}

type Look = Required<Pick<Props, 'isPrimary' | 'disabled' | 'hasTransparentBackground'>>;

const secondary = {
	light: { fill: Colors.whiteSeven, label: Colors.greyishBrownFour },
	dark: { fill: DarkColors.pinkishGreySeven, label: DarkColors.greyishBrownSeven },
};

function colorsOf(theme: ThemeName, { isPrimary, disabled, hasTransparentBackground }: Look) {
	const { action, disabled: off, textOnColor } = Roles[theme];
	if (hasTransparentBackground) return { fill: undefined, label: Colors.clearBlueTwo };
	if (disabled) return { fill: off, label: Colors.greyishThree };
	return isPrimary ? { fill: action, label: textOnColor } : secondary[theme];
}

const styles = StyleSheet.create({
	button: { alignItems: 'center', justifyContent: 'center' },
	label: { fontFamily: Fonts.medium, fontSize: 14, paddingHorizontal: 20, textAlign: 'center' },
	secondaryLabel: { fontSize: 12 },
});
