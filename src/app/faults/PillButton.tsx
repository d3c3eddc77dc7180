/*
 * Draws a rounded text button that leaves its background to the caller.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/Fonts';

interface Props {
	text: string;
	style: StyleProp<ViewStyle>;
	onPress: () => void;
}

/**
 * `style` is applied after the pill's own values and can override them. `hitSlop` accepts touches
 * up to 6 points outside the edge.
 */
export function PillButton({ text, style, onPress }: Props) {
	return (
		<TouchableOpacity
			accessibilityRole="button"
			activeOpacity={0.7}
			hitSlop={6}
			onPress={onPress}
			style={[styles.pill, style]}
		>
			<Text style={styles.text}>{text}</Text>
		</TouchableOpacity>
	);
}

const styles = StyleSheet.create({
	pill: { borderRadius: 16, marginTop: 8, paddingHorizontal: 16, paddingVertical: 8 },
	text: { color: Colors.marine, fontFamily: Fonts.medium, fontSize: 14 },
});
