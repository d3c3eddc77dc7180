/*
 * Draws a small dot that springs into view at the top right of its container. It has no prop to
 * hide it: the parent mounts or unmounts it, and each mount plays the spring from 0.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { onUILayer } from '../motion/onUILayer';
import { Colors, DarkColors } from '../theme/Colors';
import { themedStyle, useTheme } from '../theme/theme';

/** The dot at a chip's corner: some filter differs from its default. */
export function ChangedBadge() {
	const styles = getStyles(useTheme());
	// State keeps one value across renders; a new one would put the dot back to scale 0.
	const [scale] = useState(() => new Animated.Value(0));
	useEffect(() => {
		Animated.spring(scale, { toValue: 1, friction: 5, ...onUILayer }).start();
	}, [scale]);
	return <Animated.View style={[styles.dot, { transform: [{ scale }] }]} />;
}

const getStyles = themedStyle({ light: Colors.white, dark: DarkColors.white }, (ring) =>
	StyleSheet.create({
		dot: {
			backgroundColor: Colors.deepChestnut,
			borderColor: ring,
			borderRadius: 6,
			borderWidth: 2,
			height: 12,
			position: 'absolute',
			right: -5,
			top: -5,
			width: 12,
		},
	}),
);
