import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { onUILayer } from '../motion/onUILayer';

/** How far below the map's edge the card starts. */
const DEPTH = 167;

/** Slides a card up from the bottom of a map. Without children the last card slides out. */
export function MapInfoView({ children }: { children?: ReactNode }) {
	const isVisible = Boolean(children);
	const [lastCard, setLastCard] = useState(children);
	if (isVisible && lastCard !== children) setLastCard(children);
	const [depth] = useState(() => new Animated.Value(DEPTH));

	useEffect(() => {
		const slide = Animated.timing(depth, {
			toValue: isVisible ? 0 : DEPTH,
			duration: 300,
			...onUILayer,
		});
		slide.start(({ finished }) => {
			if (finished && !isVisible) setLastCard(null);
		});
		return () => slide.stop();
	}, [depth, isVisible]);

	const opacity = depth.interpolate({ inputRange: [0, DEPTH], outputRange: [1, 0] });
	return (
		<Animated.View
			style={[
				styles.holder,
				!isVisible && styles.leaving,
				{ opacity, transform: [{ translateY: depth }] },
			]}
		>
			{children || lastCard}
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	holder: {
		alignItems: 'center',
		bottom: 0,
		left: 0,
		// Touches beside the card go to the map.
		pointerEvents: 'box-none',
		position: 'absolute',
		right: 0,
	},
	leaving: { pointerEvents: 'none' },
});
