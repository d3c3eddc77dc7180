/*
 * Draws two large digits that change over each second. The parent supplies the number, and each
 * new number changes the keys, which mounts fresh texts and so starts their animations from the
 * beginning.
 */
import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

interface Props {
	/** Less than 60. */
	remainingSeconds: number;
	style?: StyleProp<ViewStyle>;
}

const written = (seconds: number) => String(seconds).padStart(2, '0');

/** The last minute: each second zooms away while the next one appears. */
export function FadingCountdown({ remainingSeconds, style }: Props) {
	// The number at mount has no predecessor to zoom away. Starting at 59, only "59" appears; at
	// 58, `Leaving` gets 58 + 1 = 59 while "58" comes in.
	const [first] = useState(remainingSeconds);
	return (
		<View role="timer" style={[styles.place, style]}>
			{remainingSeconds !== first && (
				<Leaving key={`${remainingSeconds} leaves`} text={written(remainingSeconds + 1)} />
			)}
			<Coming key={remainingSeconds} text={written(remainingSeconds)} />
		</View>
	);
}

function Leaving({ text }: { text: string }) {
	const progress = useAnimatedNumber(1, { from: 0, duration: 800 });
	const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 2] });
	// Stays faint for the first 40% of 800 ms, thus 320 ms, then fades out.
	const opacity = progress.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0.2, 0.2, 0] });
	return (
		<Animated.Text aria-hidden style={[styles.digits, { opacity, transform: [{ scale }] }]}>
			{text}
		</Animated.Text>
	);
}

function Coming({ text }: { text: string }) {
	// Waits about 333 ms, just until the old digits have begun to fade.
	const opacity = useAnimatedNumber(1, { from: 0, delay: 1000 / 3, duration: 100 });
	return <Animated.Text style={[styles.digits, { opacity }]}>{text}</Animated.Text>;
}

const styles = StyleSheet.create({
	place: { alignItems: 'center', height: 140, justifyContent: 'center' },
	digits: {
		color: Colors.creamCan,
		fontFamily: Fonts.bold,
		fontSize: 120,
		fontVariant: ['tabular-nums'],
		lineHeight: 140,
		position: 'absolute',
	},
});
