import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
	/** From 0 to 1. */
	progress: number;
	/** Milliseconds before the bar follows a change. */
	animationDelay?: number;
	trackStyle?: StyleProp<ViewStyle>;
	/** Of the filled part. */
	innerTrackStyle?: StyleProp<ViewStyle>;
	/** Stands in the filled part. */
	children?: ReactNode;
}

/** Also no progress at all leaves a trace. */
const least = 0.05;

/** How much of something is done, as a bar that fills up. */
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
			// Widths aren't for the layer that draws.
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
