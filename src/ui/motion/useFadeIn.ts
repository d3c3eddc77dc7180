import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onUILayer } from './onUILayer';

/** An opacity that grows once there is something to see, and starts from nothing for the next. */
export function useFadeIn(isThere: boolean) {
	const [opacity] = useState(() => new Animated.Value(0));
	useEffect(() => {
		if (!isThere) return;
		const fade = Animated.timing(opacity, { toValue: 1, duration: 500, ...onUILayer });
		fade.start();
		return () => {
			fade.stop();
			opacity.setValue(0);
		};
	}, [isThere, opacity]);
	return opacity;
}
