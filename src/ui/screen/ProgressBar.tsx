import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedNumber } from '../motion/useAnimatedNumber';

interface Props {
	/** From 0 to 1. */
	progress: number;
	/** Milliseconds before the bar follows a change. */
	animationDelay?: number;
	trackStyle?: StyleProp<ViewStyle>;
	/** Style of the filled part. */
	innerTrackStyle?: StyleProp<ViewStyle>;
	/** Shown inside the filled part. */
	children?: ReactNode;
}

/** Keeps the filled part visible at 0. */
const least = 0.05;

export function ProgressBar({
	progress,
	animationDelay,
	trackStyle,
	innerTrackStyle,
	children,
}: Props) {
	const fill = useAnimatedNumber(Math.min(1, Math.max(least, progress)), {
		from: 0,
		delay: animationDelay,
		useNativeDriver: false,
	});
	const width = fill.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });

	return (
		<View style={[styles.track, trackStyle]}>
			<Animated.View style={[styles.fill, innerTrackStyle, { width }]}>{children}</Animated.View>
		</View>
	);
}

const styles = StyleSheet.create({
	track: { backgroundColor: '#25284F', borderRadius: 4, height: 6, marginTop: 8, width: '100%' },
	fill: { backgroundColor: '#32AC7C', borderRadius: 4, height: 6, overflow: 'hidden' },
});
