/*
 * Renders a text in link color as a button, whose look the caller can adjust through `style` and
 * `textStyle`.
 */
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	TouchableOpacity,
	type ViewStyle,
} from 'react-native';
import { Colors } from '../theme/Colors';
import { Style } from '../theme/Style';
import { Fonts } from '../theme/theme';

type Props = {
	title: string;
	textStyle?: StyleProp<TextStyle>;
	style?: StyleProp<ViewStyle>;
	onPress?: () => void;
	_testID?: string;
};

/** A button that looks like a link. */
export function TextButton({ title, textStyle, style, onPress, _testID }: Props) {
	// `onPress` is called without the press event, and a tap does nothing when there is no
	// handler.
	return (
		<TouchableOpacity
			accessibilityRole="button"
			activeOpacity={0.7}
			// The text alone is too small a tap target.
			hitSlop={12}
			onPress={() => onPress?.()}
			style={style}
			testID={_testID}
		>
			<Text style={[styles.title, textStyle]}>{title}</Text>
		</TouchableOpacity>
	);
}

/**
 * One line is 23 high; with 12 of `hitSlop` above and below, the target measures 47. `textStyle`
 * comes later and overrides these values.
 */
const styles = StyleSheet.create({
	title: {
		backgroundColor: Colors.transparent,
		color: Colors.clearBlueTwo,
		fontFamily: Fonts.medium,
		fontSize: Style.compatibleFontSize(14),
		lineHeight: 23,
	},
});
