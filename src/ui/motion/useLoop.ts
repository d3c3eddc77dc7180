import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { onUILayer } from './onUILayer';

/** Runs from 0 to 1 over and over, as long as its view is there. */
export function useLoop(duration: number, easing: EasingFunction = Easing.linear) {
	const [progress] = useState(() => new Animated.Value(0));
	useEffect(() => {
		const run = Animated.timing(progress, { toValue: 1, duration, easing, ...onUILayer });
		const loop = Animated.loop(run);
		loop.start();
		return () => loop.stop();
	}, [progress, duration, easing]);
	return progress;
}
