import { Animated, StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useLoop } from '../motion/useLoop';
import { Colors } from '../theme/Colors';

interface Props {
	/** Width of the three dots together. */
	size?: number;
	color?: string;
}

const DOTS = [0, 1, 2];

/** Three bouncing dots for loading content. */
export function Spinner({ size = 50, color = Colors.skyBlue }: Props) {
	const progress = useLoop(1200);
	const dot = { backgroundColor: color, borderRadius: size, height: size / 4, width: size / 4 };
	return (
		<View
			aria-label={LocalizedStrings.hotel.loading}
			role="progressbar"
			style={[styles.dots, { height: size, width: size }]}
		>
			{DOTS.map((place) => (
				<Animated.View
					key={place}
					style={[dot, { transform: [{ translateY: rise(progress, place, size / 4) }] }]}
				/>
			))}
		</View>
	);
}

/** Each dot jumps in its own part of the loop and then rests. */
function rise(progress: Animated.Value, place: number, height: number) {
	const start = 0.05 + place * 0.15;
	return progress.interpolate({
		inputRange: [0, start, start + 0.15, start + 0.3, 1],
		outputRange: [0, 0, -height, 0, 0],
	});
}

const styles = StyleSheet.create({
	dots: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
