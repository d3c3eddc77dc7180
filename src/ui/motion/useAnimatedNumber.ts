import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { onUILayer } from './onUILayer';

interface Options extends Pick<Animated.TimingAnimationConfig, 'delay' | 'duration' | 'easing'> {
	/** Where the number starts; without it, at the first target. */
	from?: number;
	/** False for sizes and colours, which the native driver can't animate. */
	useNativeDriver?: false;
}

/** An animated value that moves to `target`. Only a new target starts it again. */
export function useAnimatedNumber(target: number, options: Options) {
	const [value] = useState(() => new Animated.Value(options.from ?? target));
	const moveTo = useEffectEvent((toValue: number) =>
		Animated.timing(value, { ...onUILayer, ...options, toValue }).start(),
	);
	useEffect(() => moveTo(target), [target]);
	return value;
}
