/*
 * Sweeps a gradient across a block of plain colour, which clips it at its edges. The layout event
 * supplies the block's width, and the loop's progress is mapped to a shift of that width to either
 * side.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useLoop } from '../motion/useLoop';
import { Colors, DarkShimmerColors } from '../theme/Colors';
import { useTheme } from '../theme/theme';

/** A gleam over the placeholder of loading content. Fills its parent. */
export function Shimmer() {
	const colors = palette[useTheme()];
	// Until the first layout the width is 0, so the gradient rests in place instead of sweeping.
	const [width, setWidth] = useState(0);
	const progress = useLoop(1300, sweep);
	// The gradient is as wide as the block: at a width of 200 it moves from -200 to 200 and is out
	// of view at both ends, which hides the restart.
	const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
	return (
		<View
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
			style={[styles.place, { backgroundColor: colors[0] }]}
		>
			<Animated.View style={[styles.fill, { transform: [{ translateX }] }]}>
				<LinearGradient colors={colors} end={right} start={left} style={styles.fill} />
			</Animated.View>
		</View>
	);
}

const palette = {
	light: [Colors.aliceBlue, Colors.medium_grey, Colors.aliceBlue],
	dark: DarkShimmerColors,
} as const;

const sweep = Easing.inOut(Easing.ease);

const left = { x: 0, y: 0.5 };
const right = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
	place: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
	fill: { flex: 1 },
});
