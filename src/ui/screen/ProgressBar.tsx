import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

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
	const [fill] = useState(() => new Animated.Value(0));
	useEffect(() => {
		const move = Animated.timing(fill, {
			toValue: Math.min(1, Math.max(least, progress)),
			delay: animationDelay,
			// The native driver can't animate widths.
			useNativeDriver: false,
		});
		move.start();
		return () => move.stop();
	}, [fill, progress, animationDelay]);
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
