/*
 * Offers two ways to fade in: a hook whose opacity follows a flag, for content that comes and
 * goes, and a wrapper that fades its children in after a delay.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
	Animated,
	Easing,
	type EasingFunction,
	type StyleProp,
	type ViewStyle,
} from 'react-native';
import { onUILayer } from './onUILayer';
import { useAnimatedNumber } from './useAnimatedNumber';

/** An opacity that fades in when `isThere` becomes true, and restarts from 0 each time. */
export function useFadeIn(isThere: boolean) {
	const [opacity] = useState(() => new Animated.Value(0));
	useEffect(() => {
		if (!isThere) return;
		const fade = Animated.timing(opacity, { toValue: 1, duration: 500, ...onUILayer });
		fade.start();
		// Runs when `isThere` turns false and on unmounting. The reset hides the content at once,
		// without a fade out, and lets the next fade start from 0.
		return () => {
			fade.stop();
			opacity.setValue(0);
		};
	}, [isThere, opacity]);
	return opacity;
}

type Props = {
	/** Milliseconds after the first render. */
	delay: number;
	duration?: number;
	easing?: EasingFunction;
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
};

export function FadeIn({ delay, duration = 500, easing = Easing.ease, style, children }: Props) {
	const opacity = useAnimatedNumber(1, { from: 0, delay, duration, easing });
	return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
