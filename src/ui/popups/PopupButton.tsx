/*
 * Draws one text button of a popup, which fills its share of the button row through `flex: 1`.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { FittedText } from '../text/FittedText';

interface Props {
	title: string;
	align: 'left' | 'center' | 'right';
	disabled?: boolean;
	testID?: string;
	/**
	 * Applied last, so it can override the font size and alignment set here.
	 */
	textStyle: StyleProp<TextStyle>;
	onPress: () => void;
}

export function PopupButton({ title, align, disabled, testID, textStyle, onPress }: Props) {
	return (
		<Pressable
			accessibilityRole="button"
			disabled={disabled}
			hitSlop={{ top: 4, bottom: 4 }}
			onPress={onPress}
			style={({ pressed }) => [styles.button, styles[align], pressed && styles.pressed]}
			testID={testID}
		>
			<FittedText style={[styles.label, { textAlign: align }, textStyle]}>{title}</FittedText>
		</Pressable>
	);
}

/**
 * `align` picks the padding by name and also sets `textAlign`, so a new value needs a style of the
 * same name.
 */
const styles = StyleSheet.create({
	button: { flex: 1, justifyContent: 'center', paddingVertical: 10 },
	// Long labels may reach the middle of the popup.
	left: { paddingLeft: 30, paddingRight: 8 },
	center: { paddingHorizontal: 30 },
	right: { paddingLeft: 8, paddingRight: 30 },
	pressed: { opacity: 0.75 },
	label: { fontSize: 12 },
});
