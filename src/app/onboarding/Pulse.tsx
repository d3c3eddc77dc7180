/*
 * Wraps its children in a view that swells very slightly while a glow behind them brightens and
 * fades. One looping value drives both the scale and the opacity, so they peak together.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useLoop } from '@/ui/motion/useLoop';
import { Colors } from '@/ui/theme/Colors';

type Props = { borderRadius: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Draws the eye to a button with a glow that comes and goes. */
export function Pulse({ borderRadius, style, children }: Props) {
	const beat = useLoop(2000);
	// Goes from one value to the other and back within a beat, ending where it began so that the
	// repeat is seamless.
	const between = (from: number, to: number) =>
		beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [from, to, from] });
	return (
		<Animated.View style={[style, { transform: [{ scale: between(1, 1.005) }] }]}>
			<Animated.View style={[styles.glow, { borderRadius, opacity: between(0.3, 1) }]} />
			{children}
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	glow: {
		...StyleSheet.absoluteFill,
		backgroundColor: Colors.clearBlueTwo,
		boxShadow: `0 4px 14px ${Colors.clearBlueTwo}`,
	},
});
