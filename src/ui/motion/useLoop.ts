import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { onUILayer } from './onUILayer';

/** An animated value that runs from 0 to 1 repeatedly while the view is mounted. */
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
