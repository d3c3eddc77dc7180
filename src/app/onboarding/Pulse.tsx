import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/theme/Colors';
import { onUILayer } from '@/ui/theme/onUILayer';

type Props = { borderRadius: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Draws the eye to a button with a glow that comes and goes. */
export function Pulse({ borderRadius, style, children }: Props) {
	const [beat] = useState(() => new Animated.Value(0));

	useEffect(() => {
		const move = (toValue: number) =>
			Animated.timing(beat, { toValue, duration: 1000, easing: Easing.linear, ...onUILayer });
		const pulse = Animated.loop(Animated.sequence([move(1), move(0)]));
		pulse.start();
		return () => pulse.stop();
	}, [beat]);

	const between = (from: number, to: number) =>
		beat.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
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
