import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { onUILayer } from '@/ui/motion/onUILayer';

interface Props {
	/** 1 from the right, -1 from the left, 0 is there at once. */
	from: number;
	children: ReactNode;
}

/** Comes from beyond the edge of the screen when it is first drawn. */
export function SlideIn({ from, children }: Props) {
	const { width } = useWindowDimensions();
	const [translateX] = useState(() => new Animated.Value(from * width));
	useEffect(() => {
		const slide = Animated.timing(translateX, {
			toValue: 0,
			duration: 300,
			easing: Easing.out(Easing.cubic),
			...onUILayer,
		});
		slide.start();
		return () => slide.stop();
	}, [translateX]);
	return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
}
