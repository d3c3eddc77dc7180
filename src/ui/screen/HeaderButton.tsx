/*
 * Wraps a picture in a pressable area with a label for screen readers, and leaves the action to
 * the caller.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';

interface Props {
	source: PictureSource;
	label: string;
	tintColor?: string;
	style?: StyleProp<ViewStyle>;
	disabled?: boolean;
	onPress: () => void;
	_testID?: string;
}

/** A picture to tap in a screen's header. */
export function HeaderButton({
	source,
	label,
	tintColor,
	style,
	disabled,
	onPress,
	_testID,
}: Props) {
	// With 10 of padding and 5 of hit slop on each side, a picture of 24 takes taps over 54
	// points. The pressed style comes last, so its opacity wins over one in `style`.
	return (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			disabled={disabled}
			hitSlop={5}
			onPress={onPress}
			style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
			testID={_testID}
		>
			<Picture size={24} source={source} tint={tintColor} />
		</Pressable>
	);
}

const styles = StyleSheet.create({
	button: { padding: 10 },
	pressed: { opacity: 0.75 },
});
