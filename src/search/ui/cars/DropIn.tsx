/*
 * Fades its children in while they slide down, once, when it is mounted.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onUILayer } from '@/ui/motion/onUILayer';

/** Lets something come down into its place. */
export function DropIn({ children }: { children: ReactNode }) {
	// Kept in state so that renders reuse the same value and don't start over from 0.
	const [progress] = useState(() => new Animated.Value(0));
	useEffect(() => {
		const drop = Animated.timing(progress, { toValue: 1, duration: 300, ...onUILayer });
		drop.start();
		return () => drop.stop();
	}, [progress]);
	// Halfway, at 0.5, the children are 12.5 above their place and half opaque.
	const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-25, 0] });
	return (
		<Animated.View style={{ opacity: progress, transform: [{ translateY }] }}>
			{children}
		</Animated.View>
	);
}
