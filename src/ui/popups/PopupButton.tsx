import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

interface Props {
	title: string;
	align: 'left' | 'center' | 'right';
	disabled?: boolean;
	testID?: string;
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
			style={({ pressed }) => [styles.button, pressed && styles.pressed]}
			testID={testID}
		>
			<Text numberOfLines={1} style={[styles.label, { textAlign: align }, textStyle]}>
				{title}
			</Text>
		</Pressable>
	);
}

const styles = StyleSheet.create({
	button: { flex: 1, justifyContent: 'center', paddingHorizontal: 30, paddingVertical: 10 },
	pressed: { opacity: 0.75 },
	label: { fontSize: 12 },
});
